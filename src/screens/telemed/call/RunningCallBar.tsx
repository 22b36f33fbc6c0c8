/*
 * Shows a pulsing bar with the time left, and a press on it brings the call back. The bar is
 * absolute and takes no room in the layout, so it reports its measured height to the store.
 * CallStatusBar sets that height back to 0 when the call is over.
 */
import {useEffect} from 'react'
import {StatusBar} from 'react-native'
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated'
import {TouchableOpacity} from '@/components'
import {useSafeAreaInsets} from '@/hooks'
import {useTranslation} from '@/i18n'
import {setCallStatusHeight, setIsCallHidden, useAppDispatch} from '@/store'
import {AppText, createStylesHook, rem} from '@/theme'
import {useConferenceTimeLeft} from './useConferenceTimeLeft'
import {useStatusBarHeight} from './useStatusBarHeight'

export function RunningCallBar() {
  const {t} = useTranslation()
  const styles = useStyles()
  const dispatch = useAppDispatch()
  const {top} = useSafeAreaInsets()
  const statusBarHeight = useStatusBarHeight()
  const timeLeft = useConferenceTimeLeft()

  const pulse = useSharedValue(0)
  // Repeats without end (-1) and turns around each time (true): one second to the darker green,
  // one second back, with no jump between rounds.
  useEffect(() => pulse.set(withRepeat(withTiming(1, {duration: 1000}), -1, true)), [pulse])
  const colorStyle = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(
      pulse.get(),
      [0, 1],
      ['rgb(48, 194, 65)', 'rgb(45, 140, 39)'],
    ),
  }))

  // The height is reported again after each layout change, for instance when the text wraps. Where
  // the safe area has no top inset, the status bar's height keeps the text clear of it.
  return (
    <Animated.View
      onLayout={({nativeEvent}) => dispatch(setCallStatusHeight(nativeEvent.layout.height))}
      style={[styles.bar, {paddingTop: top || statusBarHeight}, colorStyle]}
    >
      <StatusBar barStyle="light-content" animated />
      <TouchableOpacity onPress={() => dispatch(setIsCallHidden(false))} style={styles.line}>
        <AppText type="bodySecondary" align="center" style={styles.text}>
          {t('TelemedCallStatus.consultationInProgess')}
          {timeLeft && `: ${t('TelemedCallStatus.timeLeft')} ${timeLeft}`}
        </AppText>
      </TouchableOpacity>
    </Animated.View>
  )
}

const useStyles = createStylesHook(colors => ({
  bar: {position: 'absolute', top: 0, left: 0, right: 0},
  line: {paddingTop: rem(5), paddingBottom: rem(15)},
  text: {color: colors.staticWhite},
}))
