import {
  ImageManipulator,
  type ImageManipulatorContext,
  type ImageRef,
  SaveFormat,
} from 'expo-image-manipulator'
import {
  CameraType,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
  type MediaType,
} from 'expo-image-picker'

export interface PickedAsset {
  uri: string
  fileName?: string | null
  /** The MIME type. */
  type?: string
  width?: number
  height?: number
}

export interface PickerOptions {
  /** Photos and videos unless told otherwise. */
  mediaType?: 'photo' | 'video' | 'mixed'
  cameraType?: 'front' | 'back'
}

const toMediaTypes = (mediaType: PickerOptions['mediaType'] = 'mixed'): MediaType[] =>
  mediaType === 'mixed' ? ['images', 'videos'] : [mediaType === 'photo' ? 'images' : 'videos']

/** Null when the user has picked nothing. */
const toPickedAssets = ({assets}: ImagePickerResult): PickedAsset[] | null =>
  assets?.map(({mimeType, ...asset}) => ({...asset, type: mimeType})) ?? null

export const pickFromCamera = async ({mediaType, cameraType}: PickerOptions) =>
  toPickedAssets(
    await launchCameraAsync({
      mediaTypes: toMediaTypes(mediaType),
      cameraType: cameraType === 'front' ? CameraType.front : CameraType.back,
    }),
  )

export const pickFromLibrary = async ({mediaType}: PickerOptions) =>
  toPickedAssets(await launchImageLibraryAsync({mediaTypes: toMediaTypes(mediaType)}))

const FORMATS = {JPEG: SaveFormat.JPEG, PNG: SaveFormat.PNG, WEBP: SaveFormat.WEBP}
export type PictureFormat = keyof typeof FORMATS

// The browser's types name the manipulator's class where its instance is meant.
const manipulator = ImageManipulator as unknown as {
  manipulate: (source: string | ImageRef) => ImageManipulatorContext
}

/** A copy that fits into the box, in its own proportions and never larger than it was. */
export async function shrinkPicture(
  address: string,
  box: {width: number; height: number},
  format: PictureFormat = 'JPEG',
  quality = 100,
) {
  const original = await manipulator.manipulate(address).renderAsync()
  const scale = Math.min(box.width / original.width, box.height / original.height, 1)
  const context = manipulator.manipulate(original)
  // Rounded down, for the height follows the width and mustn't leave the box.
  if (scale < 1) context.resize({width: Math.max(1, Math.floor(original.width * scale))})
  const picture = await context.renderAsync()
  const {uri, width, height} = await picture.saveAsync({
    format: FORMATS[format],
    compress: quality / 100,
  })
  // A browser gives its own files no name that tells what they are.
  const name = uri.slice(uri.lastIndexOf('/') + 1)
  return {uri, width, height, fileName: name.includes('.') ? name : `${name}.${FORMATS[format]}`}
}
