/*
 * Draws a bell that leads to the notifications scene, and nothing for a user who isn't signed in.
 * The check stands in an outer component, so the hooks that ask for the owner and the unread count
 * run only while the bell itself is mounted. The chosen owner feeds the count, and the count
 * decides both the dot and the spoken label.
 */
import {type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle} from 'react-native'
import {useChosenOwner, useNotificationsCount} from '@/api'
import {useTranslation} from '@/i18n'
import {SCENES_KEYS, useNavigation} from '@/scenes'
import {useIsAuthorized} from '@/store'
import {brandStyles, createStylesHook, rem, TavIcon} from '@/theme'
import {BorderlessButton} from '../buttons/touchables'

export interface NotificationsIconProps {
  style?: StyleProp<ViewStyle>
  buttonStyle?: StyleProp<ViewStyle>
  iconStyle?: StyleProp<TextStyle>
}

/** For signed-in users the way to their notifications, with a dot while some are unread. */
export const NotificationsIcon = (iconProps: NotificationsIconProps) =>
  useIsAuthorized() ? <Bell {...iconProps} /> : null

/**
 * The count is also read out: with 3 unread the label is the translated title followed by ": 3",
 * and with 0 it is the title alone, because the zero becomes undefined and is filtered out.
 */
function Bell({style, buttonStyle, iconStyle}: NotificationsIconProps) {
  const styles = useStyles()
  const {t} = useTranslation()
  const navigation = useNavigation()

  const {data: owner, isFetching} = useChosenOwner()
  // Waits until the owner is there and no longer being fetched, so the count isn't asked for an
  // owner about to be replaced. An empty or zero number is passed as undefined, and of several
  // clinics the first one counts.
  const {count} = useNotificationsCount({
    mmkId: owner?.number || undefined,
    clinicId: owner?.clinicIds[0],
    enabled: owner !== undefined && !isFetching,
  })

  return (
    <View style={style}>
      <BorderlessButton
        style={[styles.button, buttonStyle]}
        accessibilityLabel={[t('notificationsList'), count || undefined].filter(Boolean).join(': ')}
        onPress={() => navigation.navigate(SCENES_KEYS.Notifications)}
      >
        <View>
          <TavIcon name="bell" style={[styles.icon, iconStyle]} />
          {count > 0 && <View style={styles.dot} />}
        </View>
      </BorderlessButton>
    </View>
  )
}

/**
 * The brand's own dot style is spread last, so it overrides any of the values above it.
 */
const useStyles = createStylesHook(colors => ({
  button: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  icon: {fontSize: rem(20), lineHeight: rem(20), color: colors.grey},
  dot: {
    position: 'absolute',
    top: rem(-1),
    right: rem(-1),
    width: rem(5),
    height: rem(5),
    borderRadius: rem(2.5),
    backgroundColor: colors.redBrick,
    ...brandStyles.remindersIcon?.dot,
  },
}))

/** The places of the bell in a navigation header. */
export const {headerRightContainerStyle, headerRightButtonStyle} = StyleSheet.create({
  headerRightContainerStyle: {height: '100%'},
  headerRightButtonStyle: {paddingRight: rem(18), paddingLeft: rem(10)},
})
