import type {AccessibilityProps} from 'react-native'

interface Presses {
  onPress?: () => void
  onLongPress?: () => void
}

/**
 * For patients who press by voice or with a switch. Android then clicks the view without a touch, and the
 * gesture system's buttons react only to touches.
 */
export const pressWithoutFinger = ({onPress, onLongPress}: Presses): AccessibilityProps => ({
  accessibilityActions: [
    ...(onPress ? [{name: 'activate'}] : []),
    ...(onLongPress ? [{name: 'longpress'}] : []),
  ],
  onAccessibilityAction: ({nativeEvent}) =>
    nativeEvent.actionName === 'longpress' ? onLongPress?.() : onPress?.(),
})
