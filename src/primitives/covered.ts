import {useLayoutEffect} from 'react'
import type {ViewProps} from 'react-native'
import {rememberFocus} from './focus'

/** For what lies behind something else: neither screen reader nor keyboard reach it. */
export const COVERED: ViewProps = {
  importantForAccessibility: 'no-hide-descendants',
  // The same in a browser.
  'aria-hidden': true,
  ...{inert: true},
}

/** The same for what is uncovered again: whoever opened the cover with the keyboard goes on from there. */
export function useCovered(isCovered: boolean): ViewProps | undefined {
  useLayoutEffect(() => {
    if (!isCovered) return
    const giveFocusBack = rememberFocus()
    return () => {
      setTimeout(giveFocusBack)
    }
  }, [isCovered])

  return isCovered ? COVERED : undefined
}
