export type WhenLoaded = (start: () => void) => void
