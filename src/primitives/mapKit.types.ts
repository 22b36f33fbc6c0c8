export interface MapKit {
  /** Counts only until the library is initialised. */
  setLocale: (locale: string) => void
  initialize: (key: string) => Promise<void>
  /** Whether this build has the key without which the other map service ends the app. */
  hasGoogleMaps: boolean
}
