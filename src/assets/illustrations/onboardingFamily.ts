/*
 * Lays out three portrait cards as a fan, with a medicine bubble on top, in a 312 by 355 string
 * built at load. The two rear cards turn by -18 and 19 degrees about the same point, (150, 300),
 * level with the front card's lower edge at 86 + 214. Painting the upright card after them leaves
 * their outer parts in view. The bubble comes last and covers the front card's lower right corner
 * from x 190, including the ends of its longer text lines.
 */
import {brandImagesColors} from '@brand/assets/imagesColors'

/**
 * The first rear card has two transforms, and SVG applies the rightmost first: it is rotated, then
 * shifted by (9, 3), so the shift is not tilted. On the rear cards the shoulders end 17 units
 * across and 17 down from the portrait's centre, which is about 24 away and matches the circle's
 * radius, so the closing arc runs along its edge.
 */
const {main50, main60, main400, main500, white900, skin400, skin600} = brandImagesColors

/** The family's medical cards in one hand. */
export const onboardingFamilySvg = `<svg width="312" height="355" viewBox="0 0 312 355" fill="none" xmlns="http://www.w3.org/2000/svg">
  <path d="M154 22c86-6 150 62 150 156 0 98-66 160-152 160S8 272 10 176C12 88 76 27 154 22Z" fill="${main60}"/>
  <g transform="translate(9 3) rotate(-18 150 300)">
    <rect x="72" y="62" width="142" height="206" rx="18" fill="${main500}"/>
    <circle cx="104" cy="108" r="24" fill="${main60}"/>
    <path d="M87 125c3-9 9-13 17-13s14 4 17 13a24 24 0 0 1-34 0Z" fill="${main400}"/>
    <circle cx="104" cy="102" r="12" fill="${skin600}"/>
    <path d="M91 102c-2-10 4-16 13-16s15 6 13 16c-3-1-4-4-5-7-6 1-11 1-16-1-1 3-2 6-5 8Z" fill="${white900}"/>
  </g>
  <g transform="rotate(19 150 300)">
    <rect x="92" y="66" width="142" height="206" rx="18" fill="${main400}"/>
    <circle cx="203" cy="110" r="24" fill="${white900}"/>
    <path d="M186 127c3-9 9-13 17-13s14 4 17 13a24 24 0 0 1-34 0Z" fill="${main500}"/>
    <circle cx="203" cy="104" r="12" fill="${skin400}"/>
    <path d="M190 103c-1-9 5-15 13-15s14 6 13 15c-8 0-18-2-21-7 0 4-2 5-5 7Z" fill="${main500}"/>
  </g>
  <rect x="84" y="86" width="144" height="214" rx="18" fill="${white900}"/>
  <circle cx="156" cy="150" r="42" fill="${main60}"/>
  <path d="M133 176c-8-12-8-50 2-60 10-9 32-9 42 0 10 10 10 48 2 60Z" fill="${main500}"/>
  <path d="M126 179c4-13 14-18 30-18s26 5 30 18a42 42 0 0 1-60 0Z" fill="${main400}"/>
  <path d="M148 152h16v12c-3 7-13 7-16 0Z" fill="${skin600}"/>
  <path d="M138 138c0-12 7-19 18-19s18 7 18 19c0 14-8 23-18 23s-18-9-18-23Z" fill="${skin400}"/>
  <path d="M136 140c-2-16 6-25 20-25s22 9 20 25c-9-2-18-7-22-14-4 7-10 12-18 14Z" fill="${main500}"/>
  <g fill="${main500}"><circle cx="149" cy="142" r="2.2"/><circle cx="163" cy="142" r="2.2"/></g>
  <path d="M150 151c3 3.5 9 3.5 12 0" stroke="${main500}" stroke-width="2.4" stroke-linecap="round"/>
  <path d="M132 213h44" stroke="${main500}" stroke-width="12" stroke-linecap="round"/>
  <path d="M104 240h104M104 258h104M104 276h62" stroke="${main50}" stroke-width="9" stroke-linecap="round"/>
  <path d="M206 206h76a16 16 0 0 1 16 16v42a16 16 0 0 1-16 16h-52l-20 18 2-18h-6a16 16 0 0 1-16-16v-42a16 16 0 0 1 16-16Z" fill="${main500}"/>
  <rect x="210" y="216" width="20" height="9" rx="3" fill="${main400}"/>
  <rect x="205" y="226" width="30" height="44" rx="7" fill="${white900}"/>
  <path d="M220 239v16M212 247h16" stroke="${main400}" stroke-width="6" stroke-linecap="round"/>
  <path d="M248 232h36M248 247h36M248 262h20" stroke="${main400}" stroke-width="7" stroke-linecap="round"/>
</svg>`
