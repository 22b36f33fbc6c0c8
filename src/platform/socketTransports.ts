/** The first one is tried first. */
export const socketTransports = ['websocket', 'polling']

/** A phone's WebSocket closes itself, for everybody, when more than 16 MB wait in it. */
export const LARGEST_FILE = 16_000_000
