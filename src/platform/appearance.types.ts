export interface PhoneAppearance {
  /** The colour scheme of the phone's own controls. "unspecified" follows the phone's setting. */
  setColorScheme: (scheme: 'light' | 'dark' | 'unspecified') => void
}
