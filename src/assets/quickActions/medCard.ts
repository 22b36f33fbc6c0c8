/*
 * Draws a clipboard with a photo, lines of text and a pulse, as one fixed SVG string. The board,
 * its sheet and the clip are stacked in that order, so the clip overlaps the top edge of both. In
 * the photo, the hair follows the head and covers its upper part.
 */
import {brandImagesColors} from '@brand/assets/imagesColors'

/**
 * The pulse is four red strokes that meet end to end, at (31, 52), (39, 58) and (44.5, 52). They
 * share one width and have round caps, so the joints do not show. Moving a meeting point means
 * changing the end of one path and the start of the next.
 */
const {main300, main400, main500, main800, white800, skin600, red400} = brandImagesColors

/** A patient's record with photo and heartbeat. */
export const medCardSvg = `<svg width="80" height="80" viewBox="0 0 80 80" fill="none" xmlns="http://www.w3.org/2000/svg">
  <path d="M38 6c21-2 37 12 37 33S61 75 41 76 4 63 4 42 18 8 38 6Z" fill="${main300}"/>
  <rect x="22" y="11" width="43" height="56" rx="6" fill="${main400}" transform="rotate(7 43 39)"/>
  <rect x="16" y="12" width="44" height="57" rx="6" fill="${main800}"/>
  <rect x="21" y="18" width="34" height="46" rx="3" fill="#fff"/>
  <rect x="29" y="8" width="18" height="9" rx="3" fill="${main500}"/>
  <rect x="25" y="23" width="13" height="15" rx="3" fill="${white800}"/>
  <path d="M26 38c0-4 2-6 5.5-6s5.5 2 5.5 6Z" fill="${main800}"/>
  <circle cx="31.5" cy="28.5" r="3.8" fill="${skin600}"/>
  <path d="M27.5 28c0-3 1.7-4.6 4-4.6s4 1.6 4 4.6c-2 0-3-.7-4-1.7-1 1-2 1.7-4 1.7Z" fill="${main500}"/>
  <path d="M43 26h8M43 31h8M43 36h5" stroke="${white800}" stroke-width="2.6" stroke-linecap="round"/>
  <path d="M25 52h6" stroke="${red400}" stroke-width="2.6" stroke-linecap="round"/>
  <path d="m31 52 3-7 5 13" stroke="${red400}" stroke-width="2.6" stroke-linecap="round" stroke-linejoin="round"/>
  <path d="m39 58 3.5-9 2 3" stroke="${red400}" stroke-width="2.6" stroke-linecap="round" stroke-linejoin="round"/>
  <path d="M44.5 52H51" stroke="${red400}" stroke-width="2.6" stroke-linecap="round"/>
</svg>`
