/** The phone's files. What isn't there can't be read, and a folder must be made before a file. */

import {playExpoModule, SharedObject} from './expoModules'
import {host, setTimer} from './host'
import {request} from './network'
import {needSpace, refusal, world} from './world'

const DOCUMENTS = 'file:///data/files/'
export const CACHE = 'file:///data/cache/'

const files = new Map(host.kept?.files.map(([uri, bytes]) => [uri, Uint8Array.from(bytes)]))
const folders = new Set([DOCUMENTS, CACHE, ...(host.kept?.folders ?? [])])

const TYPES: Record<string, string> = {
  gif: 'image/gif',
  jpeg: 'image/jpeg',
  jpg: 'image/jpeg',
  mp4: 'video/mp4',
  pdf: 'application/pdf',
  png: 'image/png',
  txt: 'text/plain',
  webp: 'image/webp',
}

const withSlash = (uri: string) => uri.replace(/\/*$/, '/')
const folderOf = (uri: string) => uri.replace(/[^/]+\/?$/, '')

export const hasFile = (uri: string) => files.has(uri)

/** A file that the system or another app has made, such as a photo. */
export function putFile(uri: string, bytes: ArrayLike<number>) {
  folders.add(folderOf(uri))
  files.set(uri, Uint8Array.from(bytes))
}

function needFolder(uri: string) {
  const isOfAnotherApp = uri.startsWith('content:')
  if (isOfAnotherApp || folders.has(folderOf(uri))) return
  throw refusal('ERR_UNABLE_TO_WRITE', `open failed: ENOENT (No such file or directory) ${uri}`)
}

type Options = {overwrite?: boolean; intermediates?: boolean; idempotent?: boolean}

class FileSystemFile extends SharedObject {
  uri: string
  constructor(uri: string) {
    super()
    this.uri = uri
  }
  validatePath() {
    if (folders.has(withSlash(this.uri))) {
      throw refusal('ERR_INVALID_TYPE', 'A folder with the same name already exists')
    }
  }
  get exists() {
    return files.has(this.uri)
  }
  get size() {
    return files.get(this.uri)?.length ?? null
  }
  get type() {
    return TYPES[this.uri.split('.').at(-1)?.toLowerCase() ?? ''] ?? null
  }
  get contentUri() {
    return this.uri.replace('file:///', 'content://clinic/')
  }
  bytesSync() {
    const bytes = files.get(this.uri)
    if (!bytes) throw refusal('ERR_UNABLE_TO_READ', `File doesn’t exist: ${this.uri}`)
    return bytes
  }
  async bytes() {
    return this.bytesSync()
  }
  textSync() {
    return host.decode(this.bytesSync())
  }
  async text() {
    return this.textSync()
  }
  write(content: string | Uint8Array) {
    needSpace()
    needFolder(this.uri)
    const bytes = typeof content === 'string' ? host.encode(content) : content
    files.set(this.uri, Uint8Array.from(bytes))
  }
  create({overwrite, intermediates}: Options = {}) {
    if (this.exists && !overwrite) throw refusal('ERR_FILE_EXISTS', 'File already exists')
    if (intermediates) new FileSystemDirectory(folderOf(this.uri)).create({idempotent: true})
    this.write('')
  }
  delete() {
    this.bytesSync()
    files.delete(this.uri)
  }
  async copy(target: FileSystemFile | FileSystemDirectory, {overwrite}: Options = {}) {
    const uri =
      target instanceof FileSystemDirectory ? target.uri + this.uri.split('/').at(-1) : target.uri
    if (files.has(uri) && !overwrite) {
      throw refusal('ERR_DESTINATION_EXISTS', 'Destination already exists')
    }
    needFolder(uri)
    files.set(uri, this.bytesSync())
    return uri
  }
  async move(target: FileSystemFile | FileSystemDirectory, options?: Options) {
    const uri = await this.copy(target, options)
    files.delete(this.uri)
    this.uri = uri
  }
  open() {
    const bytes = this.bytesSync()
    let offset = 0
    return {
      size: bytes.length,
      readBytes(length: number) {
        offset += length
        return bytes.slice(offset - length, offset)
      },
      close() {},
    }
  }
}

class FileSystemDirectory extends SharedObject {
  readonly uri: string
  constructor(uri: string) {
    super()
    this.uri = withSlash(uri)
  }
  validatePath() {
    if (files.has(this.uri.slice(0, -1))) {
      throw refusal('ERR_INVALID_TYPE', 'A file with the same name already exists')
    }
  }
  get exists() {
    return folders.has(this.uri)
  }
  create({intermediates, idempotent}: Options = {}) {
    if (this.exists && idempotent) return
    if (this.exists) throw refusal('ERR_FOLDER_EXISTS', 'Directory already exists')
    const parent = new FileSystemDirectory(folderOf(this.uri))
    if (!parent.exists && !intermediates) throw refusal('ERR_NO_FOLDER', 'No parent folder')
    if (!parent.exists) parent.create({intermediates})
    needSpace()
    folders.add(this.uri)
  }
  delete() {
    if (!this.exists) throw refusal('ERR_NO_FOLDER', `Directory doesn’t exist: ${this.uri}`)
    for (const uri of files.keys()) if (uri.startsWith(this.uri)) files.delete(uri)
    for (const uri of folders) if (uri.startsWith(this.uri)) folders.delete(uri)
  }
  listAsRecords() {
    const isHere = (uri: string) => uri !== this.uri && folderOf(uri) === this.uri
    return [
      ...[...files.keys()].filter(isHere).map(uri => ({uri, isDirectory: false})),
      ...[...folders].filter(isHere).map(uri => ({uri, isDirectory: true})),
    ]
  }
}

/** A task waits no longer for the server's answer. `downloadFileAsync` gives up after ten seconds. */
const LONGEST_SILENCE = 60_000

class FileSystemDownloadTask extends SharedObject {
  cancel = () => {}
  async start(url: string, file: FileSystemFile, {headers}: {headers?: Record<string, string>}) {
    const fail = (why: string) => refusal('ERR_UNABLE_TO_DOWNLOAD', `Unable to download: ${why}`)
    const givingUp = new Promise<never>((_, reject) => {
      this.cancel = () => reject(new Error('Download was cancelled'))
      setTimer(() => reject(new Error('timeout')), LONGEST_SILENCE)
    })
    const {status, bytes} = await Promise.race([request(url, {headers}), givingUp]).catch(error => {
      throw fail(error.message)
    })
    if (status < 200 || status > 299) throw fail(`HTTP ${status}`)
    file.write(bytes)
    this.emit('progress', {bytesWritten: bytes.length, totalBytes: bytes.length})
    return file.uri
  }
}

playExpoModule('FileSystem', {
  FileSystemFile,
  FileSystemDirectory,
  FileSystemDownloadTask,
  documentDirectory: DOCUMENTS,
  cacheDirectory: CACHE,
  bundleDirectory: 'asset://',
  totalDiskSpace: 1e10,
  get availableDiskSpace() {
    return world.isFull ? 0 : 5e9
  },
})

export const keptFiles = () => ({
  files: [...files].map(([uri, bytes]): [string, number[]] => [uri, [...bytes]]),
  folders: [...folders],
})
