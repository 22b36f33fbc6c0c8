import {createFolder, doesFileExist} from '@/platform/files'
import {medicalFilesFolder} from '@/storage/medicalFiles'

/** @spare */
export const getMMKFilesCacheDir = () => medicalFilesFolder

export const ensureMMKFilesCacheDir = async () => createFolder(medicalFilesFolder)

/**
 * Where the copy of a record's file belongs. Its name leaves the token out, so that a renewed one
 * finds it again, and takes nothing from outside that could lead out of the folder.
 */
export const getExpectedCachePath = (address: string, extension: string) =>
  `${medicalFilesFolder}${getCopyName(address)}${toSafeExtension(extension)}`

/** The path of the copy, if it is there. */
export async function getValidCachedPath(address: string, extension: string) {
  const path = getExpectedCachePath(address, extension)
  const isThere = await doesFileExist(path).catch(() => false)
  return isThere ? path : undefined
}

function getCopyName(address: string) {
  const query = new URLSearchParams(address.split('?')[1])
  const ids = [query.get('fileId') ?? '', query.get('clinicId') ?? '']
  if (ids.every(id => /^[a-z\d-]+$/i.test(id))) return `file_${ids.join('_')}`

  const stableAddress = address.replace(/[?&]token=[^&]*/g, '').replace(/[?&]cacheKey=[^&]*/g, '')
  return `file_${Math.abs(hash(stableAddress))}`
}

/** A signed number of 32 bits. */
function hash(text: string) {
  let result = 0
  for (let index = 0; index < text.length; index++) {
    result = (Math.imul(31, result) + text.charCodeAt(index)) | 0
  }
  return result
}

function toSafeExtension(extension: string) {
  const letters = extension.replace(/[^a-z\d]/gi, '')
  return letters && `.${letters}`
}
