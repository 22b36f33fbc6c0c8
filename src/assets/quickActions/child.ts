/*
 * Draws a baby's head and shoulders as an SVG string with a viewBox but no width or height, so the
 * place that shows it sets the size. Ears and shoulders are painted before the head, which covers
 * their inner parts.
 */
import {brandImagesColors} from '@brand/assets/imagesColors'

/**
 * The face is mirrored about x 44.5: the eyes stand at 34 and 55, the cheeks at 27 and 62. The
 * dummy's plate and its two circles share the centre (44.5, 46), so they have to move together.
 */
const {main300, main500, main800, white900, skin400, skin600, red400} = brandImagesColors

/** A baby with a dummy. */
export const childSvg = `<svg viewBox="0 0 89.1 67.61" fill="none" xmlns="http://www.w3.org/2000/svg">
  <path d="M45 2c24 0 42 12 42 32S66 66 43 66 2 53 2 34 21 2 45 2Z" fill="${main300}"/>
  <path d="M22 66c1-10 9-14 22.5-14S66 56 67 66Z" fill="${main800}"/>
  <g fill="${skin600}"><circle cx="20.5" cy="36" r="5.5"/><circle cx="68.5" cy="36" r="5.5"/></g>
  <path d="M20 33C20 17 30 8 44.5 8S69 17 69 33c0 17-9 26-24.5 26S20 50 20 33Z" fill="${skin400}"/>
  <path d="M45 8c-5 1-6 8-1 9 4 .5 5-5 1.5-5.5" stroke="${main500}" stroke-width="2.6" stroke-linecap="round"/>
  <g fill="${red400}" opacity=".5"><circle cx="27" cy="41" r="5"/><circle cx="62" cy="41" r="5"/></g>
  <g fill="${main500}"><circle cx="34" cy="33" r="2.8"/><circle cx="55" cy="33" r="2.8"/></g>
  <g fill="${white900}"><circle cx="35" cy="32" r=".9"/><circle cx="56" cy="32" r=".9"/></g>
  <path d="M30 26c2-2 5-2 7-.5M52 25.5c2-1.5 5-1.5 7 .5" stroke="${main500}" stroke-width="1.8" stroke-linecap="round"/>
  <rect x="34" y="40.5" width="21" height="11" rx="5.5" fill="${main800}"/>
  <circle cx="44.5" cy="46" r="6" fill="${white900}"/>
  <circle cx="44.5" cy="46" r="3" fill="${red400}"/>
</svg>`
