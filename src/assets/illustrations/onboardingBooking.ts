/*
 * Joins fixed shapes, a figure from drawReadingWoman and a row of generated stars into one string
 * at load. The figure's group is scaled by -.7 and .7, which mirrors it and shrinks it to 70
 * percent.
 */
import {brandImagesColors} from '@brand/assets/imagesColors'
import {drawReadingWoman} from './readingWoman'

/**
 * With the group's shift of (226, 76), a figure point (100, 100) lands at 226 - 70 = 156 and 76 +
 * 70 = 146.
 */
const {main200, main300, main400, main500, main600, main700, main800, white900, skin400, skin600} =
  brandImagesColors

/**
 * The x is the star's top point, and the shape reaches 7.2 units to either side. Stars set 13
 * apart thus overlap by 1.4 at their tips. The row is joined with an empty string because an array
 * put straight into a template would add commas.
 */
const star = (x: number) =>
  `<path d="m${x} 66 2.2 4.6 5 .7-3.6 3.5.9 5-4.5-2.4-4.5 2.4.9-5-3.6-3.5 5-.7Z" fill="${main400}"/>`

/** A woman at home chooses a doctor. */
export const onboardingBookingSvg = `<svg width="280" height="276" viewBox="0 0 280 276" fill="none" xmlns="http://www.w3.org/2000/svg">
  <path d="M138 4c76-4 134 48 136 126 2 78-54 134-134 134S6 212 8 134C10 62 66 8 138 4Z" fill="${main300}"/>
  <rect x="16" y="36" width="50" height="62" rx="5" fill="${main200}"/>
  <rect x="22" y="42" width="38" height="50" rx="2" fill="${white900}"/>
  <path d="m22 84 13-17 9 10 6-7 10 13v7a2 2 0 0 1-2 2H24a2 2 0 0 1-2-2Z" fill="${main600}"/>
  <circle cx="49" cy="55" r="5" fill="${main400}"/>
  <path d="M216 214h56" stroke="${main500}" stroke-width="7" stroke-linecap="round"/>
  <path d="m228 216-6 54M260 216l6 54" stroke="${main500}" stroke-width="5" stroke-linecap="round"/>
  <path d="M243 186c-20-6-26-24-22-40 14 6 22 20 22 40Zm2 0c-4-24 2-40 16-52 8 18 2 40-16 52Z" fill="${main700}"/>
  <path d="M230 184h28l-4 27h-20Z" fill="${main800}"/>
  <g transform="translate(226 76) scale(-.7 .7)">${drawReadingWoman(main600)}</g>
  <rect x="98" y="20" width="118" height="72" rx="12" fill="${white900}"/>
  <circle cx="124" cy="48" r="18" fill="${main200}"/>
  <path d="M110 59c2-7 7-10 14-10s12 3 14 10a18 18 0 0 1-28 0Z" fill="${white900}"/>
  <path d="M120 46h8v6c-1 3-7 3-8 0Z" fill="${skin600}"/>
  <circle cx="124" cy="42" r="9" fill="${skin400}"/>
  <path d="M114 42c-1-8 3-12 10-12s11 4 10 12c-3-1-4-3-4-5-5 1-9 1-12-1 0 3-2 5-4 6Z" fill="${main500}"/>
  <path d="M150 38h40M150 50h28" stroke="${main300}" stroke-width="7" stroke-linecap="round"/>
  ${[150, 163, 176, 189, 202].map(star).join('')}
  <circle cx="222" cy="34" r="24" fill="${main800}"/>
  <path d="m211 35 8 8 15-17" stroke="${white900}" stroke-width="6.5" stroke-linecap="round" stroke-linejoin="round"/>
</svg>`
