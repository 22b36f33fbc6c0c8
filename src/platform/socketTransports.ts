/** The first one is tried first. */
export const socketTransports = ['websocket', 'polling']
