import type {ViewProps} from 'react-native'

/** For a view that is held for seconds: a browser would select its text, open a menu or scroll. */
export type KeepPressed = Pick<ViewProps, 'style'>
