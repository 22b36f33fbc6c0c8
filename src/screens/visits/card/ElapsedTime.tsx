import Animated from 'react-native-reanimated'
import {EventItem} from '@/components'
import {useTranslation} from '@/i18n'
import {createStylesHook, rem, TavIcon} from '@/theme'
import {useBlinkAnimation} from './useBlinkAnimation'

const twoDigits = (value: number) => String(Math.max(value, 0)).padStart(2, '0')

export function formatElapsedTime(seconds: number) {
  const hours = Math.floor(seconds / 3600)
  const rest = [Math.floor(seconds / 60) % 60, seconds % 60].map(twoDigits)
  return [...(hours > 0 ? [hours] : []), ...rest].join(':')
}

/** How long the visit has been running. */
export function ElapsedTime({seconds}: {seconds: number}) {
  const {t} = useTranslation()
  const styles = useStyles()
  const blinking = useBlinkAnimation()
  return (
    <EventItem.Row
      inverted
      sign={
        <Animated.View style={[styles.circle, blinking.style]}>
          <TavIcon name="clock" style={styles.clock} />
        </Animated.View>
      }
      text={t('VisitsList.passedTime', {time: formatElapsedTime(seconds)})}
    />
  )
}

const useStyles = createStylesHook(colors => ({
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: rem(14),
    height: rem(14),
    borderRadius: rem(7),
    backgroundColor: colors.white,
  },
  clock: {fontSize: rem(10), color: colors.electricGreen},
}))
