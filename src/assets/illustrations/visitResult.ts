/*
 * Draws a visit's card with a round badge and makes two versions of it from one template. Both
 * strings are built at load and differ just in the path inside the badge, so a change to the card
 * reaches both.
 */
import {brandImagesColors} from '@brand/assets/imagesColors'

/**
 * The rear card turns about its own middle, (98 + 75, 62 + 103) = (173, 165), so the pivot must
 * follow if that rectangle changes.
 */
const {main50, main300, main400, main500, main800, white900} = brandImagesColors

/**
 * The mark is path data in the coordinates of the whole drawing, and it has to fit the badge
 * centred at (222, 262) with radius 40. The cross spans 208 to 236 and 248 to 276, so its middle
 * is exactly that centre; its stroke of 10 adds 5 around the ends. The white disc of radius 48
 * beneath leaves a ring of 8 that parts the badge from the card.
 */
const makeVisitResult = (
  mark: string,
) => `<svg width="320" height="354" viewBox="0 0 320 354" fill="none" xmlns="http://www.w3.org/2000/svg">
  <path d="M150 24c88-10 156 52 158 136 2 90-62 164-152 164S12 252 14 166C16 88 76 32 150 24Z" fill="${main300}"/>
  <circle cx="290" cy="62" r="13" fill="${main50}"/>
  <circle cx="30" cy="306" r="10" fill="${main50}"/>
  <rect x="98" y="62" width="150" height="206" rx="16" fill="${main400}" transform="rotate(9 173 165)"/>
  <rect x="72" y="66" width="156" height="212" rx="16" fill="${white900}"/>
  <path d="M72 82a16 16 0 0 1 16-16h124a16 16 0 0 1 16 16v36H72Z" fill="${main800}"/>
  <path d="M108 54v24M192 54v24" stroke="${main500}" stroke-width="11" stroke-linecap="round"/>
  <path d="M94 98h56" stroke="${white900}" stroke-width="9" stroke-linecap="round"/>
  <circle cx="112" cy="154" r="18" fill="${main50}"/>
  <path d="M98 165c2-8 7-12 14-12s12 4 14 12a18 18 0 0 1-28 0Z" fill="${main400}"/>
  <circle cx="112" cy="146" r="7" fill="${main400}"/>
  <path d="M142 147h62M142 163h42M96 194h108M96 214h108M96 234h52" stroke="${main50}" stroke-width="9" stroke-linecap="round"/>
  <circle cx="222" cy="262" r="48" fill="${white900}"/>
  <circle cx="222" cy="262" r="40" fill="${main500}"/>
  <path d="${mark}" stroke="${white900}" stroke-width="10" stroke-linecap="round" stroke-linejoin="round"/>
</svg>`

/** The visit's card with a tick. */
export const visitSuccessSvg = makeVisitResult('m204 263 13 14 24-28')

/** The visit's card with a cross. */
export const visitCancelledSvg = makeVisitResult('m208 248 28 28M236 248l-28 28')
