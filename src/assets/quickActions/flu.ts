/*
 * Draws the figure from back to front as a fixed SVG string: hair, coat and neck, then the face,
 * the hat and the features, and the scarf near the end. The scarf hides the neck and the lower
 * edge of the face. The hat's white band covers the straight cut at y 29 where the hat ends.
 */
import {brandImagesColors} from '@brand/assets/imagesColors'

/**
 * The thermometer is two strokes on one slope: a white one 5 wide and a red one 2 wide, which
 * leaves 1.5 of white on both sides. The red stops at x 61 while the white goes on to 66, so the
 * tip looks empty. Shift both together, or the red leaves the tube.
 */
const {main300, main500, main700, main800, white900, skin400, skin500, red400} = brandImagesColors

/** A woman with a cold: hat, scarf, red nose and thermometer. */
export const fluSvg = `<svg width="95" height="74" viewBox="0 0 95 74" fill="none" xmlns="http://www.w3.org/2000/svg">
  <path d="M46 3c26-1 46 13 46 35S70 72 46 72 3 59 3 38 22 4 46 3Z" fill="${main300}"/>
  <path d="M28 40c-4 10-3 18-7 25h53c-4-7-3-15-7-25Z" fill="${main500}"/>
  <path d="M19 74c0-12 9-18 28-18s29 6 29 18Z" fill="${main700}"/>
  <path d="M40 50h15v10H40Z" fill="${skin500}"/>
  <path d="M29 35c0-12 7-19 18.5-19S66 23 66 35c0 13-7 21-18.5 21S29 48 29 35Z" fill="${skin400}"/>
  <path d="M27 29C27 14 35 7 47.5 7S68 14 68 29Z" fill="${main800}"/>
  <rect x="24" y="23" width="47" height="9" rx="4.5" fill="${white900}"/>
  <circle cx="47.5" cy="8" r="5.5" fill="${main700}"/>
  <path d="M36 39c1.5 1.5 4 1.5 5.5 0M54 39c1.5 1.5 4 1.5 5.5 0" stroke="${main500}" stroke-width="2" stroke-linecap="round"/>
  <circle cx="47.5" cy="43" r="3" fill="${red400}"/>
  <g fill="${red400}" opacity=".45"><circle cx="35.5" cy="45" r="3.5"/><circle cx="59.5" cy="45" r="3.5"/></g>
  <path d="m50 50 16-4" stroke="${white900}" stroke-width="5" stroke-linecap="round"/>
  <path d="m51 49.8 10-2.5" stroke="${red400}" stroke-width="2" stroke-linecap="round"/>
  <path d="M29 56c10 5 27 5 37 0 4 3 4 8 0 10-10 5-27 5-37 0-4-2-4-7 0-10Z" fill="${main800}"/>
  <path d="M58 62h11v12H58Z" fill="${main800}"/>
  <path d="M33 62c8 3 20 3 29 0" stroke="${main500}" stroke-width="2" stroke-linecap="round"/>
</svg>`
