/*
 * Produces a 126 by 140 picture of two capsules, a bottle and a jar as a string built once at
 * load. The labels and one capsule half use a literal white, so they stay the same whatever the
 * brand palette holds.
 */
import {brandImagesColors} from '@brand/assets/imagesColors'

/**
 * Both capsules are drawn upright and then turned about the middle of their seam, (32, 38) and
 * (50, 56), so a moved capsule needs a new pivot too. The bottle's shading strip at a tenth
 * opacity comes before the label, which therefore stays untinted.
 */
const {main60, main150, main200, main300, main400, main500, main700} = brandImagesColors

/** Medicines: nothing has been prescribed yet. */
export const emptyJournalSvg = `<svg width="126" height="140" viewBox="0 0 126 140" fill="none" xmlns="http://www.w3.org/2000/svg">
  <path d="M58 10c36-4 62 22 62 58s-24 62-58 62S4 106 4 70 26 14 58 10Z" fill="${main300}"/>
  <circle cx="112" cy="20" r="8" fill="${main60}"/>
  <g transform="rotate(-32 32 38)"><path d="M22 38V30a10 10 0 0 1 20 0v8Z" fill="${main700}"/><path d="M22 38h20v10a10 10 0 0 1-20 0Z" fill="${main150}"/></g>
  <g transform="rotate(58 50 56)"><path d="M42 56v-7a8 8 0 0 1 16 0v7Z" fill="${main400}"/><path d="M42 56h16v7a8 8 0 0 1-16 0Z" fill="white"/></g>
  <rect x="68" y="24" width="34" height="18" rx="5" fill="${main500}"/>
  <path d="M72 40h26v6l8 10v58a8 8 0 0 1-8 8H72a8 8 0 0 1-8-8V56l8-10Z" fill="${main700}"/>
  <path d="M92 40h6v6l8 10v58a8 8 0 0 1-8 8h-6Z" fill="${main500}" opacity=".1"/>
  <rect x="64" y="64" width="42" height="40" fill="white"/>
  <path d="M71 74h28M71 84h28M71 94h16" stroke="${main200}" stroke-width="5" stroke-linecap="round"/>
  <rect x="16" y="74" width="46" height="14" rx="4" fill="${main500}"/>
  <path d="M24 78v6M32 78v6M40 78v6M48 78v6M55 78v6" stroke="${main200}" stroke-width="2.5" stroke-linecap="round"/>
  <path d="M19 88h40v26a8 8 0 0 1-8 8H27a8 8 0 0 1-8-8Z" fill="${main400}"/>
  <rect x="19" y="95" width="40" height="19" fill="white"/>
  <path d="M39 99v11M33.5 104.5h11" stroke="${main700}" stroke-width="4.5" stroke-linecap="round"/>
</svg>`
