/*
 * Composes a 270 by 231 scene as a string at load: a backdrop, a plant, a clipboard with
 * placeholder lines, then a nurse in front of it. Order gives the depth. The legs begin at y 160
 * and the tunic, painted after them, reaches down to about 180 and hides their tops. The arms come
 * last so that the sleeve and hand lie over the card.
 */
import {brandImagesColors} from '@brand/assets/imagesColors'

/**
 * Not every colour comes from here: the tunic and cap are a literal white and the last placeholder
 * line has its own hex value, so a new palette leaves those as they are. The rear sheet is tilted
 * 5 degrees about (135, 108), its own centre: 82 + 106 / 2 and 34 + 148 / 2. The pen runs from
 * (146, 160) to (160, 134), and the hand, a circle at (154, 147) painted after it, covers its
 * middle so that it looks held.
 */
const {
  main50,
  main150,
  main200,
  main300,
  main400,
  main500,
  main600,
  main650,
  main700,
  main800,
  red400,
  skin400,
  skin600,
  white800,
  white900,
} = brandImagesColors

/** A nurse beside a medical card that is still blank. */
export const emptyMedCardSvg = `<svg width="270" height="231" viewBox="0 0 270 231" fill="none" xmlns="http://www.w3.org/2000/svg">
  <path d="M134 10c72-6 126 38 128 100 2 66-54 110-128 110S8 172 10 110C12 52 68 16 134 10Z" fill="${main300}"/>
  <path d="M14 217h242" stroke="${main150}" stroke-width="5" stroke-linecap="round"/>
  <path d="M40 168c-22-8-28-32-24-54 18 8 28 28 24 54Zm4 0c-8-28 0-52 18-68 10 26 2 52-18 68Z" fill="${main200}"/>
  <path d="M42 184c0-22-2-40-6-54M43 176c2-18 6-36 12-52" stroke="${main600}" stroke-width="2.5" stroke-linecap="round"/>
  <path d="M24 178h36l-5 37H29Z" fill="${main600}"/>
  <rect x="82" y="34" width="106" height="148" rx="12" fill="${main400}" transform="rotate(5 135 108)"/>
  <rect x="74" y="32" width="108" height="152" rx="12" fill="${main800}"/>
  <rect x="84" y="44" width="88" height="130" rx="6" fill="${white900}"/>
  <rect x="104" y="24" width="48" height="20" rx="7" fill="${main500}"/>
  <circle cx="128" cy="80" r="19" stroke="${main150}" stroke-width="4" stroke-dasharray="8 6" stroke-linecap="round"/>
  <path d="M128 71v18M119 80h18" stroke="${main650}" stroke-width="5" stroke-linecap="round"/>
  <path d="M98 116h60M98 130h60M98 144h36" stroke="${white800}" stroke-width="7" stroke-linecap="round"/>
  <path d="M98 160h22" stroke="#E0E4F1" stroke-width="7" stroke-linecap="round"/>
  <path d="M195 160h12l-1 54h-13Zm16 0h13l3 54h-13Z" fill="${main700}"/>
  <path d="M190 213h17v6h-23c0-4 2-6 6-6Zm24 0h15v6h-21c0-4 2-6 6-6Z" fill="${main500}"/>
  <path d="M182 112c4-9 14-13 26-13s22 4 25 13l6 68c-20 7-42 7-62 0Z" fill="white"/>
  <path d="M197 99h22l-11 20Z" fill="${main650}"/>
  <path d="M208 120v62M216 152h13" stroke="${main50}" stroke-width="3" stroke-linecap="round"/>
  <path d="M201 84h14v16c-2 6-12 6-14 0Z" fill="${skin600}"/>
  <path d="M189 60c-8 12-6 30 0 38 8 2 30 2 38 0 6-8 8-26 0-38Z" fill="${main500}"/>
  <path d="M191 68c0-14 6-20 17-20s17 6 17 20c0 15-7 24-17 24s-17-9-17-24Z" fill="${skin400}"/>
  <path d="M189 68c-3-18 5-27 19-27s22 9 19 27c-8-2-16-7-20-13-4 7-10 11-18 13Z" fill="${main500}"/>
  <path d="M189 48c2-14 36-14 38 0l-3 5c-10-5-22-5-32 0Z" fill="white"/>
  <path d="M208 40v8M204 44h8" stroke="${red400}" stroke-width="3" stroke-linecap="round"/>
  <g fill="${main500}"><circle cx="201" cy="71" r="2"/><circle cx="214" cy="71" r="2"/></g>
  <path d="M203 80c3 3 7 3 10 0" stroke="${main500}" stroke-width="2.2" stroke-linecap="round"/>
  <g fill="${red400}" opacity=".5"><circle cx="197" cy="78" r="3"/><circle cx="219" cy="78" r="3"/></g>
  <path d="M230 116c10 14 14 28 10 42l-18 10" stroke="${main50}" stroke-width="18" stroke-linecap="round" stroke-linejoin="round"/>
  <circle cx="219" cy="169" r="7" fill="${skin400}"/>
  <path d="M186 116c-4 16-12 26-26 30" stroke="${main50}" stroke-width="19" stroke-linecap="round"/>
  <path d="m146 160 14-26" stroke="${red400}" stroke-width="6" stroke-linecap="round"/>
  <circle cx="154" cy="147" r="8" fill="${skin400}"/>
</svg>`
