/** The phone's map library. None is built in yet: this is the one place to put it. */
export const mapKit = {
  initialize: async (_key: string, _locale: string): Promise<void> => {
    throw new Error('This build has no map library')
  },
  /** Counts only until the library is initialised. */
  setLocale: (_locale: string): void => {},
}
