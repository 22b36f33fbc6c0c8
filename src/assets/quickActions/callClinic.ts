/*
 * Draws a handset with sound waves and a round sign as a fixed SVG string. The handset is drawn
 * level around (0, 0), which keeps its two ends mirror images, and its group then turns and places
 * it.
 */
import {brandImagesColors} from '@brand/assets/imagesColors'

/**
 * SVG applies the rightmost transform first, so the handset turns by 225 degrees and then moves to
 * (35, 47). In the other order the offset would turn as well, and the centre would land near (8,
 * -58), outside the canvas.
 */
const {main150, main300, main400, main500, main800} = brandImagesColors

/** A handset and a clinic's cross. */
export const callClinicSvg = `<svg width="80" height="80" viewBox="0 0 80 80" fill="none" xmlns="http://www.w3.org/2000/svg">
  <path d="M40 5c20 0 35 14 35 34S62 76 41 76 5 61 5 41 20 5 40 5Z" fill="${main300}"/>
  <g transform="translate(35 47) rotate(225)">
    <path d="M-17-3c10-9 24-9 34 0" stroke="${main800}" stroke-width="12" stroke-linecap="round"/>
    <rect x="-27" y="-9" width="16" height="20" rx="6" fill="${main800}"/>
    <rect x="11" y="-9" width="16" height="20" rx="6" fill="${main800}"/>
    <rect x="-27" y="5" width="16" height="6" rx="3" fill="${main500}"/>
    <rect x="11" y="5" width="16" height="6" rx="3" fill="${main500}"/>
  </g>
  <path d="M41 38a8 8 0 0 1 5 5M44 30a16 16 0 0 1 10 10" stroke="${main400}" stroke-width="3" stroke-linecap="round"/>
  <circle cx="59" cy="22" r="14" fill="${main150}"/>
  <path d="M59 15v14M52 22h14" stroke="${main500}" stroke-width="5" stroke-linecap="round"/>
</svg>`
