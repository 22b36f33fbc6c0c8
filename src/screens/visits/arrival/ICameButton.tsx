import {useEffect, useEffectEvent, useRef, useState} from 'react'
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import {Gesture, GestureDetector} from 'react-native-gesture-handler'
import Animated, {
  cancelAnimation,
  interpolate,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import {scheduleOnRN} from 'react-native-worklets'
import {useTranslation} from '@/i18n'
import {keepPressed} from '@/primitives/keepPressed'
import {pressWithoutFinger} from '@/primitives/pressWithoutFinger'
import {AppText, borderRadius, brandStyles, createStylesHook, rem} from '@/theme'
import {ICameHelp} from './ICameHelp'

interface ICameButtonProps {
  /** Called once, when the button has been held for `delay` and the finger is still down. */
  onReleaseOnDelay: () => void
  delay?: number
  disabled?: boolean
  small?: boolean
  inverted?: boolean
  style?: StyleProp<ViewStyle>
}

const HELP_TIME = 3000
const OWN_RADIUS = Number(
  brandStyles.gradientButton?.container?.borderRadius ?? borderRadius.button,
)
const FIRST_RADIUS = rem(60)

/** Must be held, so that nobody reports an arrival by accident. */
export function ICameButton({
  onReleaseOnDelay,
  delay = 3000,
  disabled = false,
  small = false,
  inverted = false,
  style,
}: ICameButtonProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const progress = useSharedValue(0)
  const {isHelpVisible, showHelp, hideHelpLater} = useHelp()

  const complete = () => {
    hideHelpLater()
    onReleaseOnDelay()
  }
  const explain = () => {
    showHelp()
    hideHelpLater()
  }

  const empty = useEffectEvent(() => {
    cancelAnimation(progress)
    progress.set(0)
  })
  useEffect(() => {
    // A button that is disabled while it is held gets no event when the finger leaves.
    if (disabled) empty()
  }, [disabled])

  const hold = Gesture.Manual()
    .enabled(!disabled)
    .onTouchesDown((_event, manager) => {
      manager.begin()
      manager.activate()
      scheduleOnRN(showHelp)
      progress.set(0)
      progress.set(
        // The animation measures the time, so it also runs where animations are turned off.
        withTiming(1, {duration: delay, reduceMotion: ReduceMotion.Never}, isFinished => {
          if (isFinished) scheduleOnRN(complete)
        }),
      )
    })
    .onTouchesUp((_event, manager) => manager.end())
    .onTouchesCancelled((_event, manager) => manager.fail())
    .onFinalize(() => {
      cancelAnimation(progress)
      progress.set(0)
      scheduleOnRN(hideHelpLater)
    })

  const fillStyle = useAnimatedStyle(() => ({
    transform: [{scaleX: interpolate(progress.get(), [0, 0.1, 1], [0, 0.3, 1])}],
    borderRadius: interpolate(progress.get(), [0, 1], [FIRST_RADIUS, OWN_RADIUS]),
  }))

  return (
    <>
      <GestureDetector gesture={hold}>
        <View
          {...keepPressed}
          {...(!disabled && pressWithoutFinger({onPress: explain, onLongPress: complete}))}
          accessible
          accessibilityRole="button"
          accessibilityLabel={t('VisitInfo.came')}
          accessibilityHint={t('VisitInfo.cameHelp')}
          accessibilityState={{disabled}}
          style={[
            styles.button,
            small && styles.small,
            inverted && styles.inverted,
            disabled && styles.disabled,
            keepPressed.style,
            style,
          ]}
        >
          <Animated.View style={[styles.fill, fillStyle]} />
          <AppText
            type={small ? 'bodySecondary' : 'body'}
            style={inverted ? styles.invertedText : styles.text}
          >
            {t('VisitInfo.came')}
          </AppText>
        </View>
      </GestureDetector>
      <ICameHelp isVisible={isHelpVisible} />
    </>
  )
}

/** The help stays for a while after the finger has left. */
function useHelp() {
  const [isHelpVisible, setIsHelpVisible] = useState(false)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])

  return {
    isHelpVisible,
    showHelp: () => {
      clearTimeout(timer.current)
      // Hidden first, so that the help slides in again if it still shows.
      setIsHelpVisible(false)
      setTimeout(() => setIsHelpVisible(true))
    },
    hideHelpLater: () => {
      clearTimeout(timer.current)
      timer.current = setTimeout(() => setIsHelpVisible(false), HELP_TIME)
    },
  }
}

const useStyles = createStylesHook(colors => ({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: rem(46),
    paddingHorizontal: rem(16),
    overflow: 'hidden',
    borderRadius: borderRadius.button,
    backgroundColor: colors.basedBlue,
    ...brandStyles.gradientButton?.container,
  },
  small: {minHeight: rem(32)},
  inverted: {backgroundColor: colors.white},
  disabled: {opacity: 0.65},
  fill: {
    ...StyleSheet.absoluteFill,
    backgroundColor: colors.redBrick,
  },
  text: {color: colors.staticWhite},
  invertedText: {color: colors.basedBlue},
}))
