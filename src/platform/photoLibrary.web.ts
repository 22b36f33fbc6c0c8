import type {PhotoLibrary} from './photoLibrary.types'

/** A browser lets nobody look through the device's pictures. */
export const photoLibrary: PhotoLibrary = {
  requestAccess: async () => false,
  readPage: async () => ({items: []}),
}
