/*
 * Draws an open envelope with a letter in it as one fixed SVG string. The envelope is split in
 * two: its back is painted before the letter and its front after it, so the sheet seems to stand
 * inside. Putting both halves on the same side of the letter in the source would lose that effect.
 */
import {brandImagesColors} from '@brand/assets/imagesColors'

/**
 * The front's edge falls from (62, 152) to (160, 222), so at x 108 it lies near 185. The second
 * grey line ends at 183 and just stays in view; a line placed lower would start to vanish behind
 * the envelope. The sheet and the tick use a literal white, which does not follow the palette.
 */
const {main300, main400, main500, main800, white850} = brandImagesColors

/** A letter that has arrived: it is done. */
export const statusSuccessSvg = `<svg width="320" height="354" viewBox="0 0 320 354" fill="none" xmlns="http://www.w3.org/2000/svg">
  <path d="M162 20c82-2 144 58 144 142s-60 158-148 158S14 254 14 168 80 22 162 20Z" fill="${main300}"/>
  <path d="M62 152 160 76l98 76v116a14 14 0 0 1-14 14H76a14 14 0 0 1-14-14Z" fill="${main500}"/>
  <rect x="84" y="56" width="152" height="180" rx="12" fill="white"/>
  <rect x="108" y="156" width="104" height="9" rx="4.5" fill="${white850}"/>
  <rect x="108" y="174" width="80" height="9" rx="4.5" fill="${white850}"/>
  <circle cx="160" cy="108" r="32" fill="${main800}"/>
  <path d="m145 108 11 12 20-23" stroke="white" stroke-width="8" stroke-linecap="round" stroke-linejoin="round"/>
  <path d="M62 152l98 70 98-70v116a14 14 0 0 1-14 14H76a14 14 0 0 1-14-14Z" fill="${main800}"/>
  <path d="m66 278 78-67c9-8 23-8 32 0l78 67c-3 3-6 4-10 4H76c-4 0-7-1-10-4Z" fill="${main400}"/>
  <g fill="${main400}"><circle cx="44" cy="106" r="7"/><circle cx="282" cy="214" r="6"/><rect x="262" y="72" width="16" height="16" rx="4" transform="rotate(24 270 80)"/></g>
  <g fill="${main800}"><circle cx="250" cy="46" r="6"/><rect x="28" y="196" width="14" height="14" rx="4" transform="rotate(-18 35 203)"/></g>
  <path d="M62 66c6-2 10-6 12-12M286 128c-2 6 0 12 5 16" stroke="${main500}" stroke-width="6" stroke-linecap="round"/>
</svg>`
