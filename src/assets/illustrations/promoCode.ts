/*
 * Builds a 360 by 373 drawing as a plain SVG string, put together once while the module loads. SVG
 * paints in source order, so the backdrop comes first, then the tilted rear card, the white card
 * and its header, and last the badge with its tick. Moving an element up would put it beneath its
 * later neighbours.
 */
import {brandImagesColors} from '@brand/assets/imagesColors'

/**
 * The rear card turns by -8 degrees about its own middle: 88 + 190 / 2 = 183 and 72 + 214 / 2 =
 * 179. If that rectangle moves or changes size, the pivot in its transform must be worked out
 * again, or the card swings away from the white one.
 */
const {main50, main300, main400, main500, main800, white900} = brandImagesColors

/** A voucher that has been accepted. */
export const promoCodeSvg = `<svg width="360" height="373" viewBox="0 0 360 373" fill="none" xmlns="http://www.w3.org/2000/svg">
  <path d="M176 24c94-8 166 58 168 152 2 98-72 172-168 172S14 274 16 180C18 96 86 32 176 24Z" fill="${main300}"/>
  <circle cx="326" cy="64" r="16" fill="${main50}"/>
  <rect x="88" y="72" width="190" height="214" rx="20" fill="${main400}" transform="rotate(-8 183 179)"/>
  <rect x="84" y="66" width="190" height="226" rx="20" fill="${white900}"/>
  <path d="M84 86a20 20 0 0 1 20-20h150a20 20 0 0 1 20 20v26H84Z" fill="${main800}"/>
  <path d="M106 90h64" stroke="${white900}" stroke-width="9" stroke-linecap="round"/>
  <path d="M206 66h34l-24 46h-34Z" fill="${white900}" opacity=".12"/>
  <g stroke="${main500}" stroke-width="11" stroke-linecap="round"><circle cx="152" cy="154" r="14"/><circle cx="206" cy="196" r="14"/><path d="m210 142-62 66"/></g>
  <path d="M108 240h142M108 262h84" stroke="${main50}" stroke-width="11" stroke-linecap="round"/>
  <path d="m262 224 11 10 15-3 5 14 14 5-2 15 10 11-10 11 2 15-14 5-5 14-15-3-11 10-11-10-15 3-5-14-14-5 2-15-10-11 10-11-2-15 14-5 5-14 15 3Z" fill="${main500}" stroke="${white900}" stroke-width="8" stroke-linejoin="round"/>
  <path d="m245 277 13 14 24-28" stroke="${white900}" stroke-width="10" stroke-linecap="round" stroke-linejoin="round"/>
</svg>`
