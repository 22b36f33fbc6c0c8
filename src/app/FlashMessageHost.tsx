import {useSyncExternalStore} from 'react'
import Animated, {FadeInUp, FadeOutUp} from 'react-native-reanimated'
import {TouchableWithoutFeedback} from '@/components'
import {useSafeAreaInsets} from '@/hooks'
import {AppText, borderRadius, createStylesHook, rem} from '@/theme'
import {flashMessages, hideFlashMessage} from '@/utils/flashMessage'

/** Draws the flash messages over the whole app. A press puts one away. */
export function FlashMessageHost() {
  const message = useSyncExternalStore(flashMessages.subscribe, flashMessages.getShown)
  const {top} = useSafeAreaInsets()
  const styles = useStyles()
  if (!message) return null

  return (
    <Animated.View
      entering={FadeInUp}
      exiting={FadeOutUp}
      style={[styles.place, {top: top + rem(8)}]}
    >
      <TouchableWithoutFeedback
        onPress={hideFlashMessage}
        style={[styles.card, styles[message.kind ?? 'default']]}
      >
        <AppText role="alert">{message.text}</AppText>
      </TouchableWithoutFeedback>
    </Animated.View>
  )
}

const useStyles = createStylesHook(colors => ({
  place: {position: 'absolute', left: rem(16), right: rem(16)},
  card: {
    padding: rem(16),
    borderWidth: 1,
    borderRadius: borderRadius.card,
    boxShadow: '0 4px 16px rgba(0, 0, 0, 0.15)',
  },
  default: {backgroundColor: colors.extraLightGrey, borderColor: colors.lightGrey},
  success: {backgroundColor: colors.successLight, borderColor: colors.success},
  warning: {backgroundColor: colors.alertLight, borderColor: colors.alert},
  danger: {backgroundColor: colors.redLight, borderColor: colors.redBrick},
}))
