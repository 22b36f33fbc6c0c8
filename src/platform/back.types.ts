export interface Back {
  /**
   * Listens to the phone's Back button. The last registered handler is asked first; one that
   * answers true has taken the press. What lies over the screens (a sheet, an alert) is asked
   * before them, however late a screen behind it registers. Returns a function that ends the listening.
   */
  onHardwareBack: (handler: () => boolean, options?: {isOverlay?: boolean}) => () => void
  exitApp: () => void
}
