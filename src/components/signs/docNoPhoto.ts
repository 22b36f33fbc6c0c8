/*
 * Builds the picture as a string of SVG markup, not as a component. The caller chooses the
 * background, while the lines have the brand's `iconMain` colour. The string begins with a line
 * break before the svg tag.
 */
import {brandImagesColors} from '@brand/assets/imagesColors'

/**
 * Read once, when the module loads, so every outline made later has this colour. The background,
 * in contrast, goes into its attribute exactly as it is passed and must be a colour that SVG
 * understands, such as #fff.
 */
const {iconMain} = brandImagesColors

/** A doctor's outline, for whoever has no photo. */
export const makeDocNoPhotoWithCustomBg = (background: string) => `
<svg width="30" height="30" viewBox="0 0 30 30" fill="none" xmlns="http://www.w3.org/2000/svg">
  <rect width="30" height="30" rx="2" fill="${background}"/>
  <path fill="${iconMain}" fill-rule="evenodd" d="M15 4.2c3 0 5.2 2.3 5.2 5.3v1.6c0 3-2.2 5.3-5.2 5.3s-5.2-2.3-5.2-5.3V9.5c0-3 2.2-5.3 5.2-5.3Zm0 1c-2.4 0-4.2 1.9-4.2 4.3v1.6c0 2.4 1.8 4.3 4.2 4.3s4.2-1.9 4.2-4.3V9.5c0-2.4-1.8-4.3-4.2-4.3Z"/>
  <path fill="${iconMain}" d="M11.3 17.5 15 21.2l3.7-3.7c4.8.9 8.3 4.3 8.3 9.5v3h-1v-3c0-4.5-2.9-7.4-7-8.4l-4 4-4-4c-4.1 1-7 3.9-7 8.4v3H3v-3c0-5.2 3.5-8.6 8.3-9.5Z"/>
  <path fill="${iconMain}" d="M14.5 22.3h1V30h-1z"/>
  <path fill="${iconMain}" d="M8.2 19.6h1v3.3c1.3.2 2.3 1.3 2.3 2.7V27h-1v-1.4a1.8 1.8 0 0 0-3.6 0V27h-1v-1.4c0-1.4 1-2.5 2.3-2.7Z"/>
  <path fill="${iconMain}" fill-rule="evenodd" d="M20.8 19.6h1v1.3a1.6 1.6 0 1 1-1 0Zm.5 2.2a.6.6 0 1 0 0 1.2.6.6 0 0 0 0-1.2Z"/>
  <path fill="${iconMain}" d="M10.2 8.7c2.5.3 4.3-.3 5.6-1.8 1 1.2 2.3 1.8 4 1.8v1c-1.6 0-3-.5-4-1.3-1.4 1.2-3.3 1.6-5.6 1.3Z"/>
  <path fill="${iconMain}" d="M20.2 24.9h1.1V26h1.1v1.1h-1.1v1.1h-1.1v-1.1h-1.1V26h1.1Z"/>
</svg>`
