/*
 * Composes a face as SVG from a seed and a gender. The seed picks colours and shapes from the
 * lists, with a different number from 40 to 47 for each choice. The template then stacks the
 * chosen parts from back to front.
 */
import {chance, pick} from '../data/chance'

const BACKGROUNDS = ['#DDEBF7', '#E3F1EC', '#F3E8DC', '#E9E4F5', '#F7E3E3', '#E4EEF0']
const SKINS = ['#F6D7C3', '#F0C8AE', '#E8B894', '#D9A27C']
const HAIR = ['#3B2A20', '#5B3A26', '#8A5A34', '#C08A4A', '#2B2B33', '#A9A6A3']
const SCRUBS = ['#4C8DAE', '#3E9C8F', '#7A86C8', '#B36A7E', '#5F7D95']

/**
 * Painted over the top of the face, while CROWN goes behind it.
 */
const SHORT_HAIR = [
  'M65 92C58 54 80 43 101 43c25 0 40 15 34 49-4-15-9-22-19-26-16 5-34 3-43-1-5 7-7 15-8 27Z',
  'M66 88C62 54 82 42 104 43c24 2 37 18 31 46-5-12-11-18-21-22-13-3-32-2-40 6-5 5-7 9-8 15Z',
]
/** Short hair behind the temples. */
const CROWN = 'M66 92a34 44 0 0 1 68 0Z'
/**
 * Painted before the face, which covers its middle; a fringe is laid on top later. The two lists
 * belong together, but their shapes are picked separately.
 */
const LONG_HAIR = [
  'M59 100C54 52 78 38 100 38s46 14 41 62c3 26 2 42-7 50H66c-9-8-10-24-7-50Z',
  'M62 96C57 54 78 40 100 40s43 14 38 56c2 18-1 30-9 34H71c-8-4-11-16-9-34Z',
]
const FRINGES = [
  'M66 94C64 60 82 50 100 50c20 0 36 12 34 44-6-22-18-30-34-34-12 10-28 14-34 34Z',
  'M66 96C60 62 80 49 103 50c20 1 33 15 31 44-10-8-14-20-18-28-14 8-40 8-50 30Z',
]

/** A doctor's or patient's picture. The seed decides who it looks like. */
export function portrait(seed: number, gender: 'M' | 'F', isDoctor = true) {
  const skin = pick(SKINS, seed, 40)
  // Also colours the beard and the brows, so that they match.
  const hair = pick(HAIR, seed, 41)
  const scrubs = pick(SCRUBS, seed, 42)
  const isWoman = gender === 'F'
  const hasGlasses = chance(seed, 43) < 0.3
  const hasBeard = !isWoman && chance(seed, 44) < 0.35
  // A doctor wears a white coat with the scrubs colour showing at the neck. A patient's clothes
  // take the scrubs colour, and skin shows there.
  const coat = isDoctor ? '#FFFFFF' : scrubs

  // The order matters: back hair, clothes, neck, face, beard, front hair, eyes, and glasses last.
  // Long hair painted after the face would hide it.
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 200 200" width="400" height="400">
  <rect width="200" height="200" fill="${pick(BACKGROUNDS, seed, 45)}"/>
  <path d="${isWoman ? pick(LONG_HAIR, seed, 46) : CROWN}" fill="${hair}"/>
  <path d="M24 200c2-38 30-50 76-50s74 12 76 50Z" fill="${coat}"/>
  <path d="M78 151l22 34 22-34Z" fill="${isDoctor ? scrubs : skin}"/>
  <path d="M85 118h30v32c0 10-7 17-15 17s-15-7-15-17Z" fill="${skin}"/>
  <path d="M85 128c8 10 22 10 30 0v8c-8 10-22 10-30 0Z" opacity=".12"/>
  ${isDoctor ? '<path d="M78 151l-9 8 24 41M122 151l9 8-24 41" fill="none" stroke="#C9D6DF" stroke-width="2.5"/>' : ''}
  <ellipse cx="100" cy="94" rx="33" ry="39" fill="${skin}"/>
  <circle cx="67" cy="98" r="6" fill="${skin}"/><circle cx="133" cy="98" r="6" fill="${skin}"/>
  ${hasBeard ? `<path d="M68 100c0 24 16 36 32 36s32-12 32-36c-4 10-12 13-18 13H86c-6 0-14-3-18-13Z" fill="${hair}"/>` : ''}
  <path d="${pick(isWoman ? FRINGES : SHORT_HAIR, seed, 47)}" fill="${hair}"/>
  <g fill="#33261E"><circle cx="87" cy="96" r="3.2"/><circle cx="113" cy="96" r="3.2"/></g>
  <path d="M80 87q7-4 13-1M107 86q7-3 13 1" fill="none" stroke="${hair}" stroke-width="2.5" stroke-linecap="round"/>
  <path d="M90 116q10 8 20 0" fill="none" stroke="#B4574E" stroke-width="3" stroke-linecap="round"/>
  ${hasGlasses ? '<g fill="none" stroke="#41505E" stroke-width="2.2"><circle cx="87" cy="96" r="10"/><circle cx="113" cy="96" r="10"/><path d="M97 95q3-2 6 0M77 94l-9-2M123 94l9-2"/></g>' : ''}
</svg>`
}
