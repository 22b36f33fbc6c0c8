import {useState} from 'react'
import {StyleSheet, type ViewStyle} from 'react-native'
import {appColors} from '@/config/colors'
import {BaseButton, BorderlessButton, FadingButton, RectButton} from '@/primitives/baseButtons'
import type {ButtonProps} from '@/primitives/baseButtons.types'

/*
 * Whatever can be pressed is one of these. They belong to the gesture system, so a press gives way
 * to scrolling, sheets and swipes; a touchable of React Native beside them would press twice.
 */

export interface TouchableOpacityProps
  extends Omit<ButtonProps, 'onActiveStateChange' | 'rippleColor'> {
  /** How much of it stays visible while it is held. */
  activeOpacity?: number
  disabled?: boolean
}

/** Fades while a finger holds it: the usual touchable. */
export function TouchableOpacity({
  activeOpacity,
  disabled = false,
  style,
  ...buttonProps
}: TouchableOpacityProps) {
  const [isHeld, setIsHeld] = useState(false)
  return (
    <FadingButton
      enabled={!disabled}
      {...buttonProps}
      rippleColor={appColors.transparent}
      onActiveStateChange={setIsHeld}
      style={[styles.fading, style, isHeld && {opacity: activeOpacity || 0.5}]}
    />
  )
}

export interface TouchableWithoutFeedbackProps extends ButtonProps {
  disabled?: boolean
}

/** For what shows its own state or must not flash. */
export const TouchableWithoutFeedback = ({
  disabled = false,
  ...buttonProps
}: TouchableWithoutFeedbackProps) => (
  <BaseButton enabled={!disabled} rippleColor={appColors.transparent} {...buttonProps} />
)

/*
 * `RectButton` is a rectangle with the phone's ripple, `TouchableHighlight` its name for places that
 * want a highlight. `BorderlessButton` is for icons: its ripple leaves the button's bounds.
 */
export {BorderlessButton, RectButton, RectButton as TouchableHighlight}

const styles = StyleSheet.create({
  fading: {
    opacity: 1,
    transitionProperty: 'opacity',
    transitionDuration: '100ms',
    transitionTimingFunction: 'ease-in-out',
  } as ViewStyle,
})
