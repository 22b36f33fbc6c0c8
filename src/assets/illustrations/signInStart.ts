/*
 * Sets the scene for the shared figure: backdrop, cross and leaf are painted first, and the woman
 * last, in front of them. Her coordinates are used as they are, so this viewBox must keep its
 * origin and scale.
 */
import {brandImagesColors} from '@brand/assets/imagesColors'
import {drawReadingWoman} from './readingWoman'

/**
 * The cross is stroked 8 wide in its own colour, which rounds its corners and adds 4 on each side:
 * 48 to 120 becomes 44 to 124.
 */
const {main200, main300, main400} = brandImagesColors

/** A woman with a tablet on a bean bag. */
export const signInStartSvg = `<svg width="312" height="293" viewBox="0 0 312 293" fill="none" xmlns="http://www.w3.org/2000/svg">
  <path d="M160 8c84-6 144 54 146 136 2 84-60 142-152 142S4 226 6 146C8 70 76 14 160 8Z" fill="${main300}"/>
  <path d="M72 44h24v24h24v24H96v24H72V92H48V68h24Z" fill="${main200}" stroke="${main200}" stroke-width="8" stroke-linejoin="round"/>
  <path d="M262 150c-22-30-20-70 6-104 24 30 28 72 8 104Z" fill="${main200}"/>
  <path d="M268 150c1-28 1-52 0-78M268 112l14-14M268 126l-13-14" stroke="${main300}" stroke-width="3" stroke-linecap="round"/>
  ${drawReadingWoman(main400)}
</svg>`
