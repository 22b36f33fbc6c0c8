/**
 * Draws the ridges as open strokes that inherit colour, width and round ends from one group. The
 * colour is a literal, independent of the brand, and the renderer sets the size.
 */
export const fingerprintSvg = `<svg viewBox="0 0 38 39" fill="none" xmlns="http://www.w3.org/2000/svg">
  <g stroke="#F57069" stroke-width="2.2" stroke-linecap="round">
    <path d="M7 9a16 16 0 0 1 19-4"/>
    <path d="M31 8.5c2.5 3 4 6.8 4 11v3"/>
    <path d="M3 23v-3.5c0-1.7.3-3.3.8-5"/>
    <path d="M7 28v-8.5a12 12 0 0 1 18-10.4"/>
    <path d="M29 13c1.3 1.9 2 4.1 2 6.5V27c0 1.5-.2 3-.5 4.5"/>
    <path d="M11 32.5v-13a8 8 0 0 1 16 0V24"/>
    <path d="M27 29c0 2.5-.5 4.5-1.5 6.5"/>
    <path d="M15 35.5v-16a4 4 0 0 1 8 0V29c0 3-.5 5.5-1.5 8"/>
    <path d="M19 20v15"/>
  </g>
</svg>`
