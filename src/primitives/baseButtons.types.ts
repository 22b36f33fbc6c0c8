import type {ReactNode, Ref} from 'react'
import type {
  AccessibilityProps,
  ColorValue,
  Insets,
  LayoutChangeEvent,
  StyleProp,
  View,
  ViewStyle,
} from 'react-native'

export interface ButtonProps extends AccessibilityProps {
  ref?: Ref<View>
  children?: ReactNode
  style?: StyleProp<ViewStyle>
  enabled?: boolean
  onPress?: () => void
  onLongPress?: () => void
  /** Milliseconds. */
  delayLongPress?: number
  /** Told true when a finger holds the button, false when it is lifted or has moved away. */
  onActiveStateChange?: (isActive: boolean) => void
  hitSlop?: number | Insets
  /** Shown on Android only. */
  rippleColor?: ColorValue
  testID?: string
  onLayout?: (event: LayoutChangeEvent) => void
}
