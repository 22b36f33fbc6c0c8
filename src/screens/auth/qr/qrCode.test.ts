/*
 * Checks how a key is cut out of a code's text and when a code counts as lying in the target.
 */
import {extractKeyFromQrCode, getTargetArea, isInsideTarget} from './qrCode'

// The prefix must open the text, and what follows is kept as it is, even when empty.
test.each([
  ['vistule://qrCodeLogin/a/b?c', 'a/b?c'],
  ['vistule://qrCodeLogin/', ''],
  ['https://clinic.example/vistule://qrCodeLogin/a', null],
  [undefined, null],
])('the key in %s is %s', (text, key) => {
  expect(extractKeyFromQrCode(text)).toBe(key)
})

// A square of 320 with 40 beside it, and 140 above and below.
const area = getTargetArea({width: 400, height: 600})

// Missing bounds pass. The last three fail for one reason each: 40 is above the 140 margin, 30 is
// left of 40, and 321 is wider than 320.
test.each([
  {bounds: undefined, isInside: true},
  {bounds: {x: 40, y: 140, width: 320, height: 320}, isInside: true},
  {bounds: {x: 140, y: 40, width: 100, height: 100}, isInside: false},
  {bounds: {x: 30, y: 200, width: 100, height: 100}, isInside: false},
  {bounds: {x: 40, y: 140, width: 321, height: 300}, isInside: false},
])('a code at $bounds is in the target: $isInside', ({bounds, isInside}) => {
  expect(isInsideTarget(bounds, area)).toBe(isInside)
})
