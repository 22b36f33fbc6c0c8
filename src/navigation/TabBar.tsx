/*
 * Draws the bottom bar with its tabs and, without a connection, a banner beneath them. The active
 * scene decides whether the bar is shown, and the connection decides its height. A press either
 * switches tabs or takes the shown tab back to its start, while a guest is sent to sign in from
 * any tab but home. An outer view reserves the space at once, and the bar inside it animates to
 * the same height.
 */
import type {BottomTabBarProps} from '@react-navigation/bottom-tabs'
import {StackActions} from '@react-navigation/native'
import {View} from 'react-native'
import {initialWindowMetrics} from 'react-native-safe-area-context'
import {TouchableWithoutFeedback} from '@/components'
import {useInternetConnectionInfo} from '@/hooks'
import {useTranslation} from '@/i18n'
import {TransitionView} from '@/primitives/transitionView'
import type {Transition} from '@/primitives/transitionView.types'
import {getActiveRouteFromState, getIsTabBarVisible, type TabKey, useNavigation} from '@/scenes'
import {useIsAuthorized} from '@/store'
import {AppText, createStylesHook, rem, TavIcon, tabbarHeight, useTheme} from '@/theme'

/**
 * A new tab without an icon here is a type error.
 */
const ICONS = {
  HomeStack: 'home',
  TelemedStack: 'telemed',
  MedCardStack: 'appointment',
  ProfileStack: 'profile',
} as const satisfies Record<TabKey, string>

export function TabBar({state, navigation}: BottomTabBarProps) {
  const styles = useTabBarStyles()
  const {isConnectedToInternet} = useInternetConnectionInfo()

  // Without an active route the empty object is judged instead, so the call gets an object in
  // either case.
  const isShown = getIsTabBarVisible(getActiveRouteFromState(state) ?? {})
  const height = tabbarHeight + (isConnectedToInternet ? 0 : BANNER_HEIGHT)

  /** The shown tab goes back to its first scene. */
  const openTab = ({name, state: stack}: (typeof state.routes)[number], isFocused: boolean) => {
    // A stack that hasn't been opened yet has no state, and one at its first scene has index 0; a
    // press on the focused tab then does nothing. The action names the inner stack's key as its
    // target, because it is dispatched from the tab navigator, which has no scenes to pop itself.
    if (!isFocused) navigation.navigate(name)
    else if (stack?.index) navigation.dispatch({...StackActions.popToTop(), target: stack.key})
  }

  // The scene gets its final height at once. If it changed while the bar folds, buttons at the scene's foot
  // would move away from under the finger.
  return (
    <View style={isShown ? {height} : styles.withoutSpace}>
      <TransitionView
        aria-hidden={!isShown}
        transition={growing}
        style={[styles.bar, isShown ? [styles.raised, {height}] : styles.hidden]}
      >
        <View style={styles.tabs} role="tablist">
          {state.routes.map((route, index) => (
            <Tab
              key={route.key}
              name={route.name as TabKey}
              isFocused={index === state.index}
              onPress={() => openTab(route, index === state.index)}
            />
          ))}
        </View>
        <OfflineBanner isShown={!isConnectedToInternet} />
      </TransitionView>
    </View>
  )
}

interface TabProps {
  name: TabKey
  isFocused: boolean
  onPress: () => void
}

function Tab({name, isFocused, onPress}: TabProps) {
  const styles = useTabBarStyles()
  const {t} = useTranslation()
  const {colors, isDark} = useTheme()
  const isAuthorized = useIsAuthorized()
  const navigation = useNavigation()

  const [focusedColor, otherColor] = isDark
    ? [colors.black, colors.grey]
    : [colors.basedBlue, colors.lightGrey]
  const color = isFocused ? focusedColor : otherColor

  // For a guest, a press on any other tab opens the sign-in instead of calling onPress, so the tab
  // doesn't become focused.
  const isOpen = isAuthorized || name === 'HomeStack'

  return (
    <TouchableWithoutFeedback
      style={styles.tab}
      onPress={isOpen ? onPress : () => navigation.navigate('SignInWithEmail')}
      accessibilityRole="tab"
      accessibilityState={{selected: isFocused}}
    >
      <TavIcon name={ICONS[name]} size={rem(20)} color={color} />
      <AppText
        type="caption"
        align="center"
        numberOfLines={1}
        adjustsFontSizeToFit
        maxFontSizeMultiplier={1.2}
        style={{color}}
      >
        {t(`navigation.tabs.${name}`)}
      </AppText>
    </TouchableWithoutFeedback>
  )
}

const BANNER_LINE_HEIGHT = rem(18)
const BANNER_SPACE = rem(4)

/** The phone's own buttons leave some space below it. */
const hasRoomBelow = !!initialWindowMetrics?.insets.bottom
/**
 * With room below, 4 + 18 + 4 = 26 before scaling by rem; without it, 4 + 18 + 10 = 32, so that
 * the text keeps off the edge. TabBar adds the same value to its height, so the banner and the
 * space for it have to change together.
 */
const BANNER_HEIGHT = BANNER_SPACE + BANNER_LINE_HEIGHT + (hasRoomBelow ? BANNER_SPACE : rem(10))

/**
 * Stays mounted while online, with no height and no opacity, so that its disappearance can be
 * animated too.
 */
function OfflineBanner({isShown}: {isShown: boolean}) {
  const styles = useTabBarStyles()
  const {t} = useTranslation()

  return (
    <TransitionView
      aria-hidden={!isShown}
      // The text comes once there is space for it, and goes before the space does.
      transition={{...unfolding, transitionDelay: isShown ? [0, 125] : [125, 0]}}
      style={[
        styles.banner,
        isShown ? {height: BANNER_HEIGHT, opacity: 1} : {height: 0, opacity: 0},
      ]}
    >
      <AppText type="caption" align="center" numberOfLines={1}>
        {t('offline.youAreOffline')}
      </AppText>
    </TransitionView>
  )
}

/**
 * Moves the bar only. The view around it has no transition and jumps to its final height.
 */
const growing = {transitionProperty: 'height', transitionDuration: 200} as const
/**
 * Values are paired by position, height first and opacity second, and the delays given in
 * OfflineBanner follow the same order. On showing, height runs from 0 to 250 ms and opacity from
 * 125 to 375; on hiding it is the other way round.
 */
const unfolding: Transition = {
  transitionProperty: ['height', 'opacity'],
  transitionDuration: 250,
  transitionTimingFunction: 'ease-out',
}

/**
 * The bar is fixed to the bottom and clips its content, so it folds downwards even after the view
 * around it has lost its height. The tabs keep their own height meanwhile and are cut off rather
 * than squeezed.
 */
const useTabBarStyles = createStylesHook(colors => ({
  withoutSpace: {height: 0},
  bar: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  // Below the edge instead, it would let a browser scroll the whole app up to it.
  hidden: {height: 0, pointerEvents: 'none'},
  raised: {boxShadow: '0 0 10px rgba(0, 0, 0, 0.12)'},
  tabs: {flexDirection: 'row', height: tabbarHeight},
  tab: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: rem(2)},
  banner: {
    overflow: 'hidden',
    paddingTop: BANNER_SPACE,
  },
}))
