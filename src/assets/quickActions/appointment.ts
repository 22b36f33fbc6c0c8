/*
 * Draws a calendar page with a round badge over its lower right corner, as a fixed SVG string. The
 * second and third rows have fewer day cells than the first, because the badge, painted later,
 * takes up the room to their right.
 */
import {brandImagesColors} from '@brand/assets/imagesColors'

/**
 * The badge is centred at (53, 55) with radius 15, so it covers x from 38 to 68; a cell added
 * there in the lower rows would be mostly hidden. Its tick has a literal green and stays the same
 * whatever the palette holds.
 */
const {main60, main150, main200, main300, main500, main650, main800, white850} = brandImagesColors

/** A calendar with the day ticked. */
export const appointmentSvg = `<svg width="80" height="80" viewBox="0 0 80 80" fill="none" xmlns="http://www.w3.org/2000/svg">
  <path d="M41 5c20 0 34 15 34 35S60 75 40 75 5 60 5 40 21 5 41 5Z" fill="${main300}"/>
  <rect x="14" y="20" width="52" height="50" rx="8" fill="${main200}"/>
  <rect x="14" y="16" width="52" height="50" rx="8" fill="${white850}" stroke="${main150}" stroke-width="1.5"/>
  <path d="M14 24a8 8 0 0 1 8-8h36a8 8 0 0 1 8 8v7H14Z" fill="${main800}"/>
  <path d="M26 11v10M54 11v10" stroke="${main500}" stroke-width="5" stroke-linecap="round"/>
  <g fill="${main60}">
    <rect x="21" y="37" width="7" height="6" rx="2"/><rect x="31.5" y="37" width="7" height="6" rx="2"/><rect x="52" y="37" width="7" height="6" rx="2"/>
    <rect x="21" y="46" width="7" height="6" rx="2"/><rect x="21" y="55" width="7" height="6" rx="2"/><rect x="31.5" y="55" width="7" height="6" rx="2"/>
  </g>
  <rect x="42" y="37" width="7" height="6" rx="2" fill="${main650}"/>
  <circle cx="53" cy="55" r="15" fill="${white850}"/>
  <path d="m46 55 5 5.5L61 49" stroke="#4DAE00" stroke-width="5" stroke-linecap="round" stroke-linejoin="round"/>
</svg>`
