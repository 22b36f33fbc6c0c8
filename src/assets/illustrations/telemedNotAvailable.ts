/*
 * Draws two speech bubbles with a gear in front, and builds the gear's teeth by mapping a list of
 * angles. The gear is drawn about the point (0, 0) and its group then moves it to (172, 198),
 * which is why its circles need no centre.
 */
import {brandImagesColors} from '@brand/assets/imagesColors'

/**
 * The first circle in the gear's group has the backdrop's main300, so it cuts a clear ring between
 * the teeth and the bubbles.
 */
const {main150, main200, main300, main400, main500, main600, main800} = brandImagesColors

/**
 * A tooth spans 32 to 56 units above the centre, and the hub of radius 42 covers its inner 10, so
 * no gap shows at the root. The turn is about the group's origin: 90 carries the outer edge to x
 * 56, which is 172 + 56 = 228 in the drawing. The group around the teeth supplies their fill.
 */
const tooth = (turn: number) =>
  `<rect x="-10" y="-56" width="20" height="24" rx="5" transform="rotate(${turn})"/>`

/** Conversations that are still being built. */
export const telemedNotAvailableSvg = `<svg width="242" height="268" viewBox="0 0 242 268" fill="none" xmlns="http://www.w3.org/2000/svg">
  <path d="M116 10c68-6 114 44 116 116 2 76-48 132-116 132S6 206 8 132C10 64 54 15 116 10Z" fill="${main300}"/>
  <circle cx="22" cy="36" r="9" fill="${main150}"/>
  <path d="M104 40h98a18 18 0 0 1 18 18v56a18 18 0 0 1-18 18h-2v24l-26-24h-70a18 18 0 0 1-18-18V58a18 18 0 0 1 18-18Z" fill="${main400}"/>
  <path d="M40 78h116a18 18 0 0 1 18 18v64a18 18 0 0 1-18 18H76l-30 28v-28h-6a18 18 0 0 1-18-18V96a18 18 0 0 1 18-18Z" fill="${main800}"/>
  <path d="M110 78h30l-44 100H66Z" fill="white" opacity=".1"/>
  <path d="M44 106h102M44 126h102M44 146h58" stroke="${main150}" stroke-width="10" stroke-linecap="round"/>
  <g transform="translate(172 198)">
    <circle r="62" fill="${main300}"/>
    <g fill="${main500}">${[0, 45, 90, 135, 180, 225, 270, 315].map(tooth).join('')}<circle r="42"/></g>
    <circle r="26" fill="${main600}"/>
    <circle r="14" fill="${main300}"/>
    <path d="M-31-12a33 33 0 0 1 19-19" stroke="${main200}" stroke-width="5" stroke-linecap="round"/>
  </g>
</svg>`
