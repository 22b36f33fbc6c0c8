/*
 * Draws a phone with an unhappy face on its screen and a warning sign in front, as a fixed SVG
 * string. The phone's body is painted twice, the main500 copy 2 units further right, which gives
 * it a visible side. The sign comes last and reaches past the phone's edge, with a white outline
 * to part the two.
 */
import {brandImagesColors} from '@brand/assets/imagesColors'

/**
 * The sign's red is a literal and does not follow the palette. Its top is centred on 53.5 + 7 / 2
 * = 57, the x of both the bar and the dot, so the three move together. Round caps stretch the bar
 * down to 58.5, and the dot starts at 60.2, which leaves a gap of 1.7.
 */
const {main200, main250, main300, main400, main500, main800, white850} = brandImagesColors

/** A phone whose app has failed. */
export const reportErrorSvg = `<svg width="80" height="79" viewBox="0 0 80 79" fill="none" xmlns="http://www.w3.org/2000/svg">
  <path d="M39 4c21 0 36 14 36 35S61 75 40 75 5 60 5 39 19 4 39 4Z" fill="${main300}"/>
  <rect x="20" y="7" width="36" height="65" rx="7" fill="${main500}"/>
  <rect x="18" y="7" width="36" height="65" rx="7" fill="${main800}"/>
  <rect x="21.5" y="12" width="29" height="55" rx="4" fill="${white850}"/>
  <path d="M32 9.5h8" stroke="${main200}" stroke-width="1.6" stroke-linecap="round"/>
  <rect x="25" y="16" width="22" height="15" rx="3" fill="${main400}"/>
  <g stroke="#fff" stroke-width="2" stroke-linecap="round"><path d="m30 20 3 3M33 20l-3 3M39 20l3 3M42 20l-3 3"/></g>
  <path d="M32.5 27.5c2-2 5-2 7 0" stroke="#fff" stroke-width="2" stroke-linecap="round"/>
  <g fill="${main250}" opacity=".51"><rect x="25" y="35" width="22" height="5" rx="2.5"/><rect x="25" y="43" width="16" height="5" rx="2.5"/><rect x="25" y="51" width="12" height="5" rx="2.5"/></g>
  <path d="M53.5 40c1.8-3 5.2-3 7 0l13 22c1.8 3 0 6-3.5 6H44c-3.5 0-5.3-3-3.5-6Z" fill="#FF4D75" stroke="#fff" stroke-width="2.5"/>
  <path d="M57 48.5v8" stroke="#fff" stroke-width="4" stroke-linecap="round"/>
  <circle cx="57" cy="62.5" r="2.3" fill="#fff"/>
</svg>`
