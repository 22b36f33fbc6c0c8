/*
 * Draws a code, the four corners of a frame and a scan line as one fixed SVG string. The pattern
 * is a picture and takes no input, so nothing can be encoded through it. The scan line comes last
 * and thus crosses the frame's opening on top.
 */
import {brandImagesColors} from '@brand/assets/imagesColors'

/**
 * The line lies at 40.5, half of the height of 81, and runs from 4 to 76, a little past the
 * frame's sides at 7 and 73. The three large squares leave the lower right corner free, as a real
 * QR code does, and small main200 blocks fill it.
 */
const {main200, main600, main800, secondary500} = brandImagesColors

/** A QR code in the frame of a scanner. */
export const authWithQRSvg = `<svg width="80" height="81" viewBox="0 0 80 81" fill="none" xmlns="http://www.w3.org/2000/svg">
  <path d="M7 24V15a8 8 0 0 1 8-8h9M56 7h9a8 8 0 0 1 8 8v9M73 57v9a8 8 0 0 1-8 8h-9M24 74h-9a8 8 0 0 1-8-8v-9" stroke="${main800}" stroke-width="5" stroke-linecap="round"/>
  <g stroke="${main800}" stroke-width="4.5"><rect x="18.5" y="19" width="14" height="14" rx="3"/><rect x="47.5" y="19" width="14" height="14" rx="3"/><rect x="18.5" y="48" width="14" height="14" rx="3"/></g>
  <g fill="${main600}"><rect x="23" y="23.5" width="5" height="5" rx="1"/><rect x="52" y="23.5" width="5" height="5" rx="1"/><rect x="23" y="52.5" width="5" height="5" rx="1"/></g>
  <g fill="${main200}"><rect x="37" y="17" width="6" height="6" rx="1.5"/><rect x="37" y="28" width="6" height="6" rx="1.5"/><rect x="45" y="46" width="6" height="6" rx="1.5"/><rect x="57" y="46" width="6" height="6" rx="1.5"/><rect x="51" y="52" width="6" height="6" rx="1.5"/><rect x="37" y="58" width="6" height="6" rx="1.5"/><rect x="45" y="58" width="6" height="6" rx="1.5"/><rect x="57" y="58" width="6" height="6" rx="1.5"/></g>
  <path d="M4 40.5h72" stroke="${secondary500}" stroke-width="4" stroke-linecap="round"/>
</svg>`
