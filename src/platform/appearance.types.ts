export interface PhoneAppearance {
  /** What the phone's own controls are drawn in. "unspecified" follows the phone's setting. */
  setColorScheme: (scheme: 'light' | 'dark' | 'unspecified') => void
}
