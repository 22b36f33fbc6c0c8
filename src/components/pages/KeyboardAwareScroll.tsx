import type {Ref} from 'react'
import {useWindowDimensions} from 'react-native'
import {
  KeyboardAwareScrollView,
  type KeyboardAwareScrollViewRef,
} from 'react-native-keyboard-controller'
import {useIsInSheet} from '../windows/modalSheet/inSheet'
import type {KeyboardAwareScrollProps} from './KeyboardAwareScroll.types'

/** A keyboard with its suggestions, the field itself, and what stands above a form. */
const TAKEN = 510

/**
 * Scrolls to the field that has the focus, so that the keyboard never covers it. On a small phone it
 * stays nearer to the keyboard than asked for: it would leave the page at the top.
 */
export function KeyboardAwareScroll({
  ref,
  bottomOffset = 0,
  ...scrollProps
}: KeyboardAwareScrollProps) {
  const {height} = useWindowDimensions()
  const isInSheet = useIsInSheet()
  return (
    <KeyboardAwareScrollView
      {...scrollProps}
      enabled={!isInSheet}
      ref={ref as Ref<KeyboardAwareScrollViewRef>}
      bottomOffset={Math.max(0, Math.min(bottomOffset, height - TAKEN))}
    />
  )
}
