/*
 * Draws one flash message as a card below the top inset, sliding in from above and out again. The
 * message picks its look by its kind, and colours of its own override that. A press anywhere on
 * the card hides it through the shared flash message store, which the host listens to.
 */
import Animated, {FadeInUp, FadeOutUp} from 'react-native-reanimated'
import {TouchableWithoutFeedback} from '@/components'
import {useSafeAreaInsets} from '@/hooks'
import {AppText, borderRadius, createStylesHook, rem, TavIcon} from '@/theme'
import {hideFlashMessage, type FlashMessage as Message} from '@/utils/flashMessage'

/**
 * Later styles win, so the message's own colours must stay after the kind's. They paint the border
 * like the background, which makes it disappear. A message without a kind gets the default look.
 */
export function FlashMessage({message}: {message: Message}) {
  const {top} = useSafeAreaInsets()
  const styles = useStyles()
  const {colors, icon} = message
  return (
    <Animated.View
      entering={FadeInUp}
      exiting={FadeOutUp}
      style={[styles.place, {top: top + rem(8)}]}
    >
      <TouchableWithoutFeedback
        onPress={hideFlashMessage}
        style={[
          styles.card,
          styles[message.kind ?? 'default'],
          colors && {backgroundColor: colors.background, borderColor: colors.background},
        ]}
      >
        {icon && <TavIcon name={icon} size={rem(20)} color={colors?.icon} />}
        <AppText role="alert" style={[styles.text, colors && {color: colors.text}]}>
          {message.text}
        </AppText>
      </TouchableWithoutFeedback>
    </Animated.View>
  )
}

const useStyles = createStylesHook(colors => ({
  place: {position: 'absolute', left: rem(16), right: rem(16)},
  text: {flex: 1},
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(12),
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
