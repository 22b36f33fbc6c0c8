/*
 * Draws three filled tubes in front of a printed sheet, as one SVG string made at load. A tube is
 * a pair of paths with the same rounded foot, first the glass and then the shorter liquid over it.
 * The caps and the rack come later, so they hide the tubes' flat tops and their feet.
 */
import {brandImagesColors} from '@brand/assets/imagesColors'

/**
 * To change a level, alter the liquid's start and its length together so that they still add up to
 * 59, where the rounded foot begins: 38 + 21, 45 + 14 and 50 + 9. Otherwise the liquid leaves the
 * glass or stops short of its foot. The third tube is shorter, with its glass starting at 38
 * instead of 25, so its cap sits lower too.
 */
const {
  main60,
  main150,
  main200,
  main300,
  main400,
  main600,
  main800,
  white800,
  white900,
  skin600,
  red400,
} = brandImagesColors

/** Test tubes in a rack before a sheet of results. */
export const analyzesSvg = `<svg width="80" height="80" viewBox="0 0 80 80" fill="none" xmlns="http://www.w3.org/2000/svg">
  <path d="M39 6c21-1 36 13 36 33S61 75 41 75 5 62 5 41 18 7 39 6Z" fill="${main300}"/>
  <rect x="35" y="10" width="34" height="46" rx="4" fill="${main150}" transform="rotate(6 52 33)"/>
  <rect x="33" y="10" width="34" height="46" rx="4" fill="#FFFFFE"/>
  <path d="M45 18h16M45 25h16M45 32h10" stroke="${white800}" stroke-width="3" stroke-linecap="round"/>
  <g fill="${main400}"><circle cx="39" cy="18" r="2"/><circle cx="39" cy="25" r="2"/></g>
  <circle cx="39" cy="32" r="2" fill="${red400}"/>
  <path d="M15 25h12v34a6 6 0 0 1-12 0Z" fill="${main60}"/>
  <path d="M15 38h12v21a6 6 0 0 1-12 0Z" fill="${red400}"/>
  <path d="M32 25h12v34a6 6 0 0 1-12 0Z" fill="${main60}"/>
  <path d="M32 45h12v14a6 6 0 0 1-12 0Z" fill="${main600}"/>
  <path d="M49 38h12v21a6 6 0 0 1-12 0Z" fill="${main60}"/>
  <path d="M49 50h12v9a6 6 0 0 1-12 0Z" fill="${skin600}"/>
  <path d="M18.5 42v12M35.5 49v5M52.5 42v4" stroke="${white900}" stroke-width="2" stroke-linecap="round"/>
  <g fill="${main800}"><rect x="13" y="21" width="16" height="6" rx="3"/><rect x="30" y="21" width="16" height="6" rx="3"/><rect x="47" y="34" width="16" height="6" rx="3"/></g>
  <rect x="9" y="55" width="58" height="15" rx="5" fill="${main800}"/>
  <path d="M16 62.5h44" stroke="${main200}" stroke-width="3" stroke-linecap="round"/>
</svg>`
