/** A browser's WebSocket carries no authorization header: the first request does, and then it may follow. */
export const socketTransports = ['polling', 'websocket']

export const LARGEST_FILE = Number.POSITIVE_INFINITY
