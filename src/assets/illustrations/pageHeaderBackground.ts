/*
 * Forms a header backdrop at load: a gradient panel with faint blobs clipped to its outline. With
 * "xMinYMin slice" it fills its box, keeps the top left corner and crops the excess.
 */
import illustrationOverrides, {brandImagesColors} from '@brand/assets/imagesColors'
import {appColors} from '@/config/colors'

/**
 * Used both as the painted panel and as the clip, so the two edges stay identical. The lower edge
 * sags from y 369 at the sides to 395.3 in the middle.
 */
const PANEL = 'M0 0h375v369c-58 17.5-122 26.3-187.5 26.3S58 386.5 0 369Z'

/**
 * Pairs of path and opacity, painted in this order. Some paths run past the panel, hence the clip.
 */
const blobs = [
  ['M-40 30C20-40 150-30 190 50c36 74-20 160-110 166S-90 106-40 30Z', 0.03],
  ['M210-60c70-40 190-10 210 70 18 76-50 140-130 124-90-18-150-150-80-194Z', 0.07],
  ['M180 190c60-50 170-40 210 30 38 68-10 160-100 168-100 8-176-138-110-198Z', 0.05],
  ['M-60 230c50-50 150-40 184 30 30 64-14 150-90 158-92 8-156-126-94-188Z', 0.02],
  ['M90 90c46-36 120-24 146 30 24 52-10 112-70 116-78 4-130-104-76-146Z', 0.03],
] as const

/** Stands behind a doctor's or a clinic's name. */
export const pageHeaderBackgroundSvg = `<svg preserveAspectRatio="xMinYMin slice" width="375" height="421" viewBox="0 0 375 421" fill="none" xmlns="http://www.w3.org/2000/svg">
  <defs>
    <linearGradient id="headerPanel" x1="0" y1="0" x2="375" y2="395" gradientUnits="userSpaceOnUse"><stop stop-color="${appColors.basedGradientFrom}"/><stop offset="1" stop-color="${appColors.basedGradientTo}"/></linearGradient>
    <linearGradient id="headerBlob" x1="0" y1="0" x2="0" y2="1"><stop stop-color="${brandImagesColors.white900}"/><stop offset="1" stop-color="${illustrationOverrides.infoTopArea.stopColor2}"/></linearGradient>
    <clipPath id="headerEdge"><path d="${PANEL}"/></clipPath>
  </defs>
  <path d="${PANEL}" fill="url(#headerPanel)"/>
  <g clip-path="url(#headerEdge)">${blobs.map(([path, opacity]) => `<path d="${path}" fill="url(#headerBlob)" opacity="${opacity}"/>`).join('')}</g>
</svg>`
