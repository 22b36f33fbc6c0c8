import type {Ref} from 'react'
import type {ScrollView, ScrollViewProps} from 'react-native'

export interface KeyboardAwareScrollProps extends ScrollViewProps {
  ref?: Ref<ScrollView>
  /** How far above the keyboard the focused field stays. */
  bottomOffset?: number
}
