import type {ViewProps} from 'react-native'

/** For what lies behind something else: neither finger, screen reader nor keyboard reach it. */
export const covered = (isCovered: boolean): ViewProps => ({
  'aria-hidden': isCovered,
  pointerEvents: isCovered ? 'none' : 'auto',
  // A browser's keyboard would stop there.
  ...{inert: isCovered},
})
