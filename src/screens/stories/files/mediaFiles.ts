import {makeApiImageUri} from '@/api'
import {translate} from '@/i18n'
import {cacheFolder, createFolder, deleteFile, deleteFolder} from '@/platform/files'
import {persistedUniqueListFactory} from '@/storage/persistedUniqueList'
import {storage} from '@/storage/storage'
import type {MediaCacheEntity} from '@/store'
import {downloadFile} from '@/utils/files'

const FOLDER = `${cacheFolder}stories`
const downloaded = persistedUniqueListFactory(storage, 'stories_cache_files_path_list')

/** Counts how often all files were deleted: a download that began before must not be listed. */
let wipes = 0

/**
 * The address of the picture or video on the device. It is downloaded once. Nothing when all files were
 * deleted meanwhile: then call it again.
 */
export async function prepareMediaCache({storyId, id, index, fileExtension}: MediaCacheEntity) {
  const failure = new Error(translate('StoriesWidget.mediaCacheError'))
  if (!fileExtension) throw failure
  const file = `${FOLDER}/story_${storyId}_${id}.${fileExtension}`
  if (downloaded.list().includes(file)) return file

  const wipesBefore = wipes
  const address = makeApiImageUri(`/story/media?storyId=${storyId}&mediaIndex=${index}`)
  if (!address) throw failure
  createFolder(FOLDER)
  const isDownloaded = await downloadFile(address, file)
  if (wipes !== wipesBefore) {
    await deleteFile(file).catch(() => {})
    return undefined
  }
  if (!isDownloaded) throw failure
  downloaded.add(file)
  return file
}

export async function deleteMediaCacheFile({path}: MediaCacheEntity) {
  if (!path) return
  downloaded.remove(path)
  await deleteFile(path).catch(() => {})
}

export async function flushMediaCache() {
  wipes++
  downloaded.dispose()
  await deleteFolder(FOLDER).catch(() => {})
}
