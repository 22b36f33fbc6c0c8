import type {
  BottomTabNavigationEventMap,
  BottomTabNavigationOptions,
  BottomTabNavigatorProps,
  createBottomTabNavigator as createPhoneTabs,
} from '@react-navigation/bottom-tabs'
import {
  getHeaderTitle,
  Header,
  HeaderBackContext,
  SafeAreaProviderCompat,
} from '@react-navigation/elements'
import {
  createNavigatorFactory,
  NavigationProvider,
  type ParamListBase,
  type StackActionHelpers,
  type StackNavigationState,
  StackRouter,
  type StackRouterOptions,
  type TabActionHelpers,
  type TabNavigationState,
  TabRouter,
  type TabRouterOptions,
  useNavigationBuilder,
  useTheme,
} from '@react-navigation/native'
import type {
  createStackNavigator as createPhoneStack,
  StackNavigationEventMap,
  StackNavigationOptions,
  StackNavigatorProps,
} from '@react-navigation/stack'
import {
  type ComponentProps,
  type PropsWithChildren,
  useContext,
  useEffect,
  useLayoutEffect,
  useState,
} from 'react'
import {Keyboard, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {rememberFocus} from './focus'

/*
 * The phone's navigators prepare slides and swipes, which a browser doesn't show, and links, which the
 * app doesn't use: a sixth of the start. They would also take a covered scene out of the layout, so
 * that its lists lose their place, and read on as if they had reached their end.
 */

export {BaseNavigationContainer as NavigationContainer} from '@react-navigation/native'

const useStack = (props: StackNavigatorProps) =>
  useNavigationBuilder<
    StackNavigationState<ParamListBase>,
    StackRouterOptions,
    StackActionHelpers<ParamListBase>,
    StackNavigationOptions,
    StackNavigationEventMap
  >(StackRouter, props)

type Descriptor = ReturnType<typeof useStack>['descriptors'][string]

function StackNavigator(props: StackNavigatorProps) {
  const {state, descriptors, navigation, render} = useStack(props)
  return render(
    <View style={styles.fill}>
      {state.routes.map(({key}, index) => (
        <StackScene
          key={key}
          descriptor={descriptors[key] as Descriptor}
          isFirst={index === 0}
          isCovered={index !== state.index}
          onOpen={() =>
            navigation.emit({type: 'transitionEnd', data: {closing: false}, target: key})
          }
        />
      ))}
    </View>,
  )
}

export const createStackNavigator = createNavigatorFactory(
  StackNavigator,
) as unknown as typeof createPhoneStack

interface StackSceneProps {
  descriptor: Descriptor
  isFirst: boolean
  isCovered: boolean
  onOpen: () => void
}

/** The header's arrow stands alone, without the last scene's title. */
const WAY_BACK = {title: undefined, href: undefined}

function StackScene({descriptor, isFirst, isCovered, onOpen}: StackSceneProps) {
  const {options, render} = descriptor
  const wayOutOfStack = useContext(HeaderBackContext)
  const back = isFirst ? wayOutOfStack : WAY_BACK

  useEffect(() => {
    onOpen()
  }, [])
  useLayoutEffect(() => {
    if (!isCovered) return
    Keyboard.dismiss()
    // Whoever has opened the next scene with the keyboard goes on from there after Back.
    const giveFocusBack = rememberFocus()
    return () => {
      setTimeout(giveFocusBack)
    }
  }, [isCovered])

  return (
    <Layer isCovered={isCovered} style={options.cardStyle as ViewStyle}>
      {options.headerShown !== false && <SceneHeader descriptor={descriptor} back={back} />}
      <HeaderBackContext.Provider value={back}>
        <View style={styles.fill}>{render()}</View>
      </HeaderBackContext.Provider>
    </Layer>
  )
}

type HeaderProps = ComponentProps<typeof Header>

const SceneHeader = ({descriptor, back}: {descriptor: Descriptor; back: HeaderProps['back']}) => {
  const {route, navigation, options} = descriptor
  return (
    <View style={[styles.header, options.headerTransparent && styles.overContent]}>
      <NavigationProvider route={route} navigation={navigation}>
        <SafeAreaProviderCompat>
          <Header
            {...(options as HeaderProps)}
            title={getHeaderTitle(options, route.name)}
            back={back}
          />
        </SafeAreaProviderCompat>
      </NavigationProvider>
    </View>
  )
}

/** A tab is drawn when it is first shown, and stays. */
function TabNavigator({tabBar, ...props}: BottomTabNavigatorProps) {
  const {state, descriptors, navigation, render} = useNavigationBuilder<
    TabNavigationState<ParamListBase>,
    TabRouterOptions,
    TabActionHelpers<ParamListBase>,
    BottomTabNavigationOptions,
    BottomTabNavigationEventMap
  >(TabRouter, props)
  const insets = useSafeAreaInsets()

  const shownKey = state.routes[state.index]?.key ?? ''
  const [drawnKeys, setDrawnKeys] = useState([shownKey])
  if (!drawnKeys.includes(shownKey)) setDrawnKeys([...drawnKeys, shownKey])

  return render(
    <View style={styles.fill}>
      <View style={styles.fill}>
        {state.routes
          .filter(({key}) => drawnKeys.includes(key))
          .map(({key}) => (
            <Layer key={key} isCovered={key !== shownKey}>
              {descriptors[key]?.render()}
            </Layer>
          ))}
      </View>
      {tabBar?.({state, descriptors, navigation, insets} as never)}
    </View>,
  )
}

export const createBottomTabNavigator = createNavigatorFactory(
  TabNavigator,
) as unknown as typeof createPhoneTabs

function Layer({
  isCovered,
  style,
  children,
}: PropsWithChildren<{isCovered: boolean; style?: StyleProp<ViewStyle>}>) {
  const {colors} = useTheme()
  return (
    <View
      aria-hidden={isCovered}
      style={[
        styles.layer,
        {backgroundColor: colors.background},
        style,
        isCovered && styles.covered,
      ]}
    >
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  fill: {flex: 1},
  layer: {position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, overflow: 'hidden'},
  // Unlike transparency it keeps focus and screen reader away as well. What is animated makes itself
  // visible again, so it must lie beneath the shown one.
  covered: {visibility: 'hidden', zIndex: -1} as object,
  header: {zIndex: 1},
  overContent: {position: 'absolute', top: 0, right: 0, left: 0},
})
