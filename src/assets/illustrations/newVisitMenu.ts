/*
 * Offers small menu pictures as ready strings, together with two builders that take a colour. The
 * pictures are put together once at load from the brand palette, while a builder makes its string
 * anew on each call, so its colour can differ from call to call. The pictures carry their own
 * width and height, and these are not uniform: 40 by 53 for the clipboard, 46 by 45 for the
 * laptop, 54 by 54 for the heart. A layout that lines them up has to allow for that.
 */
import {brandImagesColors} from '@brand/assets/imagesColors'

/**
 * The picture with the heart also uses literal colours for the eyes, mouth and heart, so those
 * parts ignore the palette. Its white stroke of 2 units keeps the heart apart from the coat behind
 * it. In the portraits the darker skin600 neck is painted before the skin400 face, which leaves
 * just the part below the chin showing. The clinic's windows stand 11 units apart at x 8, 19 and
 * 30; the lower row has no middle one because the door fills x 17.5 to 27.5.
 */
const {main50, main150, main300, main400, main500, main800, skin400, skin600, white900} =
  brandImagesColors

/** A clipboard with a short list. */
export const specialitiesSvg = `<svg width="40" height="53" viewBox="0 0 40 53" fill="none" xmlns="http://www.w3.org/2000/svg">
  <rect y="5" width="40" height="48" rx="6" fill="${main400}"/>
  <rect x="4.5" y="10" width="31" height="38" rx="3" fill="${white900}"/>
  <rect x="11" y="1" width="18" height="9" rx="4" fill="${main500}"/>
  <circle cx="11" cy="20" r="3" fill="${main500}"/><circle cx="11" cy="29.5" r="3" fill="${skin400}"/><circle cx="11" cy="39" r="3" fill="${main400}"/>
  <path d="M18.5 20H30M18.5 29.5H30M18.5 39H26" stroke="${main300}" stroke-width="3.5" stroke-linecap="round"/>
</svg>`

/** A doctor. */
export const doctorsSvg = `<svg width="47" height="55" viewBox="0 0 47 55" fill="none" xmlns="http://www.w3.org/2000/svg">
  <path d="M0 55c0-14 8-19 23.5-19S47 41 47 55Z" fill="${main400}"/>
  <path d="M14 37.5 23.5 52 33 37.5c-3-1-6-1.5-9.5-1.5s-6.5.5-9.5 1.5Z" fill="${white900}"/>
  <path d="M18.5 28h10v9.5c0 3-2 5-5 5s-5-2-5-5Z" fill="${skin600}"/>
  <path d="M11.5 17c0-10 4-14 12-14s12 4 12 14c0 11-5 17-12 17s-12-6-12-17Z" fill="${skin400}"/>
  <path d="M10 18C7 6 13 0 23.5 0S40 6 37 18c-2-1.5-3-4-3.5-7-7 1.5-13 1-19-1.5-.5 4-2 6.5-4.5 8.5Z" fill="${main500}"/>
  <g fill="${main500}"><circle cx="19" cy="19" r="1.5"/><circle cx="28" cy="19" r="1.5"/></g>
  <path d="M20 25.5c2 2 5 2 7 0" stroke="${main500}" stroke-width="1.7" stroke-linecap="round"/>
  <path d="M12.5 38v6.5M12.5 44.5a3.5 3.5 0 0 0-3.5 3.5v2M12.5 44.5A3.5 3.5 0 0 1 16 48v2" stroke="${main500}" stroke-width="1.8" stroke-linecap="round"/>
  <path d="M34.5 38v7" stroke="${main500}" stroke-width="1.8"/><circle cx="34.5" cy="47" r="2.6" fill="${main300}" stroke="${main500}" stroke-width="1.8"/>
</svg>`

/** A clinic. */
export const clinicsSvg = `<svg width="45" height="57" viewBox="0 0 45 57" fill="none" xmlns="http://www.w3.org/2000/svg">
  <rect x="3" y="19" width="39" height="37" rx="3" fill="${main400}"/>
  <rect y="15" width="45" height="7" rx="3.5" fill="${main500}"/>
  <circle cx="22.5" cy="10" r="10" fill="${main500}"/>
  <path d="M22.5 5.5v9M18 10h9" stroke="${white900}" stroke-width="3.4" stroke-linecap="round"/>
  <g fill="${white900}"><rect x="8" y="27" width="7" height="7" rx="1.5"/><rect x="19" y="27" width="7" height="7" rx="1.5"/><rect x="30" y="27" width="7" height="7" rx="1.5"/><rect x="8" y="39" width="7" height="7" rx="1.5"/><rect x="30" y="39" width="7" height="7" rx="1.5"/></g>
  <path d="M17.5 42a2 2 0 0 1 2-2h6a2 2 0 0 1 2 2v15h-10Z" fill="${skin400}"/>
  <path d="M22.5 41v15" stroke="${main500}" stroke-width="1.2"/>
</svg>`

/** A laptop and a phone with a doctor on the screen. */
export const onlineConsultationSvg = `<svg width="46" height="45" viewBox="0 0 46 45" fill="none" xmlns="http://www.w3.org/2000/svg">
  <rect x="4" y="3" width="37" height="28" rx="4" fill="${main500}"/>
  <rect x="7.5" y="6.5" width="30" height="21" rx="1.5" fill="${main150}"/>
  <path d="M11 27.5c0-5 3-7.5 8-7.5s8 2.5 8 7.5Z" fill="${white900}"/>
  <circle cx="19" cy="15" r="5" fill="${skin400}"/>
  <path d="M13.5 15c-1-5 2-7 5.5-7s6.5 2 5.5 7c-1.5-.5-2-1.5-2.5-3-3 .5-4.5.5-6-.5 0 2-1 3-2.5 3.5Z" fill="${main500}"/>
  <path d="M0 34h34v1.5a4 4 0 0 1-4 4H4a4 4 0 0 1-4-4Z" fill="${main50}"/>
  <path d="M0 34h34v2H0Z" fill="${main150}"/>
  <rect x="28" y="16" width="18" height="29" rx="4" fill="${white900}"/>
  <rect x="29.5" y="17.5" width="15" height="26" rx="3" fill="${main500}"/>
  <rect x="31.5" y="20.5" width="11" height="18.5" rx="1.5" fill="${main300}"/>
  <path d="M32.5 39c0-3.5 1.5-5 4.5-5s4.5 1.5 4.5 5Z" fill="${main500}"/>
  <circle cx="37" cy="29.5" r="3.3" fill="${skin400}"/>
  <path d="M33.4 29.5c-.5-3 1-4.5 3.6-4.5s4.1 1.5 3.6 4.5c-1.5 0-3-.5-3.6-1.5-.6 1-2 1.5-3.6 1.5Z" fill="${main500}"/>
</svg>`

/** A doctor with a heart. */
export const favouriteDoctorsSvg = `<svg width="54" height="54" viewBox="0 0 54 54" fill="none" xmlns="http://www.w3.org/2000/svg">
  <path d="M2 54c0-14 8-19 22-19s22 5 22 19Z" fill="${main800}"/>
  <path d="M15 36.5 24 48l9-11.5c-3-1-6-1.5-9-1.5s-6 .5-9 1.5Z" fill="${main150}"/>
  <path d="m14.5 36.5 9.5 13 9.5-13" stroke="${main400}" stroke-width="2.5" stroke-linecap="round" stroke-linejoin="round"/>
  <path d="M19 27h10v9.5c0 3-2 5-5 5s-5-2-5-5Z" fill="${skin600}"/>
  <path d="M11 24C8 6 14 0 24 0s16 6 13 24c-1 5-2 8-4 9H15c-2-1-3-4-4-9Z" fill="${main500}"/>
  <path d="M13 18c0-9 4-13 11-13s11 4 11 13c0 10-5 15-11 15s-11-5-11-15Z" fill="${skin400}"/>
  <path d="M12 18c-1-10 3-15 12-15s13 5 12 15c-5-1-10-4-12-8-2 4-6 7-12 8Z" fill="${main500}"/>
  <g fill="#000"><circle cx="19.5" cy="20" r="1.5"/><circle cx="28.5" cy="20" r="1.5"/></g>
  <path d="M20.5 26c2 2 5 2 7 0" stroke="#000" stroke-width="1.7" stroke-linecap="round"/>
  <path d="M41 53c-8.5-6-12-9.5-12-15a6.5 6.5 0 0 1 12-3.5A6.5 6.5 0 0 1 53 38c0 5.5-3.5 9-12 15Z" fill="#FF4D75" stroke="#fff" stroke-width="2"/>
  <path d="M41 51.5c7.5-5.5 10.8-8.5 10.8-13.5 0-2-.8-3.5-2-4.5 0 8-4 13-11.8 16Z" fill="#C8316C"/>
</svg>`

/**
 * Only the disc takes the caller's colour; the arrow keeps the palette's white900, so a very light
 * colour would hide it. The value is placed in the fill attribute as given and must be a colour
 * SVG understands. The disc of radius 17 centred on 17 fills the 34-unit box exactly. The shaft
 * runs from 10.5 to 10.5 + 13 = 23.5, which is also where the head's two strokes meet, so a longer
 * shaft needs the head moved by the same amount.
 */
export const makeArrowCircleWithCustomColor = (color: string) =>
  `<svg width="34" height="34" viewBox="0 0 34 34" fill="none" xmlns="http://www.w3.org/2000/svg"><circle cx="17" cy="17" r="17" fill="${color}"/><path d="M10.5 17h13M18 11.5l5.5 5.5-5.5 5.5" stroke="${white900}" stroke-width="2.6" stroke-linecap="round" stroke-linejoin="round"/></svg>`

/** Two soft shapes behind the whole screen. */
export const makeVisitBgWithCustomColor = (color: string) =>
  `<svg width="375" height="804" viewBox="0 0 375 804" fill="none" xmlns="http://www.w3.org/2000/svg"><path d="M-60 96C-14 14 92-10 168 38c66 42 72 128 34 202-42 82-118 148-204 128-74-18-96-86-94-152 0-44 14-82 36-120Z" fill="${color}"/><path d="M214 486c60-54 152-60 206-8 48 46 44 124 22 192-26 78-92 140-172 122-76-16-120-84-118-162 2-62 22-108 62-144Z" fill="${color}"/></svg>`
