export interface Restart {
  /** The time zone that is set on the phone. The JavaScript engine may still use a former one. */
  getTimeZone: () => string | null | undefined
  /** Ends the app's code and runs it anew. On a phone only this makes the engine use another time zone. */
  restartApp: () => Promise<void>
}
