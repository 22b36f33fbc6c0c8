export interface DownloadOptions {
  headers?: Record<string, string>
  /** Called now and then with the percentage that has arrived, when the server tells the size. */
  onProgress?: (percent: number) => void
  /** Ends the download, which then rejects. */
  signal?: AbortSignal
}

export interface Files {
  /** Address of the folder that the phone may empty when it needs space. Ends with "/". */
  cacheFolder: string
  /** Address of the folder that only the app empties. Ends with "/". */
  keptFolder: string
  /** With the folders above it. Nothing happens when it exists. */
  createFolder: (folder: string) => void
  /** With all that it holds. Nothing happens when there is none. */
  deleteFolder: (folder: string) => Promise<void>
  doesFileExist: (address: string) => Promise<boolean>
  /** Nothing happens when there is none. */
  deleteFile: (address: string) => Promise<void>
  /** Takes the place of what is there. */
  moveFile: (address: string, target: string) => Promise<void>
  /** Rejects for any answer outside 200-299, and then leaves no file. */
  downloadTo: (
    address: string,
    target: string,
    options?: DownloadOptions,
  ) => Promise<{mimeType?: string}>
  /** In bytes; 0 when that isn't known before the file is read, as with some that lie in a cloud. */
  getFileSize: (address: string) => Promise<number>
  readFile: (address: string) => Promise<Uint8Array<ArrayBuffer>>
  /** In place of what was there. Its folder must exist. */
  writeFile: (address: string, bytes: Uint8Array<ArrayBuffer>) => Promise<void>

  /** The first bytes, or all when there are fewer. */
  readStart: (address: string, length: number) => Promise<Uint8Array<ArrayBuffer>>
  /** Asks the user for a place and gives the name there; nothing when the user changes their mind. */
  saveCopy: (address: string, name: string, mimeType?: string) => Promise<string | undefined>
  /** What a picture, a video or a document view can show of a kept file; absent until it is read. */
  useFileSource: (address: string | undefined) => string | undefined
}
