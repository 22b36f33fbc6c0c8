/*
 * Renders the pressable main button in its variants and delays its handler so that repeated taps
 * lead to one call. A press dismisses the keyboard and starts a small state machine, whose timers
 * live in an effect. `disabled` is checked twice, when the press comes and again when the call is
 * due, while `isLoading` only blocks new presses. The colours are worked out at render by the
 * helper functions, where the order of the checks decides which flag wins.
 */
import {type ReactNode, useEffect, useEffectEvent, useState} from 'react'
import {
  Keyboard,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native'
import type {ColorPalette} from '@/config/colors'
import {Gradient} from '@/primitives/gradient'
import {getShadow} from '@/primitives/shadow'
import {
  AppText,
  type AppTextProps,
  borderRadius,
  brandStyles,
  rem,
  useCommonStyles,
  useTheme,
} from '@/theme'
import {Loader} from '../signs/Loader'
import {RectButton, TouchableOpacity} from './touchables'

interface Variant {
  disabled?: boolean
  isSecondary?: boolean
  isAccent?: boolean
  isTransparent?: boolean
}

export interface GradientButtonProps extends Variant {
  children?: ReactNode
  /** Called a quarter of a second after the press, when the keyboard has gone. */
  onPress?: () => void
  isLoading?: boolean
  isGradient?: boolean
  isSmall?: boolean
  withShadow?: boolean
  /** Shows the phone's ripple instead of fading. */
  useRectButton?: boolean
  accessibilityLabel?: string
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  contentStyle?: StyleProp<ViewStyle>
  textProps?: AppTextProps
}

const PRESS_DELAY = 250
/** The pause after the call. No second tap counts until the caller has set `isLoading`. */
const PRESS_PAUSE = 100

/** The handler runs at most once for all presses that come while one is pending. */
function useDelayedPress(onPress: (() => void) | undefined, disabled: boolean, isBusy: boolean) {
  // `idle` accepts a press, `pressed` waits for the call and `called` refuses presses for the
  // pause after it. Left alone, a press at 0 ms calls the handler at 250 and the next one counts
  // from 350.
  const [phase, setPhase] = useState<'idle' | 'pressed' | 'called'>('idle')

  // An effect event sees the props of the latest render. A button disabled during the wait
  // therefore drops the call, and a handler replaced meanwhile is called in its new form, without
  // either change restarting the timer.
  const callIfEnabled = useEffectEvent(() => {
    if (!disabled) onPress?.()
  })

  // Each change of phase starts the timer for the next one, until `idle` ends the chain. The
  // cleanup stops the timer on unmount too, so a button that has gone never calls its handler.
  useEffect(() => {
    if (phase === 'idle') return
    const isPressed = phase === 'pressed'
    const goOn = () => {
      // The phase moves on even if the call is then skipped because of `disabled`; otherwise the
      // button would stay in `pressed` and refuse every later press.
      setPhase(isPressed ? 'called' : 'idle')
      if (isPressed) callIfEnabled()
    }
    const timer = setTimeout(goOn, isPressed ? PRESS_DELAY : PRESS_PAUSE)
    return () => clearTimeout(timer)
  }, [phase])

  // When loading has ended, the next press counts at once.
  useEffect(() => {
    // The returned function is the cleanup, so it runs when `isBusy` turns false again, not when
    // loading starts. It resets `called` only: a press that is still pending keeps its timer.
    if (isBusy) return () => setPhase(held => (held === 'called' ? 'idle' : held))
  }, [isBusy])

  return () => {
    Keyboard.dismiss()
    // The updater form reads the current phase, so two taps before a new render still count as
    // one. Setting `pressed` again changes nothing and doesn't prolong the wait.
    setPhase(held => (held === 'idle' ? 'pressed' : held))
  }
}

/** The main action of a screen, form or dialog. */
export function GradientButton({
  children,
  onPress,
  disabled = false,
  isLoading = false,
  isGradient = true,
  isSecondary = false,
  isAccent = false,
  isTransparent = false,
  isSmall = false,
  withShadow = true,
  useRectButton = false,
  accessibilityLabel,
  style,
  textStyle,
  contentStyle,
  textProps,
}: GradientButtonProps) {
  const {colors} = useTheme()
  const commonStyles = useCommonStyles()
  const press = useDelayedPress(onPress, disabled, isLoading)

  const variant = {disabled, isSecondary, isAccent, isTransparent}
  // Later entries win. The caller's `style` can change size and radius, but the background of a
  // variant and the disabled style come after it. A plain button has no variant background, so a
  // colour from `style` stays, as the blue of `FlatButton` does.
  const containerStyle = StyleSheet.flatten<ViewStyle>([
    !isSmall && commonStyles.fullWidth,
    commonStyles.contentBackground,
    styles.container,
    isSmall && styles.smallContainer,
    style,
    getVariantBackground(variant, colors),
    disabled && brandStyles.gradientButton?.disabled,
    withShadow && getShadow(3, getShadowColor(variant, colors)),
  ])
  // The radius is read from the flattened style, so one given by the caller also reaches the
  // touchable and the content area, and their corners match the container.
  const shape = {borderRadius: containerStyle.borderRadius}
  const areaStyle = [styles.content, isSmall && styles.smallContent, shape, contentStyle]

  const content = isLoading ? (
    <Loader bare small color={getSpinnerColor(variant, colors)} />
  ) : (
    <AppText
      // A small button is no larger in the largest letters.
      hasLittleSpace={isSmall}
      {...textProps}
      align="center"
      type={isSmall ? 'caption' : 'body'}
      style={[
        commonStyles.textWhite,
        textStyle,
        isSmall && styles.smallTitle,
        isSecondary && {color: colors.basedBlue},
        isTransparent && isAccent && {color: colors.redBrick},
      ]}
    >
      {children}
    </AppText>
  )

  const Touchable = useRectButton ? RectButton : TouchableOpacity
  return (
    <View style={containerStyle}>
      <Touchable
        enabled={!disabled && !isLoading && onPress !== undefined}
        onPress={press}
        accessibilityLabel={
          accessibilityLabel ?? (isLoading && typeof children === 'string' ? children : undefined)
        }
        accessibilityState={{busy: isLoading}}
        hitSlop={isSmall ? {top: rem(8), bottom: rem(8)} : undefined}
        style={[styles.touchable, shape]}
      >
        {isGradient ? (
          <Gradient
            colors={getGradient(variant, colors)}
            start={{x: 0, y: 0.2}}
            end={{x: 1, y: 1}}
            style={areaStyle}
          >
            {content}
          </Gradient>
        ) : (
          <View style={areaStyle}>{content}</View>
        )}
      </Touchable>
    </View>
  )
}

/**
 * `disabled` wins over the variants and secondary over accent. Two equal colours make an even
 * surface; only the plain button shows a real gradient.
 */
function getGradient(
  {disabled, isSecondary, isAccent}: Variant,
  colors: ColorPalette,
): [string, string] {
  if (disabled) return [colors.lightGrey, colors.lightGrey]
  if (isSecondary) return [colors.extraLightBlue, colors.extraLightBlue]
  if (isAccent) return [colors.redBrick, colors.redBrick]
  return [colors.basedGradientFrom, colors.basedGradientTo]
}

function getShadowColor({disabled, isSecondary, isAccent}: Variant, colors: ColorPalette) {
  if (disabled) return colors.grey
  if (isSecondary) return colors.extraLightBlue
  return isAccent ? colors.redBrick : colors.basedBlue
}

function getSpinnerColor({isSecondary, isAccent, isTransparent}: Variant, colors: ColorPalette) {
  // The spinner has to stand out from what lies behind it: white on the red of an accent button,
  // red where that button is transparent.
  if (isAccent) return isTransparent ? colors.redBrick : colors.staticWhite
  return isSecondary ? colors.basedBlue : colors.staticWhite
}

function getVariantBackground(
  {isSecondary, isAccent, isTransparent}: Variant,
  colors: ColorPalette,
) {
  // Transparency is checked first, so a transparent accent button loses its red background and
  // keeps the red in its title alone.
  if (isTransparent) return {backgroundColor: colors.transparent}
  if (isAccent) return {backgroundColor: colors.redBrick}
  return isSecondary && {backgroundColor: colors.extraLightBlue}
}

const styles = StyleSheet.create({
  container: {borderRadius: borderRadius.button, ...brandStyles.gradientButton?.container},
  smallContainer: {height: rem(25), borderRadius: rem(4), alignSelf: 'center'},
  touchable: {flexGrow: 1},
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: rem(30),
    paddingVertical: rem(13),
  },
  smallContent: {paddingHorizontal: rem(10), paddingVertical: 0},
  smallTitle: {fontSize: rem(15), lineHeight: rem(18)},
})
