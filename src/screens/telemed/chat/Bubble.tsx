import Ionicons from '@expo/vector-icons/Ionicons'
import {View} from 'react-native'
import Animated, {FadeIn, FadeOut} from 'react-native-reanimated'
import {TouchableOpacity} from '@/components'
import {useSafeAreaInsets} from '@/hooks'
import {useTranslation} from '@/i18n'
import {getShadow} from '@/primitives/shadow'
import {selectUnreadChatsCount, setChatsState, useAppDispatch, useAppSelector} from '@/store'
import {AppText, createStylesHook, fonts, rem, tabbarHeight} from '@/theme'

export const BUBBLE_SIZE = rem(56)
export const BADGE_SIZE = rem(20)
export const BOTTOM_PADDING = rem(20)
const ELEVATION = 6

export function Bubble() {
  const {t} = useTranslation()
  const dispatch = useAppDispatch()
  const styles = useStyles()
  const {bottom} = useSafeAreaInsets()
  const unreadCount = useAppSelector(selectUnreadChatsCount)

  return (
    <Animated.View
      entering={FadeIn.duration(250)}
      exiting={FadeOut.duration(200)}
      style={[styles.place, {bottom: tabbarHeight + bottom + BOTTOM_PADDING}]}
    >
      <TouchableOpacity
        activeOpacity={0.8}
        accessibilityLabel={[t('Telemed.openChat'), unreadCount || undefined]
          .filter(Boolean)
          .join(': ')}
        onPress={() => dispatch(setChatsState({isVisible: true, isMinimized: false}))}
        style={[styles.bubble, getShadow(ELEVATION)]}
      >
        <Ionicons aria-hidden name="chatbubble-ellipses" size={rem(26)} color="white" />
      </TouchableOpacity>
      {unreadCount > 0 && (
        // With a lower elevation than the bubble's, a phone would hide the badge behind it.
        <View style={[styles.badge, getShadow(ELEVATION)]}>
          <AppText style={styles.count}>{unreadCount > 99 ? '99+' : unreadCount}</AppText>
        </View>
      )}
    </Animated.View>
  )
}

const useStyles = createStylesHook(colors => ({
  place: {position: 'absolute', left: rem(16), zIndex: 9999},
  bubble: {
    width: BUBBLE_SIZE,
    height: BUBBLE_SIZE,
    borderRadius: BUBBLE_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.basedBlue,
  },
  badge: {
    position: 'absolute',
    top: -rem(2),
    right: -rem(2),
    minWidth: BADGE_SIZE,
    height: BADGE_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: rem(4),
    borderRadius: BADGE_SIZE / 2,
    borderWidth: 2,
    borderColor: 'white',
    backgroundColor: colors.redBrick,
    pointerEvents: 'none',
  },
  count: {
    fontSize: rem(11),
    lineHeight: rem(14),
    fontFamily: fonts.bold,
    color: colors.staticWhite,
  },
}))
