/*
 * Shows a short text in a rounded pill, with a close button only if onClose is given. The chip
 * does not hide itself: its owner has to stop rendering it, as ClinicDoctors does by clearing its
 * speciality. The button's spoken label includes the text, because the icon alone would not say
 * what is taken away.
 */
import {View} from 'react-native'
import {TouchableOpacity} from '@/components'
import {useTranslation} from '@/i18n'
import {reach} from '@/primitives/reach'
import {AppText, createStylesHook, rem, TavIcon} from '@/theme'

/** A label that can be taken away. */
export function Chip({text, onClose}: {text: string; onClose?: () => void}) {
  const {t} = useTranslation()
  const styles = useStyles()
  return (
    <View style={styles.chip}>
      <AppText numberOfLines={1} style={styles.text}>
        {text}
      </AppText>
      {onClose && (
        <TouchableOpacity
          accessibilityLabel={`${t('common.reset')}: ${text}`}
          onPress={onClose}
          style={styles.touchable}
        >
          <View style={styles.close}>
            <TavIcon name="close" style={styles.closeIcon} />
          </View>
        </TouchableOpacity>
      )}
    </View>
  )
}

/**
 * Each radius is half the height, 16.5 of 33 and 8.5 of 17, which gives round ends and a round
 * button. The text may shrink while the chip is held to its parent's width, so a long text is cut
 * to one line and does not push the button out.
 */
const useStyles = createStylesHook(colors => ({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    maxWidth: '100%',
    height: rem(33),
    paddingHorizontal: rem(10),
    borderRadius: rem(16.5),
    backgroundColor: colors.extraLightGrey,
  },
  text: {flexShrink: 1},
  touchable: {...reach(rem(12)), marginLeft: -rem(2)},
  close: {
    alignItems: 'center',
    justifyContent: 'center',
    width: rem(17),
    height: rem(17),
    borderRadius: rem(8.5),
    backgroundColor: colors.lightGrey,
  },
  closeIcon: {fontSize: rem(7), color: colors.white},
}))
