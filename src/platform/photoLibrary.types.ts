export interface LibraryItem {
  id: string
  uri: string
  width: number
  height: number
  isVideo: boolean
}

export interface LibraryPage {
  items: LibraryItem[]
  /** Where the next page begins; absent after the last one. */
  next?: string
}

export interface PhotoLibrary {
  requestAccess: () => Promise<boolean>
  /** The newest first. */
  readPage: (page: {
    count: number
    after?: string
    kind?: 'photo' | 'video'
  }) => Promise<LibraryPage>
}
