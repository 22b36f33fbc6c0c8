/*
 * Stores each file as a blob in IndexedDB, with its address as the key. Reading goes through
 * `getBlob`, which looks in the store first and otherwise fetches the address, so a file just
 * picked works like a kept one. Downloads are stored under their target only once they are
 * complete. To show a kept file, its blob gets a temporary object URL, which must be revoked after
 * use.
 */
import {createStore, del, delMany, get, keys, set} from 'idb-keyval'
import {useEffect, useState} from 'react'
import type {Files} from './files.types'
import {toPercent} from './toPercent'

/** A browser has no folders: files are kept in its database under their whole address. */
const keptFiles = createStore('files', 'files')

export const cacheFolder: Files['cacheFolder'] = 'file:///cache/'

export const keptFolder: Files['keptFolder'] = 'file:///kept/'

export const createFolder: Files['createFolder'] = () => {}

export const deleteFolder: Files['deleteFolder'] = async folder => {
  const addresses = await keys<string>(keptFiles)
  await delMany(
    addresses.filter(address => address.startsWith(folder)),
    keptFiles,
  )
}

export const doesFileExist: Files['doesFileExist'] = async address =>
  (await get(address, keptFiles)) !== undefined

export const deleteFile: Files['deleteFile'] = address => del(address, keptFiles)

export const moveFile: Files['moveFile'] = async (address, target) => {
  // Written before the old entry goes, so a failed write leaves the source in place.
  await set(target, await getBlob(address), keptFiles)
  await del(address, keptFiles)
}

export const downloadTo: Files['downloadTo'] = async (address, target, options = {}) => {
  const {onProgress, ...request} = options
  const response = await fetch(address, request)
  // `fetch` also resolves for answers such as 404, whose page would otherwise be stored as the
  // file.
  if (!response.ok) throw new Error(`The server answered ${response.status}`)
  const file = await (onProgress ? tellProgress(response, onProgress) : response).blob()
  await set(target, file, keptFiles)
  return {mimeType: file.type || undefined}
}

function tellProgress({body, headers}: Response, onProgress: (percent: number) => void) {
  // A missing header gives 0, and then no progress is told.
  const size = Number(headers.get('content-length'))
  let arrived = 0
  const counter = new TransformStream<Uint8Array<ArrayBuffer>, Uint8Array<ArrayBuffer>>({
    transform(piece, next) {
      arrived += piece.length
      if (size > 0) onProgress(toPercent(arrived, size))
      next.enqueue(piece)
    },
  })
  // The headers go along because `blob()` takes its type from them, and `downloadTo` returns that
  // type.
  return new Response(body?.pipeThrough(counter), {headers})
}

/** A kept file, or one that the user has just picked. */
const getBlob = async (address: string): Promise<Blob> =>
  (await get<Blob>(address, keptFiles)) ?? (await fetch(address)).blob()

export const getFileSize: Files['getFileSize'] = async address => (await getBlob(address)).size

export const readFile: Files['readFile'] = async address =>
  new Uint8Array(await (await getBlob(address)).arrayBuffer())

export const writeFile: Files['writeFile'] = (address, bytes) =>
  set(address, new Blob([bytes]), keptFiles)

/**
 * `slice` stops at the end of a shorter file.
 */
export const readStart: Files['readStart'] = async (address, length) =>
  new Uint8Array(await (await getBlob(address)).slice(0, length).arrayBuffer())

export const saveCopy: Files['saveCopy'] = async (address, name) => {
  const source = URL.createObjectURL(await getBlob(address))
  Object.assign(document.createElement('a'), {href: source, download: name}).click()
  // The browser reads the file only after the press.
  setTimeout(() => URL.revokeObjectURL(source), 60_000)
  return name
}

export const useFileSource: Files['useFileSource'] = address => {
  const [source, setSource] = useState<string>()
  const isKept = address?.startsWith('file://')

  useEffect(() => {
    if (!address || !isKept) return
    // Cleared when the address changes or the component goes. A blob that arrives later then gets
    // no URL, which nobody would revoke.
    let isWanted = true
    let created: string | undefined
    getBlob(address).then(
      file => {
        if (!isWanted) return
        created = URL.createObjectURL(file)
        setSource(created)
      },
      () => {},
    )
    return () => {
      isWanted = false
      // Drops the old picture at once, so that its revoked URL isn't shown while the next file is
      // read.
      setSource(undefined)
      if (created) URL.revokeObjectURL(created)
    }
  }, [address, isKept])

  // Other addresses, such as "https:" or "blob:", can be shown as they are.
  return isKept ? source : address
}
