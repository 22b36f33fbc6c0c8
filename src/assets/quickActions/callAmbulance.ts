/*
 * Draws the vehicle as overlapping layers in one fixed SVG string. The whole body is painted in
 * main800 first, then the pale rear part, then the lower band, with window, driver, cross and
 * wheels on top. The roof light comes before the body, whose roof at 22 covers its lowest 2 units.
 */
import {brandImagesColors} from '@brand/assets/imagesColors'

/**
 * The lower band repeats the body's bottom outline: both run from x 13 to 76 and end at 62 with
 * corners of radius 4, so a change to one must be made to the other. The cross stands at x 30.5,
 * the middle of the pale part between 13 and 48.
 */
const {main50, main150, main200, main300, main400, main600, main800, skin500, red400} =
  brandImagesColors

/** An ambulance on its way. */
export const callAmbulanceSvg = `<svg width="80" height="80" viewBox="0 0 80 80" fill="none" xmlns="http://www.w3.org/2000/svg">
  <path d="M41 7c20 0 34 14 34 33S60 74 40 74 5 62 5 43 21 7 41 7Z" fill="${main300}"/>
  <path d="M2 66h76" stroke="${main150}" stroke-width="3" stroke-linecap="round"/>
  <path d="M3 36h7M1 44h7M4 52h5" stroke="${main200}" stroke-width="2.5" stroke-linecap="round"/>
  <rect x="30" y="15" width="12" height="9" rx="4" fill="${red400}"/>
  <path d="M24 14l-4-3M36 9V5M48 14l4-3" stroke="${red400}" stroke-width="2.5" stroke-linecap="round"/>
  <path d="M13 28a6 6 0 0 1 6-6h33c9 0 14 4 17 12l2 6c3 1 5 3 5 7v11a4 4 0 0 1-4 4H17a4 4 0 0 1-4-4Z" fill="${main800}"/>
  <path d="M13 28a6 6 0 0 1 6-6h29v38H17a4 4 0 0 1-4-4Z" fill="${main50}"/>
  <path d="M13 51h63v7a4 4 0 0 1-4 4H17a4 4 0 0 1-4-4Z" fill="${main600}"/>
  <path d="M52 27h2c6 0 9 3 11 8l2 6H52Z" fill="${main150}"/>
  <path d="M54 41c0-3 2-5 4.5-5s4.5 2 4.5 5Z" fill="${main400}"/>
  <circle cx="58.5" cy="33.5" r="3.5" fill="${skin500}"/>
  <path d="M30.5 29v16M22.5 37h16" stroke="${red400}" stroke-width="6" stroke-linecap="round"/>
  <rect x="71" y="47" width="5" height="4" rx="2" fill="${main50}"/>
  <g fill="${main800}"><circle cx="27" cy="62" r="8"/><circle cx="61" cy="62" r="8"/></g>
  <g fill="${main150}"><circle cx="27" cy="62" r="3.5"/><circle cx="61" cy="62" r="3.5"/></g>
</svg>`
