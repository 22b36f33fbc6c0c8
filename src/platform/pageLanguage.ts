import type {SetPageLanguage} from './pageLanguage.types'

/** A phone's screen reader speaks the phone's own language. */
export const setPageLanguage: SetPageLanguage = () => {}
