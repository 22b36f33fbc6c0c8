/*
 * Draws a house with a figure in its doorway and a bag beside it, as one fixed SVG string. The
 * chimney is painted before the roof, whose thick stroke covers its foot. The figure is built up
 * from coat, neck and collar to face and hair, so the hair's lower edge shapes the forehead.
 */
import {brandImagesColors} from '@brand/assets/imagesColors'

/**
 * The bag comes last because it stands in front of both the doorway, which ends at x 56, and the
 * wall, which ends at 67. Its cross is centred at (63.5, 64.5), the middle of a rectangle 19 by 15
 * that starts at (54, 57); move the handle and the cross along with it.
 */
const {main60, main150, main300, main400, main800, skin400, skin600} = brandImagesColors

/** A doctor at the door of a house. */
export const callDoctorHomeSvg = `<svg width="80" height="80" viewBox="0 0 80 80" fill="none" xmlns="http://www.w3.org/2000/svg">
  <path d="M4 71h72" stroke="${main150}" stroke-width="3" stroke-linecap="round"/>
  <path d="M55 13h8v15h-8Z" fill="${main400}"/>
  <path d="M13 36 40 14l27 22v35H13Z" fill="${main60}"/>
  <path d="m8 39 32-27 32 27" stroke="${main800}" stroke-width="7" stroke-linecap="round" stroke-linejoin="round"/>
  <path d="M24 71V48a16 16 0 0 1 32 0v23Z" fill="${main400}"/>
  <path d="M26 71c0-11 4-16 14-16s14 5 14 16Z" fill="${main300}"/>
  <path d="M36 51h8v6l-4 4-4-4Z" fill="${skin600}"/>
  <path d="M35 56.5 40 65l5-8.5" stroke="${main800}" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/>
  <path d="M31.5 44c0-7 3-11 8.5-11s8.5 4 8.5 11-4 10-8.5 10-8.5-3-8.5-10Z" fill="${skin400}"/>
  <path d="M31 43c-1-8 3-12 9-12s10 4 9 12c-2-1-3-3-3.5-5-4 1-8 1-11 0-.5 2-1.5 4-3.5 5Z" fill="${main800}"/>
  <path d="M37 48.5c1.5 1.7 4.5 1.7 6 0" stroke="${main800}" stroke-width="1.5" stroke-linecap="round"/>
  <g fill="${main800}"><circle cx="36.5" cy="44.5" r="1.1"/><circle cx="43.5" cy="44.5" r="1.1"/></g>
  <rect x="54" y="57" width="19" height="15" rx="4" fill="${main800}"/>
  <path d="M59 57v-2a2 2 0 0 1 2-2h5a2 2 0 0 1 2 2v2" stroke="${main800}" stroke-width="2.5"/>
  <path d="M63.5 60.5v8M59.5 64.5h8" stroke="${main300}" stroke-width="2.8" stroke-linecap="round"/>
</svg>`
