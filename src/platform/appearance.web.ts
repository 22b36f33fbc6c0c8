import type {PhoneAppearance} from './appearance.types'

/** The toolkit has no such function in a browser; the page's style says it to the browser's controls. */
export const setColorScheme: PhoneAppearance['setColorScheme'] = scheme => {
  document.documentElement.style.colorScheme = scheme === 'unspecified' ? 'light dark' : scheme
}
