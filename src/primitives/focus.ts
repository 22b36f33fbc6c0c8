import type {Focus} from './focus.types'

/* The phone's screen reader finds its way by itself: it goes on to what isn't hidden. */

export const rememberFocus: Focus['rememberFocus'] = () => () => {}

export const moveFocusInto: Focus['moveFocusInto'] = () => {}

/** Only text fields can be told to take it. */
export const toFocusTarget: Focus['toFocusTarget'] = () => null

export const nameWindow: Focus['nameWindow'] = () => {}

export const keepFocusOutOfHidden: Focus['keepFocusOutOfHidden'] = () => {}
