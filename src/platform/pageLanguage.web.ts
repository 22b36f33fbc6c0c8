import type {SetPageLanguage} from './pageLanguage.types'

/** A screen reader pronounces the texts by it. */
export const setPageLanguage: SetPageLanguage = language => {
  document.documentElement.lang = language
}
