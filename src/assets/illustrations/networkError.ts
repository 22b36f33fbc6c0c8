/*
 * Creates a 370 by 395 string at load with two overlapping clouds, a lightning bolt and rain. The
 * outlines are separate open strokes along the cloud tops, so reshaping a cloud means editing its
 * outline as well. The bolt starts at y 238, above the front cloud's lower edge at 250, and has to
 * be painted after that cloud to stay whole.
 */
import {brandImagesColors} from '@brand/assets/imagesColors'

/**
 * In SVG y grows downwards, so the mouth, with ends at y 215 and control points at 204, arches up
 * into a frown.
 */
const {main50, main300, main400, main500, main800, white900} = brandImagesColors

/** A sad storm cloud: something went wrong. */
export const networkErrorSvg = `<svg width="370" height="395" viewBox="0 0 370 395" fill="none" xmlns="http://www.w3.org/2000/svg">
  <path d="M186 22c92-4 164 58 166 152 2 100-72 182-170 184C88 360 16 284 16 186 16 92 92 26 186 22Z" fill="${main300}"/>
  <circle cx="48" cy="62" r="16" fill="${main50}"/>
  <circle cx="338" cy="330" r="12" fill="${main50}"/>
  <circle cx="76" cy="338" r="7" fill="${main50}"/>
  <path d="M212 176a32 32 0 0 1 4-64 48 48 0 0 1 90-13 38 38 0 0 1 10 77Z" fill="${main400}"/>
  <path d="M216 112a48 48 0 0 1 90-13 38 38 0 0 1 46 32" stroke="${main800}" stroke-width="7" stroke-linecap="round"/>
  <path d="M96 250a50 50 0 0 1-4-100 74 74 0 0 1 138-24 60 60 0 0 1 22 124Z" fill="${main800}"/>
  <path d="M44 190a50 50 0 0 1 48-40 74 74 0 0 1 138-24 60 60 0 0 1 78 36" stroke="${main500}" stroke-width="8" stroke-linecap="round"/>
  <g fill="${white900}"><circle cx="140" cy="182" r="8"/><circle cx="202" cy="182" r="8"/></g>
  <path d="M155 215c8-11 24-11 32 0" stroke="${white900}" stroke-width="7" stroke-linecap="round"/>
  <path d="M126 166c5-5 11-7 18-6M216 166c-5-5-11-7-18-6" stroke="${white900}" stroke-width="5" stroke-linecap="round"/>
  <path d="M178 238h38l-16 32h26l-58 66 14-46h-26Z" fill="${white900}" stroke="${main500}" stroke-width="7" stroke-linejoin="round"/>
  <path d="m104 272-10 26M78 312l-7 18M132 296l-9 24M250 272l-10 26M286 268l-7 18M262 318l-7 18" stroke="${main400}" stroke-width="9" stroke-linecap="round"/>
</svg>`
