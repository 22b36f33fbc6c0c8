import type {ComponentType} from 'react'
import {type GestureResponderEvent, Pressable, StyleSheet, View, type ViewStyle} from 'react-native'
import * as gestureButtons from 'react-native-gesture-handler'
import Animated from 'react-native-reanimated'
import type {ButtonProps} from './baseButtons.types'
import {pressWithoutFinger} from './pressWithoutFinger'
import {useSecondTap} from './secondTap'

/** The gesture system's button is no usual view: it ignores these styles. */
const ONLY_FOR_VIEWS = /^(border(Top|Right|Bottom|Left)Width|boxShadow|overflow)$/
const CONCERNS_CONTENT =
  /^(padding|border|boxShadow|overflow|flexDirection|flexWrap|align(Items|Content)|justifyContent|(row|column)?gap)/i

/** Gives the styles that the button ignores to a view within it, and those that place the content as well. */
function splitStyle(style: ButtonProps['style']): {button: ButtonProps['style']; face?: ViewStyle} {
  const flat = StyleSheet.flatten(style) ?? {}
  const names = Object.keys(flat)
  if (!names.some(name => ONLY_FOR_VIEWS.test(name))) return {button: style}

  const pick = (isWanted: (name: string) => boolean): ViewStyle =>
    Object.fromEntries(Object.entries(flat).filter(([name]) => isWanted(name)))
  return {
    // The button keeps background and ripple, so it needs the rounded corners, too.
    button: pick(name => !CONCERNS_CONTENT.test(name) || name.endsWith('Radius')),
    face: {flexGrow: 1, flexShrink: 1, ...pick(name => CONCERNS_CONTENT.test(name))},
  }
}

/** A button of the gesture system that a screen reader knows as one. */
const withRole = (Button: ComponentType<gestureButtons.BaseButtonProps>) =>
  function RoleButton({
    enabled = true,
    accessible = true,
    accessibilityRole = 'button',
    accessibilityState,
    onPress,
    style,
    children,
    ...buttonProps
  }: ButtonProps) {
    const {button, face} = splitStyle(style)
    const {isSecondTap, noteTouch} = useSecondTap()
    const onTouchStart = ({nativeEvent: {pageX, pageY}}: GestureResponderEvent) =>
      noteTouch(pageX, pageY)
    return (
      <Button
        // Android's screen reader would stop at each button, accessible or not.
        importantForAccessibility={accessible ? 'auto' : 'no'}
        {...buttonProps}
        {...(enabled && pressWithoutFinger({onPress, onLongPress: buttonProps.onLongPress}))}
        enabled={enabled}
        accessible={accessible}
        accessibilityRole={accessibilityRole}
        accessibilityState={{
          ...accessibilityState,
          disabled: !enabled || accessibilityState?.disabled,
        }}
        {...{onTouchStart}}
        // The gesture system passes an argument that handlers here don't expect.
        onPress={onPress && (() => isSecondTap() || onPress())}
        style={button}
      >
        {face ? <View style={face}>{children}</View> : children}
      </Button>
    )
  }

export const BaseButton = withRole(gestureButtons.BaseButton)
export const RectButton = withRole(gestureButtons.RectButton)
export const BorderlessButton = withRole(gestureButtons.BorderlessButton)

/** For a text with links, whose presses the gesture system's button would take. */
export const ButtonAroundLinks = ({
  enabled = true,
  accessibilityRole = 'button',
  onActiveStateChange,
  rippleColor: _rippleColor,
  ...buttonProps
}: ButtonProps) => (
  <Pressable
    {...buttonProps}
    {...(enabled && pressWithoutFinger(buttonProps))}
    disabled={!enabled}
    accessibilityRole={accessibilityRole}
    onPressIn={() => onActiveStateChange?.(true)}
    onPressOut={() => onActiveStateChange?.(false)}
  />
)

/** Takes styles with transitions. */
export const FadingButton = Animated.createAnimatedComponent(BaseButton)
