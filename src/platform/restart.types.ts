export interface Restart {
  /** The phone's own zone, whatever the engine goes by. A browser's engine follows it by itself. */
  getTimeZone: () => string | null | undefined
  /** Ends the app's code and begins it anew. The phone's engine learns of another zone only so. */
  restartApp: () => Promise<void>
}
