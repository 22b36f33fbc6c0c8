import type {MapKit} from './mapKit.types'

/** A browser's map needs no key and has no language: it takes any, and loads with the first map. */
export const mapKit: MapKit = {
  setLocale: () => {},
  initialize: async () => {},
  hasGoogleMaps: true,
}
