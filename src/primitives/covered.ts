import {useLayoutEffect} from 'react'
import type {ViewProps} from 'react-native'
import {rememberFocus} from './focus'

/** The props of a view that is covered: neither screen reader nor keyboard reach it. */
export const COVERED: ViewProps = {
  importantForAccessibility: 'no-hide-descendants',
  // The same in a browser.
  'aria-hidden': true,
  ...{inert: true},
}

/** The same while something covers the view. Afterwards the focus goes back to where it was. */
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
