/*
 * Builds a 230 by 272 string at load: a phone, two speech bubbles wider than its screen area
 * allows, and a round portrait beside each bubble. The portraits are groups drawn around their own
 * (0, 0), so changing one translate moves a whole head. For example, the upper portrait's left eye
 * at (-5.5, -4.5) appears at (38.5, 99.5). The gaps are narrow: the upper circle ends at x 44 + 34
 * = 78 and its bubble starts at 80.
 */
import {brandImagesColors} from '@brand/assets/imagesColors'

/**
 * The shoulders close with an arc of radius 34 between (24, 24) and (-24, 24). Those points lie
 * almost on the portrait's edge, since 24² + 24² = 1152 and 34² = 1156, so the clothes fill the
 * circle without spilling out; a new radius needs new points. The mask and the beard follow the
 * face so that they cover its lower half, and the smile comes after the beard or it would be
 * hidden.
 */
const {main50, main300, main400, main500, main650, main800, white800, white900, skin400, skin600} =
  brandImagesColors

/** A doctor and a patient write to each other. */
export const onboardingChatSvg = `<svg width="230" height="272" viewBox="0 0 230 272" fill="none" xmlns="http://www.w3.org/2000/svg">
  <path d="M112 12c66-6 110 46 112 122 2 74-44 126-110 126S6 210 6 136C6 66 54 17 112 12Z" fill="${main300}"/>
  <rect x="56" y="10" width="122" height="250" rx="22" fill="${main500}"/>
  <rect x="64" y="19" width="106" height="232" rx="14" fill="${main50}"/>
  <rect x="96" y="14" width="42" height="11" rx="5.5" fill="${main500}"/>
  <rect x="76" y="226" width="70" height="14" rx="7" fill="${white900}"/>
  <circle cx="156" cy="233" r="8" fill="${main650}"/>
  <path d="M94 54h112a14 14 0 0 1 14 14v42a14 14 0 0 1-14 14H104l-18 13 3-22a14 14 0 0 1-9-13V68a14 14 0 0 1 14-14Z" fill="${main650}"/>
  <path d="M100 76h98M100 90h98M100 104h58" stroke="${white800}" stroke-width="7" stroke-linecap="round"/>
  <path d="M24 146h112a14 14 0 0 1 14 14v34c0 6-3 11-8 13l3 21-18-12H24a14 14 0 0 1-14-14v-42a14 14 0 0 1 14-14Z" fill="${main800}"/>
  <path d="M32 168h94M32 182h94M32 196h52" stroke="${main400}" stroke-width="7" stroke-linecap="round"/>
  <g transform="translate(44 104)">
    <circle r="34" fill="${main400}"/>
    <path d="M-24 24c3-10 12-14 24-14s21 4 24 14a34 34 0 0 1-48 0Z" fill="${main800}"/>
    <path d="M-6 4H6v9c-2 5-10 5-12 0Z" fill="${skin600}"/>
    <path d="M-14-8c0-8 5-14 14-14s14 6 14 14C14 6 8 13 0 13S-14 6-14-8Z" fill="${skin400}"/>
    <path d="M-15-8c-2-13 5-19 15-19s17 6 15 19Z" fill="${main800}"/>
    <path d="M-3-20h6M0-23v6" stroke="${white900}" stroke-width="2.6" stroke-linecap="round"/>
    <path d="M-14-1c9-4 19-4 28 0C13 8 7 13.5 0 13.5S-13 8-14-1Z" fill="${white900}"/>
    <path d="M-6 3.5H6M-5 8H5M-14-1l-1-5M14-1l1-5" stroke="${main400}" stroke-width="1.6" stroke-linecap="round"/>
    <g fill="${main500}"><circle cx="-5.5" cy="-4.5" r="1.7"/><circle cx="5.5" cy="-4.5" r="1.7"/></g>
  </g>
  <g transform="translate(186 200)">
    <circle r="34" fill="${main50}"/>
    <path d="M-24 24c3-10 12-14 24-14s21 4 24 14a34 34 0 0 1-48 0Z" fill="${main650}"/>
    <path d="M-6 6H6v7c-2 5-10 5-12 0Z" fill="${skin600}"/>
    <path d="M-14-7c0-10 5-15 14-15s14 5 14 15C14 6 8 13 0 13S-14 6-14-7Z" fill="${skin400}"/>
    <path d="M-14-4C-14 9-8 15 0 15S14 9 14-4C12 0 10 1 7 0 3-2-3-2-7 0c-3 1-5 0-7-4Z" fill="${main500}"/>
    <path d="M-3.5 5c2 2 5 2 7 0" stroke="${skin400}" stroke-width="2.4" stroke-linecap="round"/>
    <path d="M-16-5c-3-14 4-21 16-21S19-19 16-5c-2-2-3-5-3.5-8-8 2-16 1-23-2-1 4-3 8-5.5 10Z" fill="${main500}"/>
    <g fill="${main500}"><circle cx="-5.5" cy="-6" r="1.7"/><circle cx="5.5" cy="-6" r="1.7"/></g>
  </g>
</svg>`
