export interface Back {
  /**
   * Listens to the phone's Back button. The last registered handler is asked first; one that
   * answers true has taken the press. Returns what ends the listening.
   */
  onHardwareBack: (handler: () => boolean) => () => void
  exitApp: () => void
}
