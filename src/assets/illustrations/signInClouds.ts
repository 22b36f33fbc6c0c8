/*
 * Holds two single-shape SVG strings with a viewBox but no width or height, so the place that
 * shows them decides their size.
 */
import {brandImagesColors} from '@brand/assets/imagesColors'

const {main300} = brandImagesColors

/** The soft shapes at both sides of the logo. */
export const largeCloudSvg = `<svg viewBox="0 0 84 85" fill="none" xmlns="http://www.w3.org/2000/svg"><path d="M0 10C16-2 40-4 56 8c14 10 16 22 24 34 8 14 2 32-14 38-18 8-46 6-66-4Z" fill="${main300}"/></svg>`

/**
 * Its box is 32 by 29, wider than the nearly square 84 by 85 above, so the two need separate
 * sizes.
 */
export const smallCloudSvg = `<svg viewBox="0 0 32 29" fill="none" xmlns="http://www.w3.org/2000/svg"><path d="M6 4c8-6 20-5 24 3 5 9-1 19-11 21C9 30-1 24 0 14c0-4 3-8 6-10Z" fill="${main300}"/></svg>`
