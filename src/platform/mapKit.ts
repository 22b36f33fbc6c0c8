interface MapKit {
  /** Counts only until the library is initialised. */
  setLocale: (locale: string) => void
  initialize: (key: string) => Promise<void>
}

/** The phone's map library. None is built in yet: this is the one place to put it. */
export const mapKit: MapKit = {
  setLocale: () => {},
  initialize: () => Promise.reject(new Error('This build has no map library')),
}
