import type {MapKit} from './mapKit.types'

let chosenLocale: string | undefined

/** The phone's map libraries. They load for a clinic that has chosen them, and not with the start. */
export const mapKit: MapKit = {
  setLocale: locale => {
    chosenLocale = locale
  },
  initialize: async key => {
    const {YamapInstance} = await import('react-native-yamap-plus')
    // After a restart of the app's code the library still runs, and refuses another language.
    if (chosenLocale) await YamapInstance.setLocale(chosenLocale).catch(() => {})
    await YamapInstance.init(key)
  },
  hasGoogleMaps: process.env.EXPO_PUBLIC_HAS_GOOGLE_MAPS === 'true',
}
