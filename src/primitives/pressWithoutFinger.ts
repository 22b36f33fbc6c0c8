import type {AccessibilityProps} from 'react-native'

interface Presses {
  onPress?: () => void
  onLongPress?: () => void
}

/**
 * Who presses by voice or with a switch touches nothing. Android clicks the view, and whatever follows
 * fingers lets that pass by.
 */
export const pressWithoutFinger = ({onPress, onLongPress}: Presses): AccessibilityProps => ({
  accessibilityActions: [
    ...(onPress ? [{name: 'activate'}] : []),
    ...(onLongPress ? [{name: 'longpress'}] : []),
  ],
  onAccessibilityAction: ({nativeEvent}) =>
    nativeEvent.actionName === 'longpress' ? onLongPress?.() : onPress?.(),
})
