import {
  type NavigationAction,
  type NavigationContainerRef,
  type NavigationState,
  type PartialState,
  StackActions,
} from '@react-navigation/native'
import {createRef} from 'react'
import {type ActiveRoute, getActiveRouteFromState} from './activeRoute'
import {openScene} from './openScene'
import type {SceneArguments, SceneParams} from './params'
import {navDebounce} from './spacing'
import {getTabOfScene} from './tabs'

const QUEUE_INTERVAL = 100

const navigatorRef = createRef<NavigationContainerRef<SceneParams>>()

/** False while the start screen, onboarding and the like fill the app. */
const isAvailable = () => navigatorRef.current?.getRootState() !== undefined

/** What was asked for while no navigator was mounted, oldest first. */
const queue: NavigationAction[] = []

function drainQueue() {
  const next = isAvailable() && queue.shift()
  if (next) navigatorRef.current?.dispatch(next)
  if (queue.length) setTimeout(drainQueue, QUEUE_INTERVAL)
}

function dispatchOrQueue(action: NavigationAction) {
  if (isAvailable()) navigatorRef.current?.dispatch(action)
  else if (queue.push(action) === 1) setTimeout(drainQueue, QUEUE_INTERVAL)
}

/** A press that had to wait closes only the scene in which it was made, not one that has opened meanwhile. */
const goBackFrom = navDebounce((scene?: string) => {
  if (scene !== navigationService.route.key) return
  if (navigatorRef.current?.canGoBack()) navigatorRef.current.goBack()
})

/** Moves between scenes, for code outside screens. Screens use `useNavigation`. */
export const navigationService = {
  /** Filled by the root's navigation container. */
  navigatorRef,

  /** The container's `ref`. In a new activity, the old container unmounts after the new one has mounted. */
  takeNavigator: (navigator: typeof navigatorRef.current) => {
    navigatorRef.current = navigator
    return () => {
      if (navigatorRef.current === navigator) navigatorRef.current = null
    }
  },

  /** The scene that is shown. */
  route: {index: 0} as ActiveRoute,

  isAvailable,

  /** The telemedicine tab isn't there for everybody. */
  hasTab: (tab: string) =>
    !!navigatorRef.current
      ?.getRootState()
      ?.routes.find(({name}) => name === 'MainTabs')
      ?.state?.routeNames?.includes(tab),

  navigate: navDebounce((...[scene, params]: SceneArguments) =>
    dispatchOrQueue(openScene(scene, params)),
  ),

  dispatch: navDebounce(dispatchOrQueue),

  /** Drops the actions that wait for a navigator. */
  forgetQueue: () => {
    queue.length = 0
  },

  replace: (...[scene, params]: SceneArguments) =>
    navigationService.dispatch(StackActions.replace(scene, params)),

  push: (...[scene, params]: SceneArguments) =>
    navigationService.dispatch(StackActions.push(scene, params)),

  popToTop: () => {
    if (navigationService.route.index) navigationService.dispatch(StackActions.popToTop())
  },

  goBack: () => goBackFrom(navigationService.route.key),

  /** Takes effect at once: neither spaced nor queued. */
  reset: (state: {index?: number; routes: {name: keyof SceneParams}[]}) =>
    navigatorRef.current?.reset(state as PartialState<NavigationState>),

  onNavigationStateChange: (state?: NavigationState) => {
    navigationService.route = getActiveRouteFromState(state) ?? navigationService.route
  },

  /**
   * React Navigation looks for a scene only in the navigators around the shown one. A scene of another tab,
   * or a tab's scene when a modal one is shown, is opened through the tabs.
   */
  onUnhandledAction: ({type, payload}: Readonly<NavigationAction>) => {
    if (type !== 'NAVIGATE') return
    const {name: scene, params} = payload as {name: string; params?: object}
    const tabs = navigatorRef.current
      ?.getRootState()
      ?.routes.find(({name}) => name === 'MainTabs')?.state
    const shownTab = tabs?.routes[tabs.index ?? 0]

    const tab = getTabOfScene(scene)
    const isInAnotherTab = tab !== undefined && tabs?.routeNames?.includes(tab)
    const isInShownTab = shownTab?.state?.routeNames?.includes(scene)
    if (!isInAnotherTab && !isInShownTab) {
      // While the PIN is owed there are no tabs, and no scene may open.
      if (__DEV__ && tabs) console.error(`No stack that can be reached has the scene ${scene}`)
      return
    }

    navigatorRef.current?.dispatch(
      openScene('MainTabs', {
        screen: tab ?? shownTab?.name,
        params: tab === scene ? params : {screen: scene, params},
      }),
    )
  },
}
