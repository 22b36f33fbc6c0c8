import type {ComponentProps} from 'react'
import {View} from 'react-native'
import type {
  KeyboardProvider as PhoneProvider,
  KeyboardAvoidingView as PhoneView,
} from 'react-native-keyboard-controller'

/** A browser keeps its page above the keyboard by itself. */
export const KeyboardProvider = ({children}: ComponentProps<typeof PhoneProvider>) => children

export const KeyboardAvoidingView = ({children, style}: ComponentProps<typeof PhoneView>) => (
  <View style={style}>{children}</View>
)
