/*
 * Makes a 310 by 315 string at load in which a tilted phone stands behind an upright figure. Only
 * the phone's parts sit in the group rotated by 7 degrees, so anything that should lean with it
 * belongs inside that group. The figure is layered from the legs up: the legs start at y 212, and
 * the coat, painted later, reaches below 223 and hides their tops. The clipboard comes after the
 * coat but before the sleeve that holds it.
 */
import {brandImagesColors} from '@brand/assets/imagesColors'

/**
 * The bent sleeve is stroked twice along one path, first 25 wide in main60 and then 21 wide in
 * white900. That leaves a 2-unit edge on both sides, without which the white sleeve would vanish
 * against the white coat; both copies must keep the same path. The outstretched hand is filled and
 * stroked in one colour, so the 6-unit stroke rounds its corners and adds 3 units around it. The
 * wave on the screen ends in corners of radius 15, equal to the screen's own, so it does not poke
 * out. The beard must follow the face, and the mouth the beard.
 */
const {main50, main60, main300, main400, main500, main700, main800, white900, skin400} =
  brandImagesColors

/** A doctor steps out of a phone and holds out his hand. */
export const onboardingWelcomeSvg = `<svg width="310" height="315" viewBox="0 0 310 315" fill="none" xmlns="http://www.w3.org/2000/svg">
  <path d="M150 18c86-8 150 48 152 130 2 92-62 152-152 152S6 236 8 150C10 74 76 25 150 18Z" fill="${main60}"/>
  <path d="M30 296h250" stroke="${main50}" stroke-width="14" stroke-linecap="round"/>
  <g transform="rotate(7 118 160)">
    <rect x="50" y="26" width="142" height="266" rx="24" fill="${main500}"/>
    <rect x="60" y="37" width="122" height="244" rx="15" fill="${main400}"/>
    <path d="M60 200c40-22 82 18 122-8v74a15 15 0 0 1-15 15H75a15 15 0 0 1-15-15Z" fill="${main700}" opacity=".35"/>
    <rect x="98" y="31" width="46" height="12" rx="6" fill="${main500}"/>
  </g>
  <path d="m134 212-8 56" stroke="${main800}" stroke-width="25" stroke-linecap="round"/>
  <path d="M113 268h27v13h-38c-2-6 4-10 11-13Z" fill="${main500}"/>
  <path d="m160 212 28 34 6 38" stroke="${main700}" stroke-width="25" stroke-linecap="round" stroke-linejoin="round"/>
  <path d="M181 282h24c10 3 16 7 16 14h-40Z" fill="${main500}"/>
  <path d="M117 142c5-13 17-19 33-19s29 6 33 18l9 82c-24 9-56 9-80 0Z" fill="${white900}"/>
  <path d="M136 124h30l-14 34Z" fill="${main800}"/>
  <path d="M142 100h20v24c-3 8-16 9-20 0Z" fill="${skin400}"/>
  <path d="M134 124c-3 22 2 34 12 40M168 124c4 14 4 24 0 34" stroke="${main500}" stroke-width="4" stroke-linecap="round"/>
  <circle cx="167" cy="163" r="6" fill="${main500}"/>
  <path d="M152 168v58" stroke="${main60}" stroke-width="3" stroke-linecap="round"/>
  <path d="M162 196h18" stroke="${main60}" stroke-width="4" stroke-linecap="round"/>
  <rect x="96" y="156" width="44" height="56" rx="6" fill="${main800}" transform="rotate(-8 118 184)"/>
  <path d="m112 172 17-2M114 182l17-2" stroke="${main300}" stroke-width="4" stroke-linecap="round"/>
  <path d="M122 145c-16 16-24 32-22 46l20 17" stroke="${main60}" stroke-width="25" stroke-linecap="round" stroke-linejoin="round"/>
  <path d="M122 145c-16 16-24 32-22 46l20 17" stroke="${white900}" stroke-width="21" stroke-linecap="round" stroke-linejoin="round"/>
  <path d="m126 211 8 2" stroke="${skin400}" stroke-width="16" stroke-linecap="round"/>
  <path d="M176 144c8 18 20 28 34 28l22-8" stroke="${white900}" stroke-width="21" stroke-linecap="round" stroke-linejoin="round"/>
  <path d="M238 162c10-2 16-6 24-6 5 0 7 5 2 8l-10 5c-5 5-11 7-16 5Z" fill="${skin400}" stroke="${skin400}" stroke-width="6" stroke-linejoin="round"/>
  <path d="M244 158c1-8 5-12 9-13" stroke="${skin400}" stroke-width="7" stroke-linecap="round"/>
  <path d="M131 78c0-17 8-25 21-25s21 8 21 25c0 19-8 30-21 30s-21-11-21-30Z" fill="${skin400}"/>
  <path d="M131 82c0 20 8 30 21 30s21-10 21-30c-3 6-6 8-10 7-5-3-17-3-22 0-4 1-7-1-10-7Z" fill="${main500}"/>
  <path d="M147 95c3 3 7 3 10 0" stroke="${skin400}" stroke-width="3" stroke-linecap="round"/>
  <path d="M129 80c-5-20 6-32 24-32s27 12 22 32c-3-3-4-7-5-12-11 2-23 1-33-4-2 6-4 12-8 16Z" fill="${main500}"/>
  <g fill="${main500}"><circle cx="144" cy="79" r="2.3"/><circle cx="161" cy="79" r="2.3"/></g>
  <path d="M252 130c-17-12-24-20-24-31a13 13 0 0 1 24-7 13 13 0 0 1 24 7c0 11-7 19-24 31Z" fill="${main800}"/>
  <path d="M219 76c-9-6-12-10-12-16a7 7 0 0 1 12-4 7 7 0 0 1 12 4c0 6-3 10-12 16Z" fill="${main400}"/>
  <path d="M270 72c-8-5-11-9-11-14a6 6 0 0 1 11-4 6 6 0 0 1 11 4c0 5-3 9-11 14Z" fill="${main700}"/>
</svg>`
