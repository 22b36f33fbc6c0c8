import type {ComponentType} from 'react'
import * as gestureButtons from 'react-native-gesture-handler'
import Animated from 'react-native-reanimated'
import type {ButtonProps} from './baseButtons.types'

/** A button of the gesture system that a screen reader knows as one. */
const withRole = (Button: ComponentType<gestureButtons.BaseButtonProps>) =>
  function RoleButton({
    enabled = true,
    accessible = true,
    accessibilityRole = 'button',
    accessibilityState,
    onPress,
    ...buttonProps
  }: ButtonProps) {
    return (
      <Button
        {...buttonProps}
        enabled={enabled}
        accessible={accessible}
        accessibilityRole={accessibilityRole}
        accessibilityState={{
          ...accessibilityState,
          disabled: !enabled || accessibilityState?.disabled,
        }}
        // The gesture system passes an argument that handlers here don't expect.
        onPress={onPress && (() => onPress())}
      />
    )
  }

export const BaseButton = withRole(gestureButtons.BaseButton)
export const RectButton = withRole(gestureButtons.RectButton)
export const BorderlessButton = withRole(gestureButtons.BorderlessButton)

/** Takes styles with transitions. */
export const FadingButton = Animated.createAnimatedComponent(BaseButton)
