export interface TimeZone {
  /**
   * The patient comes back to the app in another time zone than it was started in. Whoever is typing
   * isn't disturbed: it is told at the next return.
   */
  onNewTimeZone: (listener: () => void) => void
  /** Ends the app's code and begins it anew. The phone's engine learns of another zone only so. */
  restartApp: () => Promise<void>
}
