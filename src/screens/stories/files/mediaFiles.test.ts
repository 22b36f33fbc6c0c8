/*
 * Checks that the cache remembers finished downloads only, with the downloader mocked.
 */
import {storyToMediaCacheAdapter} from '@/store'
import {downloadFile} from '@/utils/files'
import {flushMediaCache, prepareMediaCache} from './mediaFiles'

jest.mock('@/utils/files', () => ({downloadFile: jest.fn()}))
jest.mock('@/platform/files', () => jest.requireActual('../../../../tests/unit/memoryDevice').files)
const download = jest.mocked(downloadFile)

const [page] = storyToMediaCacheAdapter({storyId: 1, media: [{contentType: 'image/png'}]})
const prepare = () => (page ? prepareMediaCache(page) : undefined)
const done = {uri: '', status: 200, headers: {}}

// The list of finished files is module state shared by the tests, so it is emptied before each
// one.
beforeEach(async () => {
  download.mockReset()
  await flushMediaCache()
})

test('a page is downloaded once, and again after a failure', async () => {
  // The first download yields nothing, so prepare throws and lists no file. The second succeeds,
  // and the third call finds the path in the list: two downloads.
  download.mockResolvedValueOnce(undefined).mockResolvedValue(done)
  await expect(prepare()).rejects.toThrow()
  await prepare()
  await prepare()
  expect(download).toHaveBeenCalledTimes(2)
})

test('a page that arrives after all files went is not taken for present', async () => {
  // The deletion happens inside the running download, so even its good result is dropped.
  download.mockImplementationOnce(async () => {
    await flushMediaCache()
    return done
  })
  expect(await prepare()).toBeUndefined()
  download.mockResolvedValue(done)
  await prepare()
  expect(download).toHaveBeenCalledTimes(2)
})
