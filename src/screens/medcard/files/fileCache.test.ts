/*
 * Checks how copies of files are named: by ids or else by a hash, the same for a renewed token,
 * and inside the folder whatever the address or extension holds.
 */
import {getExpectedCachePath, getMMKFilesCacheDir} from './fileCache'

const nameOf = (address: string, extension = '.pdf') =>
  getExpectedCachePath(address, extension).slice(getMMKFilesCacheDir().length)

// The hash takes 31 times the result plus the next character code: for `abc` 97, then 97 * 31 + 98
// = 3105, then 3105 * 31 + 99 = 96354. The last case reaches -2147483648, whose absolute value no
// longer fits 32 signed bits but is an exact number here.
test.each([
  [
    'by its ids, whatever the token',
    'https://a/mmk/file?fileId=42&clinicId=7&token=x',
    'file_42_7.pdf',
  ],
  ['by a hash without ids', 'abc', 'file_96354.pdf'],
  ['by the same hash with another token', 'abc?token=x&cacheKey=1', 'file_96354.pdf'],
  [
    'by a hash that has wrapped to the smallest number',
    'polygenelubricants',
    'file_2147483648.pdf',
  ],
])('a copy is named %s', (_, address, name) => {
  expect(nameOf(address)).toBe(name)
})

// The first id decodes to `../../session` and isn't accepted as an id, so the name falls back to
// the hash. The second ending keeps just its letters and becomes `.sessionpdf`.
test.each([
  ['https://a/mmk/file?fileId=..%2F..%2Fsession&clinicId=7', '.pdf'],
  ['https://a/mmk/file?fileId=42&clinicId=7', '/../../session.pdf'],
])('%s with the ending %s stays in the folder', (address, extension) => {
  expect(nameOf(address, extension)).toMatch(/^file_[\d_]+\.\w+$/)
})
