import type {Ref} from 'react'
import {
  KeyboardAwareScrollView,
  type KeyboardAwareScrollViewRef,
} from 'react-native-keyboard-controller'
import type {KeyboardAwareScrollProps} from './KeyboardAwareScroll.types'

/** Scrolls to the field that has the focus, so that the keyboard never covers it. */
export const KeyboardAwareScroll = ({ref, ...scrollProps}: KeyboardAwareScrollProps) => (
  <KeyboardAwareScrollView {...scrollProps} ref={ref as Ref<KeyboardAwareScrollViewRef>} />
)
