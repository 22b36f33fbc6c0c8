import {HeaderTitle} from '@react-navigation/elements'
import {
  createStackNavigator,
  type StackHeaderLeftProps,
  type StackNavigationOptions,
} from '@react-navigation/stack'
import {type ComponentProps, type ReactElement, useEffect, useState} from 'react'
import {useWindowDimensions} from 'react-native'
import {BackArrow, CannotRender, Guard} from '@/components'
import BUILD_FLAGS from '@/config/constants'
import {useTranslation} from '@/i18n'
import type {SceneNavigation, SceneParams, Scenes} from '@/scenes'
import {textStyles, useCommonStyles, useNavigationStyles, useTheme} from '@/theme'
import {
  ALL_SCENES,
  AUTH_SCENES,
  COMMON_SCENES,
  DEFAULT_SCENES,
  type SceneEntry,
  type SceneTable,
} from './sceneTables'

export const Stack = createStackNavigator<SceneParams>()

export const renderScenes = (table: SceneTable) =>
  Object.entries(table).map(([name, {screen}]) => (
    <Stack.Screen key={name} name={name as keyof SceneParams} getComponent={screen} />
  ))

export const renderDefaultScenes = () => renderScenes(DEFAULT_SCENES)
export const renderAuthCommonScenes = () => renderScenes(AUTH_SCENES)
export const renderCommonScenes = () =>
  renderScenes({...DEFAULT_SCENES, ...AUTH_SCENES, ...COMMON_SCENES})

const headerLeft = ({canGoBack, onPress}: StackHeaderLeftProps) => (
  <BackArrow canGoBack={canGoBack} onPress={onPress} />
)

/** A long title shrinks when letters are large. In a line higher than the header it would disappear. */
const headerTitle = (titleProps: ComponentProps<typeof HeaderTitle>) => (
  <HeaderTitle {...titleProps} adjustsFontSizeToFit maxFontSizeMultiplier={1.2} />
)

function useHeaderOptions(): Record<
  NonNullable<SceneEntry<never>['header']>,
  StackNavigationOptions
> {
  const {colors} = useTheme()
  const {fill} = useCommonStyles()
  const styles = useNavigationStyles()
  // Headers don't shrink on a narrow phone. If the line did, the name would stand higher than their buttons.
  const largeText = [textStyles.h1, {lineHeight: 30}]
  const headerTitleStyle = [largeText, styles.tabHeaderTitle, {color: colors.black}]
  const floating = [styles.headerTransparent, styles.headerWithoutBorderBottom]

  return {
    none: {headerShown: false},
    plain: {headerStyle: [styles.headerTransparent, styles.headerWhite]},
    floating: {headerTransparent: true, headerStyle: floating},
    large: {headerStyle: [styles.headerTransparent, styles.headerWhite], headerTitleStyle},
    floatingLarge: {
      headerTransparent: true,
      headerStyle: floating,
      headerTitleStyle: [fill, headerTitleStyle],
    },
  }
}

interface SceneLayoutProps {
  route: {params?: object}
  navigation: Pick<SceneNavigation, 'canGoBack' | 'goBack'>
  children: ReactElement
}

function SceneFailure({
  navigation,
  onRetry,
}: Omit<SceneLayoutProps, 'route' | 'children'> & {onRetry: () => void}) {
  // While the scene opens, the navigator doesn't know it yet.
  const [canGoBack, setCanGoBack] = useState(false)
  useEffect(() => setCanGoBack(navigation.canGoBack()), [navigation])
  return (
    <CannotRender onRetry={onRetry} onBack={canGoBack ? () => navigation.goBack() : undefined} />
  )
}

/** A scene that can't be rendered says so, and all others go on. */
export const guardScene = ({route, navigation, children}: SceneLayoutProps) => (
  <Guard
    of={route.params}
    renderFailure={retry => <SceneFailure navigation={navigation} onRetry={retry} />}
  >
    {children}
  </Guard>
)

/** What all stacks of the app have in common. */
export function useTabStackProps() {
  const {t} = useTranslation()
  const {colors} = useTheme()
  const {card} = useCommonStyles()
  const styles = useNavigationStyles()
  const headers = useHeaderOptions()
  const {width} = useWindowDimensions()

  // Not made for each scene anew: one whose options stay the same isn't rendered again.
  const headerTitleStyle = [textStyles.body, styles.headerTitle, {color: colors.black}]

  const getTitle = ({title}: Partial<SceneEntry<never>>, params: never) =>
    typeof title === 'function' ? title(params, t) : title && t(title)

  const screenOptions = ({
    route,
  }: {
    route: {name: string; params?: object}
  }): StackNavigationOptions => {
    const scene: Partial<SceneEntry<never>> = ALL_SCENES[route.name as keyof Scenes] ?? {}
    const params = route.params as never
    return {
      headerLeft,
      headerLeftContainerStyle: styles.headerLeftContainerStyle,
      headerRightContainerStyle: styles.headerRightContainerStyle,
      headerStyle: styles.headerMain,
      headerTintColor: colors.basedBlue,
      headerTitle,
      headerTitleStyle,
      cardStyle: card,
      gestureResponseDistance: width,
      // Without a title the header would show the scene's key.
      title: getTitle(scene, params) ?? '',
      ...(scene.header && headers[scene.header]),
      ...(typeof scene.options === 'function' ? scene.options(params) : scene.options),
    }
  }

  return {detachInactiveScreens: !BUILD_FLAGS.IS_IOS, screenOptions, screenLayout: guardScene}
}
