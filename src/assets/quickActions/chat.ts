/*
 * Draws two overlapping bubbles as an SVG string made at load, taking its colours from two places:
 * the brand's palette and the app's own colours.
 */
import {brandImagesColors} from '@brand/assets/imagesColors'
import {appColors} from '@/config/colors'

/**
 * The front bubble's basedBlue comes from the app's colours, so a change of palette alone leaves
 * it as it was. The rear bubble has an opacity of .4, which lets the backdrop tint it.
 */
const {main300, main400, white900} = brandImagesColors

/** Two speech bubbles. */
export const chatSvg = `<svg width="81" height="80" viewBox="0 0 81 80" fill="none" xmlns="http://www.w3.org/2000/svg">
  <path d="M42 5c20 0 34 15 34 35S62 75 41 75 5 61 5 40 22 5 42 5Z" fill="${main300}"/>
  <path d="M37 15h26a10 10 0 0 1 10 10v16c0 4-1.5 7-4 8.5V60l-11-9H37a10 10 0 0 1-10-10V25a10 10 0 0 1 10-10Z" fill="${main400}" opacity=".4"/>
  <path d="M18 27h34a10 10 0 0 1 10 10v16a10 10 0 0 1-10 10H30L18 73V63A10 10 0 0 1 8 53V37a10 10 0 0 1 10-10Z" fill="${appColors.basedBlue}"/>
  <g fill="${white900}"><circle cx="22" cy="45" r="4"/><circle cx="35" cy="45" r="4"/><circle cx="48" cy="45" r="4"/></g>
</svg>`
