import type {PhoneAppearance} from './appearance.types'

/** React Native has no such function in a browser. The browser's controls follow the page's style. */
export const setColorScheme: PhoneAppearance['setColorScheme'] = scheme => {
  document.documentElement.style.colorScheme = scheme === 'unspecified' ? 'light dark' : scheme
}
