/*
 * Assembles one SVG string while the module loads, setting the brand's colours into fixed shapes.
 * The palette is read at that moment only, so changing it later does not alter the string. The
 * root has a 209 by 188 viewBox but no width or height, so whoever renders it has to give the
 * size. Shapes are painted in document order: the laptop follows the body and hides its lower
 * part, and the badge comes near the end.
 */
import {brandImagesColors} from '@brand/assets/imagesColors'

/**
 * A name absent from the palette would not throw here; the text "undefined" would land in a fill
 * or stroke. The headset must move with the head: its band ends at x 72 and 120, and the ear cups,
 * centred on 71.5 and 120.5, are painted later to cover those ends. The badge's rim is the 5 units
 * left between radius 25 and radius 20.
 */
const {
  main50,
  main60,
  main150,
  main200,
  main400,
  main500,
  main600,
  main800,
  red400,
  skin400,
  skin500,
  skin600,
  white850,
} = brandImagesColors

/** An operator has taken the call for a doctor. */
export const doctorCallSentSvg = `<svg viewBox="0 0 209 188" fill="none" xmlns="http://www.w3.org/2000/svg">
  <path d="M100 6c56-4 98 30 100 80 2 54-42 84-98 84S6 142 8 88C10 40 48 10 100 6Z" fill="${main50}"/>
  <path d="M30 138C10 120 8 92 18 70c18 14 26 42 12 68Z" fill="${main200}"/>
  <path d="M29 140c0-22-3-38-8-54" stroke="${main600}" stroke-width="2.5" stroke-linecap="round"/>
  <path d="M48 150c0-34 16-46 48-46s48 12 48 46Z" fill="${main800}"/>
  <path d="M80 106c8 14 24 14 32 0l-16-3Z" fill="${white850}"/>
  <path d="M87 84h18v20c-2 8-16 8-18 0Z" fill="${skin600}"/>
  <path d="M72 62c-4-26 8-38 24-38s28 12 24 38c-1 14-4 24-9 28H81c-5-4-8-14-9-28Z" fill="${main500}"/>
  <path d="M76 60c0-17 7-25 20-25s20 8 20 25c0 18-8 29-20 29S76 78 76 60Z" fill="${skin400}"/>
  <path d="M74 60c-3-20 6-32 22-32s25 12 22 32c-10-3-18-8-23-15-4 8-11 13-21 15Z" fill="${main500}"/>
  <g fill="${red400}" opacity=".5"><circle cx="83" cy="72" r="4"/><circle cx="109" cy="72" r="4"/></g>
  <g fill="${main500}"><circle cx="88" cy="63" r="2.4"/><circle cx="104" cy="63" r="2.4"/></g>
  <path d="M90 75c3 4 9 4 12 0" stroke="${main500}" stroke-width="2.5" stroke-linecap="round"/>
  <path d="M72 58c0-22 10-34 24-34s24 12 24 34" stroke="${main600}" stroke-width="5" stroke-linecap="round"/>
  <rect x="66" y="54" width="11" height="20" rx="5.5" fill="${main800}"/>
  <rect x="115" y="54" width="11" height="20" rx="5.5" fill="${main800}"/>
  <path d="M72 74c1 9 6 13 14 13" stroke="${main600}" stroke-width="3.5" stroke-linecap="round"/>
  <circle cx="88" cy="87" r="4" fill="${main800}"/>
  <path d="M54 132c-4 8-2 14 6 16M138 132c4 8 2 14-6 16" stroke="${skin500}" stroke-width="12" stroke-linecap="round"/>
  <path d="M62 112h68a6 6 0 0 1 6 6v34H56v-34a6 6 0 0 1 6-6Z" fill="${main400}"/>
  <path d="M96 124v14M89 131h14" stroke="${white850}" stroke-width="5" stroke-linecap="round"/>
  <path d="M44 151h104v3a6 6 0 0 1-6 6H50a6 6 0 0 1-6-6Z" fill="${main150}"/>
  <circle cx="164" cy="52" r="25" fill="${main60}"/>
  <circle cx="164" cy="52" r="20" fill="${main800}"/>
  <path d="m155 53 7 7 12-14" stroke="${white850}" stroke-width="5.5" stroke-linecap="round" stroke-linejoin="round"/>
  <g fill="${main200}"><circle cx="82" cy="180" r="4"/><circle cx="96" cy="180" r="4"/></g><circle cx="110" cy="180" r="4" fill="${main800}"/>
</svg>`
