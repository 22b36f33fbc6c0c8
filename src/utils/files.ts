import BUILD_FLAGS from '@/config/constants'
import {deleteFile, downloadTo, moveFile, readStart} from '@/platform/files'
import {type PickedAsset, type PictureFormat, shrinkPicture} from '@/platform/media'
import {getMimeType} from './mimeTypes'

export const FILE_TYPES = {PDF: 'pdf', IMAGE: 'image', VIDEO: 'video', OTHER: 'other'} as const
export type FileType = (typeof FILE_TYPES)[keyof typeof FILE_TYPES]

const NAME_ENDINGS: [FileType, RegExp][] = [
  [FILE_TYPES.PDF, /\.pdf$/i],
  [FILE_TYPES.IMAGE, /\.(jpg|jpeg|png|gif)$/i],
  [FILE_TYPES.VIDEO, /\.(mov|mpeg)$/i],
]

/** @spare */
export const getFileType = (name?: string): FileType =>
  NAME_ENDINGS.find(([, ending]) => ending.test(name ?? ''))?.[0] ?? FILE_TYPES.OTHER

const lastPiece = (text: string, separator: string) => text.split(separator).at(-1) ?? ''

/** A label such as "pdf", "image" or "document" for an extension such as ".pdf". */
export function getDocType(extension: string): string {
  const [kind, subtype = ''] = getMimeType(`file${extension}`)?.split('/') ?? []
  if (kind === 'image') return 'image'
  if (kind === 'text' && subtype === 'plain') return 'document'
  return lastPiece(subtype || extension, '.')
}

const FILE_PREFIX = 'file://'

/** An address that names its scheme, such as "content://", is complete as it is. */
export const addFilePrefix = (path: string): string =>
  path.includes('://') || path.startsWith('data:') ? path : FILE_PREFIX + path

export const removeFilePrefix = (path: string): string =>
  path.startsWith(FILE_PREFIX) ? path.slice(FILE_PREFIX.length) : path

/** The form in which the platform wants the address of a file that is sent. */
export const formatFilePrefix = (path: string): string =>
  BUILD_FLAGS.IS_IOS ? removeFilePrefix(path) : addFilePrefix(path)

/** @spare */
export const isFileUriHasProtocol = (address: string): boolean =>
  BUILD_FLAGS.IS_IOS && address.includes('://')

/** Other phones convert such pictures by themselves. */
export const isFileHeicFormat = (name: string): boolean =>
  BUILD_FLAGS.IS_IOS && lastPiece(name, '.').toLowerCase() === 'heic'

/** @spare The photo library of an iPhone names its pictures by "ph://", which can't be read as a file. */
export function convertLocalIdentifierToAssetLibrary(address: string, extension: string): string {
  if (!BUILD_FLAGS.IS_IOS || !address.startsWith('ph://')) return address
  return `assets-library://asset/asset.${extension}?id=${lastPiece(address, '//')}&ext=${extension}`
}

const ANY_SIZE = {width: Number.POSITIVE_INFINITY, height: Number.POSITIVE_INFINITY}

export const convertHeicToJpeg = async (path: string): Promise<string> =>
  (await shrinkPicture(addFilePrefix(path), ANY_SIZE)).uri

/** The picture as it was when it can't be converted. */
export async function tryConvertHeicToJpeg(asset: PickedAsset): Promise<PickedAsset> {
  if (!isFileHeicFormat(asset.fileName ?? '')) return asset
  try {
    return {
      ...asset,
      uri: await convertHeicToJpeg(asset.uri),
      fileName: asset.fileName?.replace(/heic$/i, 'jpg'),
      type: getMimeType('.jpg'),
    }
  } catch {
    return asset
  }
}

/** A copy that fits into the box; the picture as it was when it fits already or can't be read. */
export async function resizeImage(
  asset: PickedAsset,
  maxWidth: number,
  maxHeight: number,
  format?: PictureFormat,
  quality?: number,
): Promise<PickedAsset> {
  const {uri, type, width, height} = asset
  const isFitting = !!width && !!height && width <= maxWidth && height <= maxHeight
  if (!uri || isFitting || (type && !/^image/i.test(type))) return {...asset}
  try {
    const box = {width: maxWidth, height: maxHeight}
    const picture = await shrinkPicture(addFilePrefix(uri), box, format, quality)
    return {...asset, ...picture}
  } catch {
    return {...asset}
  }
}

export interface DownloadResult {
  uri: string
  status: number
  headers: Record<string, string>
  mimeType?: string
}

/** A Wi-Fi that wants a sign-in answers with a page of its own, whatever was asked for. */
async function isWebPage(address: string) {
  const start = String.fromCharCode(...(await readStart(address, 512)))
  return /^[^<]{0,8}<(!doctype html|html|head|script)/i.test(start.trim())
}

let downloadCount = 0

/** Nothing when the file could not be had; then no part of it stays behind. */
export async function downloadFile(
  address: string,
  targetPath: string,
  onProgress?: (percent: number) => void,
  signal?: AbortSignal,
): Promise<DownloadResult | undefined> {
  const uri = addFilePrefix(targetPath)
  // An app that is closed half-way leaves half a file, which mustn't bear the whole one's name.
  const part = `${uri}.${++downloadCount}.part`
  const expectedType = getMimeType(targetPath)
  onProgress?.(0)
  try {
    const {mimeType} = await downloadTo(address, part, {onProgress, signal})
    const isWanted = expectedType === 'text/html' || !(await isWebPage(part))
    if (!isWanted || signal?.aborted) throw new Error('No such file')
    await moveFile(part, uri)
    return {uri, status: 200, headers: {}, mimeType: expectedType ?? mimeType}
  } catch {
    await deleteFile(part).catch(() => {})
    return undefined
  } finally {
    onProgress?.(100)
  }
}
