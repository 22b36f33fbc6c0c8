import {cacheFolder, doesFileExist, readFile} from '@/platform/files'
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

test.each([
  {uri: 'a.jpg', width: 300, height: 200},
  {uri: 'a.mp4', type: 'video/mp4', width: 4000, height: 3000},
])('$uri of $width x $height is sent as it is', async asset => {
  expect(await resizeImage(asset, 400, 400)).toEqual(asset)
})

const mockKept = new Map<string, Blob>()

// The test page has no database.
jest.mock('idb-keyval', () => ({
  createStore: () => undefined,
  get: async (key: string) => mockKept.get(key),
  set: async (key: string, file: Blob) => mockKept.set(key, file),
}))

const answerWith = (status: number, body: string) => {
  const blob = {type: 'application/pdf', arrayBuffer: async () => Buffer.from(body)}
  global.fetch = jest.fn(async () => ({ok: status < 300, status, blob: async () => blob})) as never
}

const target = `${cacheFolder}file_42_7.pdf`

test('an error page is not kept as the document of the patient', async () => {
  answerWith(404, 'Not found')
  const onProgress = jest.fn()
  expect(await downloadFile('/mmk/file', target, onProgress)).toBeUndefined()
  expect(onProgress.mock.calls).toEqual([[0], [100]])
  expect(await doesFileExist(target)).toBe(false)
})

test('a downloaded file can be read again', async () => {
  answerWith(200, 'analysis')
  expect(await downloadFile('/mmk/file', target)).toMatchObject({
    uri: target,
    status: 200,
    mimeType: 'application/pdf',
  })
  expect(String.fromCharCode(...(await readFile(target)))).toBe('analysis')
})
