/*
 * Draws a man holding his temples, with three bolts above, as a fixed SVG string. Arms and hands
 * are thick strokes painted after the head, so the hands lie on the face.
 */
import {brandImagesColors} from '@brand/assets/imagesColors'

/**
 * The hands follow one path twice, first 9 wide in white900 and then 7.5 wide in skin400. That
 * leaves an outline of 0.75, without which they would merge with the face, as it has the same
 * skin400. The bolts share a single path: the relative move after the first counts from its start
 * at (17, 8), so the second begins at (68, 8).
 */
const {main300, main500, main650, white900, skin400, red400} = brandImagesColors

/** A man with a headache. */
export const headSvg = `<svg width="85" height="77" viewBox="0 0 85 77" fill="none" xmlns="http://www.w3.org/2000/svg">
  <path d="M42 4c23 0 40 14 40 35S64 74 42 74 3 60 3 39 20 4 42 4Z" fill="${main300}"/>
  <path d="M12 77c0-13 10-19 30-19s30 6 30 19Z" fill="${main650}"/>
  <path d="M35 50h14v10c0 4-3 6-7 6s-7-2-7-6Z" fill="${skin400}"/>
  <ellipse cx="42" cy="57" rx="7" ry="3" fill="${main500}" opacity=".15"/>
  <path d="M26 37c0-13 6-20 16-20s16 7 16 20c0 12-6 19-16 19s-16-7-16-19Z" fill="${skin400}"/>
  <path d="M25 36c-3-15 5-22 17-22s20 7 17 22c-2-2-3-5-3.5-8-9 1-18 1-26-2-1 4-2 8-4.5 10Z" fill="${main500}"/>
  <path d="m32 36 5 2-5 2M52 36l-5 2 5 2" stroke="${main500}" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/>
  <path d="M37 49c2-3 8-3 10 0" stroke="${main500}" stroke-width="2" stroke-linecap="round"/>
  <path d="M15 74c-2-12 1-22 9-32M69 74c2-12-1-22-9-32" stroke="${main650}" stroke-width="10" stroke-linecap="round"/>
  <path d="m23 43 3-10M61 43l-3-10" stroke="${white900}" stroke-width="9" stroke-linecap="round"/>
  <path d="m23 43 3-10M61 43l-3-10" stroke="${skin400}" stroke-width="7.5" stroke-linecap="round"/>
  <path d="m17 8-7 10h6l-4 9 11-12h-6l4-7Zm51 0 7 10h-6l4 9-11-12h6l-4-7ZM45 0l-7 6h5l-3 6 8-7h-5l3-5Z" fill="${red400}"/>
</svg>`
