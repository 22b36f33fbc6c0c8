/*
 * Makes small round icons as SVG strings: both factories take a colour and hand their shapes to
 * one shared wrapper.
 */
import {brandImagesColors} from '@brand/assets/imagesColors'

/**
 * Size sets width, height and viewBox alike, so one drawing unit is one pixel by default, and
 * content for size 36 must be drawn between 0 and 36.
 */
const svg = (size: number, content: string) =>
  `<svg width="${size}" height="${size}" viewBox="0 0 ${size} ${size}" fill="none" xmlns="http://www.w3.org/2000/svg">${content}</svg>`

/** A disc with the arrow cut out, so that whatever lies behind shows through. */
export const makeArrowDownCircle = (color: string) =>
  svg(
    36,
    `<path fill="${color}" fill-rule="evenodd" d="M18 0a18 18 0 1 1 0 36 18 18 0 0 1 0-36Zm-1.5 9.5v12.4l-4.9-4.9-2.1 2.1L18 27.6l8.5-8.5-2.1-2.1-4.9 4.9V9.5Z"/>`,
  )

/**
 * Built at load, so the wrapper and the factory, both constants, must be defined above this line.
 */
export const arrowDownCircleSvg = makeArrowDownCircle(brandImagesColors.main500)

/**
 * The colour paints just the disc; the hands stay white900, so a pale disc would hide them. They
 * run from (6, 2.5) to the centre and on to (8.8, 6), which shows three o'clock.
 */
export const makeClockIcon = (color: string) =>
  svg(
    12,
    `<circle cx="6" cy="6" r="6" fill="${color}"/><path d="M6 2.5V6h2.8" stroke="${brandImagesColors.white900}" stroke-width="1.2" stroke-linecap="round" stroke-linejoin="round"/>`,
  )
