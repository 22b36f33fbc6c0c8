import type {ViewProps} from 'react-native'

/** For what lies behind something else: neither screen reader nor keyboard reach it. */
export const COVERED: ViewProps = {
  importantForAccessibility: 'no-hide-descendants',
  // The same in a browser.
  'aria-hidden': true,
  ...{inert: true},
}
