import {createFolder, deleteFile, writeFile} from '@/platform/files'
import {unsentFolder} from './folders'

const addressOf = (_internalId: string) => unsentFolder + _internalId

/**
 * Copies of pictures and documents whose messages may have to be sent again: what a picker has given
 * doesn't outlive the app's run in a browser, and on a phone not for long.
 */
export async function keepUnsentFile(_internalId: string, bytes: Uint8Array<ArrayBuffer>) {
  createFolder(unsentFolder)
  await writeFile(addressOf(_internalId), bytes)
  return addressOf(_internalId)
}

export const dropUnsentFile = (_internalId: string) =>
  deleteFile(addressOf(_internalId)).catch(() => {})
