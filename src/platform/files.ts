/*
 * Works on the phone's files by address, through `expo-file-system`. Each call makes its own file
 * or folder object, so the calls share no state. Downloads use `deleteFile` to clean up after a
 * failure, and copies for the user go through the system's save dialog.
 */
import {errorCodes, isErrorWithCode, saveDocuments} from '@react-native-documents/picker'
import {Directory, File, FileMode, Paths} from 'expo-file-system'
import type {Files} from './files.types'
import {toPercent} from './toPercent'

/**
 * Ends in exactly one slash whatever the system gives: "/cache" and "/cache//" both become
 * "/cache/", so a file name can be added directly.
 */
export const cacheFolder: Files['cacheFolder'] = Paths.cache.uri.replace(/\/*$/, '/')

export const keptFolder: Files['keptFolder'] = Paths.document.uri.replace(/\/*$/, '/')

export const createFolder: Files['createFolder'] = folder =>
  new Directory(folder).create({intermediates: true, idempotent: true})

export const deleteFolder: Files['deleteFolder'] = async folder => {
  // Looked up first, so that a missing folder is passed over.
  const directory = new Directory(folder)
  if (directory.exists) directory.delete()
}

export const doesFileExist: Files['doesFileExist'] = async address => new File(address).exists

export const deleteFile: Files['deleteFile'] = async address => {
  const file = new File(address)
  if (file.exists) file.delete()
}

export const moveFile: Files['moveFile'] = (address, target) =>
  new File(address).move(new File(target), {overwrite: true})

export const downloadTo: Files['downloadTo'] = async (address, target, options = {}) => {
  const {onProgress, ...request} = options
  try {
    // A mere download gives up after 10 seconds, and a clinic may take longer to make a document.
    const file = await File.createDownloadTask(address, new File(target), {
      ...request,
      onProgress: ({bytesWritten, totalBytes}) => {
        // Without a known total there is no percentage to tell, so the listener isn't called.
        if (totalBytes > 0) onProgress?.(toPercent(bytesWritten, totalBytes))
      },
    }).downloadAsync()
    return {mimeType: file?.type || undefined}
  } catch (error) {
    // A broken connection leaves what had arrived by then.
    await deleteFile(target)
    // Passed on after the cleaning, so the caller still learns why it failed.
    throw error
  }
}

export const getFileSize: Files['getFileSize'] = async address => new File(address).size ?? 0

export const readFile: Files['readFile'] = address => new File(address).bytes()

export const writeFile: Files['writeFile'] = async (address, bytes) =>
  new File(address).write(bytes)

export const readStart: Files['readStart'] = async (address, length) => {
  const file = new File(address).open(FileMode.ReadOnly)
  try {
    // Never asks for more than the file holds: for 100 bytes of a 40-byte file it reads 40.
    return file.readBytes(Math.min(length, file.size ?? length))
  } finally {
    // Closes the file even when reading throws.
    file.close()
  }
}

export const saveCopy: Files['saveCopy'] = async (address, fileName, mimeType = '*/*') => {
  try {
    // A copy that fails is told in `error` of its own entry, so it is thrown here to reach the
    // caller like any other failure.
    const [{name, error}] = await saveDocuments({sourceUris: [address], fileName, mimeType})
    if (error) throw new Error(error)
    return name ?? fileName
  } catch (error) {
    if (isErrorWithCode(error) && error.code === errorCodes.OPERATION_CANCELED) return undefined
    throw error
  }
}

export const useFileSource: Files['useFileSource'] = address => address
