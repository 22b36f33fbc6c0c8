import {resizeImage} from '@/utils/files'
import {getMimeType} from '@/utils/mimeTypes'
import type {MessageType} from '../wire'

/** What a photo library or a document picker gives. */
export interface PickedChatFile {
  uri: string
  name?: string | null
  fileName?: string | null
  /** the MIME type */
  type?: string | null
  width?: number
  height?: number
}

const LONGEST_SIDE = 1200

/** Many addresses tell neither name nor type, so what the picker says comes first. */
export function describeFile({uri, name, fileName, type}: PickedChatFile) {
  const own = name || fileName || readName(uri)
  const mimeType = (type?.includes('/') && type) || getMimeType(own) || ''
  const kind = (['image', 'video'] as const).find(wanted => mimeType.startsWith(wanted))
  const messageType: MessageType & ('image' | 'video' | 'file') = kind ?? 'file'
  return {name: own, messageType}
}

function readName(address: string) {
  const name = address.slice(address.lastIndexOf('/') + 1)
  try {
    return decodeURIComponent(name)
  } catch {
    return name
  }
}

/** Makes photos small enough for a phone's connection. */
export async function prepareFileForUpload(file: PickedChatFile, messageType: MessageType) {
  if (messageType !== 'image') return file
  const {uri, width, height} = file
  return resizeImage({uri, width, height}, LONGEST_SIDE, LONGEST_SIDE)
}
