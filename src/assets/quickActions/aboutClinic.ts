/*
 * Draws the building front to back as a fixed SVG string: the low wings come first, then the tower
 * over them, then the roof bar, the round sign, the windows and the door. The white windows share
 * the fill of their group. Two of them are partly transparent, so the tower's main800 shows
 * through and they look dimmer.
 */
import {brandImagesColors} from '@brand/assets/imagesColors'

/**
 * The window in skin400 stands outside the group because it needs its own fill. The door's two
 * leaves are one path: after the first closes, the relative move counts from its start, so the
 * second begins at 32 + 8.8 = 40.8. The first ends at 39.2, and the gap of 1.6 lets the main700
 * frame show as the line between them.
 */
const {main60, main150, main200, main500, main700, main800, skin400, skin600, red400} =
  brandImagesColors

/** A clinic's building. */
export const aboutClinicSvg = `<svg width="80" height="80" viewBox="0 0 80 80" fill="none" xmlns="http://www.w3.org/2000/svg">
  <circle cx="40" cy="38" r="34" fill="${main60}" opacity=".6"/>
  <path d="M13 23a4.5 4.5 0 0 1 8-1.5v8.5h-8.5a3.5 3.5 0 0 1 .5-7Z" fill="#fff"/>
  <path d="M4 71h72" stroke="${main200}" stroke-width="3" stroke-linecap="round"/>
  <rect x="8" y="36" width="64" height="34" rx="3" fill="${main150}"/>
  <rect x="22" y="22" width="36" height="48" rx="4" fill="${main800}"/>
  <rect x="19" y="18" width="42" height="7" rx="3.5" fill="${main500}"/>
  <circle cx="40" cy="14" r="10" fill="#fff"/>
  <path d="M40 8.5v11M34.5 14h11" stroke="${red400}" stroke-width="4.5" stroke-linecap="round"/>
  <g fill="#fff">
    <rect x="12.5" y="42" width="6" height="8" rx="1.5"/><rect x="12.5" y="55" width="6" height="8" rx="1.5"/>
    <rect x="61.5" y="42" width="6" height="8" rx="1.5"/><rect x="61.5" y="55" width="6" height="8" rx="1.5"/>
    <rect x="27" y="30" width="7" height="8" rx="1.5"/><rect x="36.5" y="30" width="7" height="8" rx="1.5" opacity=".57"/><rect x="46" y="30" width="7" height="8" rx="1.5"/>
    <rect x="27" y="42" width="7" height="8" rx="1.5" opacity=".5"/><rect x="46" y="42" width="7" height="8" rx="1.5"/>
  </g>
  <rect x="36.5" y="42" width="7" height="8" rx="1.5" fill="${skin400}"/>
  <path d="M30 55h20v15H30Z" fill="${main700}"/>
  <path d="M32 57h7.2v13H32Zm8.8 0H48v13h-7.2Z" fill="${skin400}"/>
  <path d="M28 70h24v3H28Z" fill="${skin600}"/>
</svg>`
