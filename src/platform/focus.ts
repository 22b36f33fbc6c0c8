import type {RememberFocus} from './focus.types'

/** The phone's screen reader finds its way back by itself. */
export const rememberFocus: RememberFocus = () => () => {}
