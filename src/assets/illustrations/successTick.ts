/*
 * Draws a tick on an oval disc, 91 by 90, as a fixed SVG string.
 */
import {brandImagesColors} from '@brand/assets/imagesColors'

const {main500, main650} = brandImagesColors

/**
 * The tick is drawn twice with the same shape: the main650 copy starts at (24, 52) and the white
 * one at (26, 46), so the copy shows 2 to the left and 6 below, like a shadow. Change both paths
 * together.
 */
export const successTickSvg = `<svg width="91" height="90" viewBox="0 0 91 90" fill="none" xmlns="http://www.w3.org/2000/svg">
  <ellipse cx="45.5" cy="45" rx="45.5" ry="45" fill="${main500}"/>
  <g stroke-width="8" stroke-linecap="round" stroke-linejoin="round"><path d="m24 52 14 14 27-31" stroke="${main650}"/><path d="m26 46 14 14 27-31" stroke="white"/></g>
</svg>`
