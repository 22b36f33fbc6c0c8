/*
 * Returns a run of SVG elements without a root, for a caller to place inside its own drawing. The
 * coordinates are absolute, so the host needs the same scale and enough room, or must wrap the
 * result in a transform. Limbs are thick rounded strokes that set no fill, so they rely on the
 * host's root having a fill of none; with SVG's default, black would fill the bends of the arms
 * and legs.
 */
import {brandImagesColors} from '@brand/assets/imagesColors'

/**
 * Two skin tones give depth: skin500 paints the far arm and leg, skin400 the near ones and the
 * face. The far arm is drawn before the tablet and the near arm after it, so the tablet sits
 * between her hands. The dress argument colours the body and, in the last path, the sleeve over
 * the near arm; it goes into the attributes unchanged, so it must be a valid SVG colour.
 */
const {main300, main400, main500, main800, skin400, skin500} = brandImagesColors

/** Part of two illustrations: a woman lies on a bean bag and reads from a tablet. */
export const drawReadingWoman = (dress: string) => `
  <path d="M124 272c-22 0-22-30-2-46 24-18 52-24 66-54 12-26 26-50 56-48 40 3 58 52 54 100-3 34-14 48-40 48Z" fill="${main800}"/>
  <path d="M236 78c22 10 18 30 26 44 10 16 4 38-12 42-20 4-42-10-46-34Z" fill="${main500}"/>
  <path d="m176 214-66-16-72 28" stroke="${skin500}" stroke-width="20" stroke-linecap="round" stroke-linejoin="round"/>
  <path d="M40 226c-8 0-12-6-16-14" stroke="${skin500}" stroke-width="13" stroke-linecap="round"/>
  <path d="m178 226-62-4-68 30" stroke="${skin400}" stroke-width="21" stroke-linecap="round" stroke-linejoin="round"/>
  <path d="M48 252c-8 0-12-6-16-14" stroke="${skin400}" stroke-width="13" stroke-linecap="round"/>
  <path d="M214 142c-4 30-18 52-36 74l-48-4" stroke="${dress}" stroke-width="44" stroke-linecap="round" stroke-linejoin="round"/>
  <path d="m211 100 6 28" stroke="${skin500}" stroke-width="15" stroke-linecap="round"/>
  <path d="M183 82c-2-18 7-29 22-30 15 0 24 10 24 27 0 18-9 30-22 31s-23-10-24-28Z" fill="${skin400}"/>
  <path d="M182 82c-6-24 6-38 26-38 24 0 34 18 32 40-1 14 8 20 4 34-8-2-14-10-16-20-2-8 0-14-3-20-14 0-26-4-32-12-4 6-6 12-11 16Z" fill="${main500}"/>
  <g fill="${main500}"><circle cx="194" cy="85" r="2.3"/><circle cx="208" cy="84" r="2.3"/></g>
  <path d="M196 97c3 3 8 3 11-1" stroke="${main500}" stroke-width="2.5" stroke-linecap="round"/>
  <path d="m208 148-26 6-24-14" stroke="${skin500}" stroke-width="14" stroke-linecap="round" stroke-linejoin="round"/>
  <g transform="rotate(-18 122 152)">
    <rect x="88" y="122" width="72" height="54" rx="7" fill="${main400}"/>
    <rect x="86" y="120" width="72" height="54" rx="7" fill="${main800}"/>
    <rect x="92" y="126" width="60" height="42" rx="3" fill="${main300}"/>
    <path d="M122 136v22M111 147h22" stroke="${main400}" stroke-width="7" stroke-linecap="round"/>
  </g>
  <path d="m222 146-22 44-38-24" stroke="${skin400}" stroke-width="15" stroke-linecap="round" stroke-linejoin="round"/>
  <path d="m222 142-8 22" stroke="${dress}" stroke-width="25" stroke-linecap="round"/>`
