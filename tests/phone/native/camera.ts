/** The camera, and the system's pickers of photos and documents. */

import {playExpoModule} from './expoModules'
import {CACHE, putFile} from './files'
import {host, wait} from './host'
import {inAnotherApp} from './life'
import {playModule} from './modules'
import {findViews, fire, whenRendered} from './tree'
import {permission, refusal, world} from './world'

const PHOTO = {
  uri: `${CACHE}ImagePicker/photo.jpg`,
  fileName: 'photo.jpg',
  fileSize: 4,
  mimeType: 'image/jpeg',
  type: 'image',
  width: 900,
  height: 600,
  assetId: null,
}
const FILM = {
  ...PHOTO,
  uri: `${CACHE}ImagePicker/film.mp4`,
  fileName: 'film.mp4',
  mimeType: 'video/mp4',
  type: 'video',
  duration: 3000,
}
const DOCUMENT = {
  uri: `${CACHE}DocumentPicker/document.pdf`,
  name: 'Справка №1.pdf',
  mimeType: 'application/pdf',
  size: 5,
  lastModified: 1,
}
const BYTES = {
  jpg: [0xff, 0xd8, 0xff, 0xe0],
  mp4: [0, 0, 0, 24],
  pdf: [...'%PDF-'].map(letter => letter.charCodeAt(0)),
}

function pick<Asset extends {uri: string}>(asset: Asset) {
  if (world.picker === 'cancels') return {canceled: true, assets: null}
  const start = BYTES[asset.uri.split('.').at(-1) as keyof typeof BYTES]
  const bytes = new Uint8Array(Math.max(start.length, world.pickedSize))
  bytes.set(start)
  putFile(asset.uri, bytes)
  return {canceled: false, assets: [{...asset, size: bytes.length}]}
}

const pickMedia = ({mediaTypes}: {mediaTypes: string[]}) =>
  inAnotherApp(async () => pick(mediaTypes.includes('images') ? PHOTO : FILM))

playExpoModule('ExponentImagePicker', {
  launchImageLibraryAsync: pickMedia,
  async launchCameraAsync(options: {mediaTypes: string[]}) {
    if ((await permission('camera')()).granted) return pickMedia(options)
    throw refusal('ERR_MISSING_CAMERA_PERMISSION', 'Missing camera or camera roll permission.')
  },
  requestMediaLibraryPermissionsAsync: permission('media'),
  getMediaLibraryPermissionsAsync: permission('media'),
  requestCameraPermissionsAsync: permission('camera'),
  getCameraPermissionsAsync: permission('camera'),
  getPendingResultAsync: async () => null,
})
playExpoModule('ExpoDocumentPicker', {
  getDocumentAsync: ({copyToCacheDirectory}: {copyToCacheDirectory: boolean}) =>
    inAnotherApp(async () => {
      // Android copies on the thread that renders, and the document may first have to come from a cloud.
      if (copyToCacheDirectory) host.note('stood still', 'while the picker copied a document')
      return pick(copyToCacheDirectory ? DOCUMENT : {...DOCUMENT, uri: 'content://documents/1.pdf'})
    }),
})

let endFilm = () => {}
const camera = {
  async takePicture() {
    const uri = `${CACHE}Camera/taken.jpg`
    putFile(uri, BYTES.jpg)
    return {uri, width: 1200, height: 900}
  },
  record: () =>
    new Promise(resolve => {
      const uri = `${CACHE}Camera/taken.mp4`
      endFilm = () => {
        putFile(uri, BYTES.mp4)
        resolve({uri})
      }
    }),
  stopRecording: async () => endFilm(),
}
playExpoModule(
  'ExpoCamera',
  {
    requestCameraPermissionsAsync: permission('camera'),
    getCameraPermissionsAsync: permission('camera'),
    requestMicrophonePermissionsAsync: permission('microphone'),
    getMicrophonePermissionsAsync: permission('microphone'),
    isModernBarcodeScannerAvailable: true,
    toggleRecordingAsyncAvailable: false,
  },
  {'': camera},
)
whenRendered(/^ViewManagerAdapter_ExpoCamera$/, view => fire(view, 'topCameraReady'))

/** A code comes into the camera's sight. */
export const showCode = (data: string) =>
  fire(findViews(/^ViewManagerAdapter_ExpoCamera$/).at(-1), 'topBarcodeScanned', {
    data,
    raw: data,
    type: 'qr',
    cornerPoints: [
      {x: 100, y: 300},
      {x: 250, y: 300},
      {x: 250, y: 450},
      {x: 100, y: 450},
    ],
    bounds: {origin: {x: 100, y: 300}, size: {width: 150, height: 150}},
    extra: null,
  })

const LIBRARY = ['photo', 'photo', 'video'].map((mediaType, index) => ({
  id: String(index),
  filename: `${index}.jpg`,
  uri: `file:///storage/DCIM/${index}.jpg`,
  mediaType,
  width: 900,
  height: 600,
  creationTime: 1,
  modificationTime: 1,
  duration: 0,
  albumId: '1',
}))
for (const {uri} of LIBRARY) putFile(uri, BYTES.jpg)

const words = (...names: string[]) => Object.fromEntries(names.map(name => [name, name]))
playExpoModule('ExpoMediaLibrary', {
  MediaType: words('audio', 'photo', 'video', 'unknown'),
  SortBy: words('default', 'creationTime', 'modificationTime', 'mediaType', 'width', 'height'),
  CHANGE_LISTENER_NAME: 'mediaLibraryDidChange',
  requestPermissionsAsync: permission('media'),
  getPermissionsAsync: permission('media'),
  getAssetsAsync: async ({mediaType}: {mediaType: string[]}) => ({
    assets: LIBRARY.filter(asset => mediaType.includes(asset.mediaType)),
    hasNextPage: false,
    endCursor: '3',
    totalCount: LIBRARY.length,
  }),
})

type Limits = {value: number; minimumDate?: number}
for (const name of [
  'RNCDatePicker',
  'RNCTimePicker',
  'RNCMaterialDatePicker',
  'RNCMaterialTimePicker',
]) {
  playModule(name, {
    async open({value, minimumDate = Number.NEGATIVE_INFINITY}: Limits) {
      await wait(2000)
      return {
        action: world.date === null ? 'dismissedAction' : 'dateSetAction',
        timestamp: Math.max(minimumDate, world.date ?? value),
        utcOffset: 180,
      }
    },
    dismiss: async () => true,
  })
}
