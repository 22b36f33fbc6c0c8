/*
 * Renders a text title as a button, with dots in its place during loading. The caller's single
 * `style` is divided between two views: the paddings go to the touchable and the rest to the view
 * around it, which makes the padding part of the pressable area. Loading and `disabled` are
 * independent of each other: only the latter blocks presses and fades the content.
 */
import {type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle} from 'react-native'
import {AppText, rem, type TextType, useTheme} from '@/theme'
import {LoadingDotFlashing} from '../signs/LoadingDotFlashing'
import {RectButton, TouchableOpacity} from './touchables'

export interface TextButtonProps {
  children?: string
  onPress: () => void
  disabled?: boolean
  /** Shows dots in place of the title; presses still go through unless `disabled` is set too. */
  isLoading?: boolean
  /** A press on the padding counts, one on the margin doesn't. */
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  textType?: TextType
  hasLittleSpace?: boolean
  /** Shows the phone's ripple instead of fading. */
  forceRectButton?: boolean
  accessibilityLabel?: string
}

/** A button that looks like coloured text. */
export function TextButton({
  children,
  onPress,
  disabled = false,
  isLoading = false,
  style,
  textStyle,
  textType,
  hasLittleSpace,
  forceRectButton = false,
  accessibilityLabel,
}: TextButtonProps) {
  const {colors} = useTheme()
  // The two differ in their feedback. Switching between them while mounted would remount the
  // content, because React sees another component type.
  const Touchable = forceRectButton ? RectButton : TouchableOpacity
  const {padding, outer} = splitPadding(style)

  return (
    <View style={outer}>
      <Touchable
        enabled={!disabled}
        onPress={onPress}
        accessibilityLabel={accessibilityLabel ?? (isLoading ? children : undefined)}
        accessibilityState={{busy: isLoading}}
        style={padding}
      >
        <View style={[styles.content, disabled && styles.disabled]}>
          {isLoading ? (
            <LoadingDotFlashing dotSize={4} />
          ) : (
            <AppText
              type={textType}
              hasLittleSpace={hasLittleSpace}
              align="center"
              style={[styles.title, {color: colors.basedBlue}, textStyle]}
            >
              {children}
            </AppText>
          )}
        </View>
      </Touchable>
    </View>
  )
}

/**
 * Flattens the style, which may be an array or missing, and takes the paddings out. For example,
 * `{paddingTop: 4, margin: 10}` gives a padding of 4 at the top, `rem(12)` at the bottom and
 * `rem(16)` at the sides, while `margin: 10` goes to `outer`. The single side wins over the
 * vertical default.
 */
function splitPadding(style: StyleProp<ViewStyle>) {
  const {
    padding,
    paddingHorizontal = rem(16),
    paddingVertical = rem(12),
    paddingLeft,
    paddingRight,
    paddingTop,
    paddingBottom,
    ...outer
  } = StyleSheet.flatten(style) ?? {}
  return {
    padding: {
      padding,
      paddingHorizontal,
      paddingVertical,
      paddingLeft,
      paddingRight,
      paddingTop,
      paddingBottom,
    },
    outer,
  }
}

const styles = StyleSheet.create({
  content: {alignItems: 'center', justifyContent: 'center', minHeight: rem(20)},
  disabled: {opacity: 0.65},
  title: {width: '100%'},
})
