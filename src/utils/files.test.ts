/*
 * Checks the file helpers: kinds and labels by name, prefixes, pictures that need no resizing, and
 * downloads. For downloads `fetch` and the database are replaced, and `mockKept` holds what the
 * app would have stored, so a test can see which names are left behind. That map is shared and
 * isn't emptied between tests.
 */
import {cacheFolder, readFile} from '@/platform/files'
import {addFilePrefix, downloadFile, getDocType, getFileType, resizeImage} from './files'

test.each([
  ['ANALYSIS.PDF', 'pdf'],
  ['https://clinic.example/photo.jpeg', 'image'],
  ['film.mp4', 'other'],
  ['', 'other'],
])('%s is a file of kind %s', (name, kind) => {
  expect(getFileType(name)).toBe(kind)
})

test.each([
  ['.txt', 'document'],
  ['.png', 'image'],
  ['.pdf', 'pdf'],
  ['.docx', 'document'],
  ['.abc', 'abc'],
])('%s is labelled %s', (extension, label) => {
  expect(getDocType(extension)).toBe(label)
})

test('only a bare path gets the prefix of a file', () => {
  expect(['/cache/a.pdf', 'file:///cache/a.pdf', 'content://a/1'].map(addFilePrefix)).toEqual([
    'file:///cache/a.pdf',
    'file:///cache/a.pdf',
    'content://a/1',
  ])
})

// The first fits into the box of 400 x 400. The second is far too large but is a video.
test.each([
  {uri: 'a.jpg', width: 300, height: 200},
  {uri: 'a.mp4', type: 'video/mp4', width: 4000, height: 3000},
])('$uri of $width x $height is sent as it is', async asset => {
  expect(await resizeImage(asset, 400, 400)).toEqual(asset)
})

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with "mock".
 */
const mockKept = new Map<string, Blob>()

// The test page has no database.
jest.mock('idb-keyval', () => ({
  createStore: () => undefined,
  get: async (key: string) => mockKept.get(key),
  set: async (key: string, file: Blob) => mockKept.set(key, file),
  del: async (key: string) => mockKept.delete(key),
}))

const toBlob = (bytes: Buffer): object => ({
  type: 'application/pdf',
  arrayBuffer: async () => bytes,
  slice: (start: number, end: number) => toBlob(bytes.subarray(start, end)),
})

const answerWith = (status: number, body: string) => {
  const answer = {ok: status < 300, status, blob: async () => toBlob(Buffer.from(body))}
  global.fetch = jest.fn(async () => answer) as never
}

const target = `${cacheFolder}file_42_7.pdf`

// "Not found" doesn't look like a web page, so the status has to stop it. The sign-in page comes
// with 200 and is known by its beginning: byte order mark and line break make four characters when
// read as bytes, within the eight allowed before the tag.
test.each([
  ['an error page', 404, 'Not found'],
  ['the page of a Wi-Fi that wants a sign-in', 200, '\ufeff\n<!DOCTYPE html><title>Hotel</title>'],
])('%s is not kept as the document of the patient', async (_, status, body) => {
  answerWith(status, body)
  expect(await downloadFile('/mmk/file', target)).toBeUndefined()
  expect([...mockKept.keys()]).toEqual([])
})

test('half a file never bears the name of the whole', async () => {
  answerWith(200, 'half')
  const ending = new AbortController()
  const download = downloadFile('/mmk/file', target, undefined, ending.signal)
  // Comes before the download is awaited, so `downloadFile` finds the signal aborted before it
  // would move the part to its final name.
  ending.abort()
  expect(await download).toBeUndefined()
  expect([...mockKept.keys()]).toEqual([])
})

test('a downloaded file can be read again', async () => {
  answerWith(200, 'analysis')
  expect(await downloadFile('/mmk/file', target)).toMatchObject({
    uri: target,
    status: 200,
    mimeType: 'application/pdf',
  })
  expect(String.fromCharCode(...(await readFile(target)))).toBe('analysis')
  // The part was moved, not copied. The file stays in the map, so a test added below would find
  // it.
  expect([...mockKept.keys()]).toEqual([target])
})
