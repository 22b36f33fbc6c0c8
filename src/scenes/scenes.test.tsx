/*
 * Mounts a small navigator tree, tabs inside a modal root stack, wires it to `navigationService`,
 * and checks which scenes Back would lead through after a series of actions. A test calls
 * `renderApp`, passes its actions to `go`, and compares `shownPath`, which is read from the root
 * state. The navigator ref, the spacing timers and the queue belong to the service's module, so
 * they are shared by the tests.
 */
import {createBottomTabNavigator} from '@react-navigation/bottom-tabs'
import {
  NavigationContainer,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native'
import {createStackNavigator} from '@react-navigation/stack'
import {act, render} from '@testing-library/react'
import {navigationService, openTab, type SceneNavigation, useNavigation} from '.'
import {openScene} from './openScene'

/** The navigation object of the scene that was rendered last. */
let screen: SceneNavigation

function Scene() {
  screen = useNavigation()
  return null
}

const Stack = createStackNavigator()
const Tabs = createBottomTabNavigator()

/**
 * These stand in each tab's stack, so `getTabOfScene` finds no tab for them and they open in the
 * shown tab. The first name in each list below is its stack's initial scene.
 */
const COMMON_SCENES = ['VisitInfo', 'Doctor', 'ClinicInfo', 'Notifications']
const SCENES = {
  HomeStack: ['Home', ...COMMON_SCENES],
  MedCardStack: ['MedCard', ...COMMON_SCENES],
  ProfileStack: ['ProfileHome', 'Settings', ...COMMON_SCENES],
  EditProfileStack: ['EditProfile'],
}

const InnerStack = ({route}: {route: {name: string}}) => (
  <Stack.Navigator>
    {SCENES[route.name as keyof typeof SCENES].map(name => (
      <Stack.Screen key={name} name={name} component={Scene} />
    ))}
  </Stack.Navigator>
)

const MainTabs = () => (
  <Tabs.Navigator>
    <Tabs.Screen name="HomeStack" component={InnerStack} />
    <Tabs.Screen name="MedCardStack" component={InnerStack} />
    <Tabs.Screen name="ProfileStack" component={InnerStack} />
  </Tabs.Navigator>
)

const renderApp = () =>
  render(
    <NavigationContainer
      ref={navigationService.navigatorRef}
      onStateChange={navigationService.onNavigationStateChange}
      onUnhandledAction={navigationService.onUnhandledAction}
    >
      <Stack.Navigator screenOptions={{presentation: 'modal'}}>
        <Stack.Screen name="MainTabs" component={MainTabs} />
        <Stack.Screen name="EditProfileStack" component={InnerStack} />
      </Stack.Navigator>
    </NavigationContainer>,
  )

type AnyState = NavigationState | PartialState<NavigationState>

/** The scenes that Back would lead through, the shown one last. */
const pathTo = (state?: AnyState): string[] => {
  if (!state) return []
  const shown = state.routes[state.index ?? 0]
  // Only a stack adds scenes below the shown one; earlier tabs are skipped. With VisitInfo over
  // Home, the root and the tabs add nothing and the inner stack gives Home > VisitInfo. Under a
  // modal scene the root adds MainTabs.
  const below =
    state.type === 'stack' ? state.routes.slice(0, state.index).map(({name}) => name) : []
  return [...below, ...(shown?.state ? pathTo(shown.state) : [shown?.name ?? ''])]
}
const shownPath = () => pathTo(navigationService.navigatorRef.current?.getRootState()).join(' > ')

/**
 * Each action gets its own `act`, so the navigators it mounts and the state change it causes are
 * in place before the next one is dispatched.
 */
const go = (...actions: (() => void)[]) => {
  for (const action of actions) act(action)
}
/**
 * Dispatches directly, past the spacing of `navigationService.navigate`, which would delay or drop
 * calls made this close together.
 */
const open = (scene: Parameters<typeof openScene>[0], params?: object) => () =>
  navigationService.navigatorRef.current?.dispatch(openScene(scene, params))

// Some rows need `onUnhandledAction`. Settings belongs to ProfileStack, so it is sent through
// MainTabs, and `initial: false` puts ProfileHome below it. VisitInfo belongs to no single tab, so
// from the modal scene it goes to the tab shown underneath, MedCardStack.
test.each([
  ['a scene is put on top', [open('VisitInfo'), open('Doctor')], 'Home > VisitInfo > Doctor'],
  [
    'an open scene is gone back to',
    [open('VisitInfo'), open('Doctor'), open('VisitInfo')],
    'Home > VisitInfo',
  ],
  [
    'the home scene is found from another tab',
    [open('MedCardStack'), open('VisitInfo'), open('Home')],
    'Home',
  ],
  [
    'a scene of a tab never shown lies over its first scene',
    [open('Settings')],
    'ProfileHome > Settings',
  ],
  [
    'so does a scene named with its tab',
    [open('MedCardStack', {screen: 'Doctor'})],
    'MedCard > Doctor',
  ],
  [
    'a modal scene gives way',
    [open('MedCardStack'), open('EditProfileStack'), open('VisitInfo')],
    'MedCard > VisitInfo',
  ],
  [
    'so it does for a scene named with its tab',
    [open('EditProfileStack'), open('MedCardStack', {screen: 'VisitInfo', params: {visitId: 1}})],
    'MedCard > VisitInfo',
  ],
])('%s', (_, actions, path) => {
  renderApp()
  go(...actions)
  expect(shownPath()).toBe(path)
})

test('opening a scene that no stack has changes nothing, and logs an error for the developer', () => {
  const consoleError = jest.spyOn(console, 'error').mockImplementation()
  renderApp()
  // LoginReg has no tab and the shown tab's stack lacks it, so the handler logs and returns before
  // dispatching anything.
  go(open('EditProfileStack'), open('LoginReg'))
  expect(shownPath()).toBe('MainTabs > EditProfile')
  expect(consoleError).toHaveBeenCalledWith(expect.stringContaining('LoginReg'))
  consoleError.mockRestore()
})

test('a screen opens scenes in the same way', () => {
  renderApp()
  go(
    () => screen.navigate('VisitInfo', {visitId: 1}),
    () => screen.navigate('Home'),
  )
  expect(shownPath()).toBe('Home')
})

test('a scene that is pushed twice in a hurry stands there once, another record’s upon it', () => {
  renderApp()
  // Each call builds a new `clinic` object, so two pushes of 1 are equal in content but not in
  // identity.
  const push = (id: number) => () => screen.push('ClinicInfo', {clinic: {id}})
  go(push(1), push(1))
  expect(shownPath()).toBe('Home > ClinicInfo')
  go(push(2))
  expect(shownPath()).toBe('Home > ClinicInfo > ClinicInfo')
})

test.each<[string, (own: SceneNavigation) => void, string]>([
  ['leaves', own => own.leave(), 'Home > ClinicInfo > Notifications'],
  ['leaves with what led to it', own => own.leaveFlow(), 'Home > Notifications'],
  [
    'is replaced',
    own => own.replace('Doctor', {doctorId: 1}),
    'Home > ClinicInfo > Doctor > Notifications',
  ],
])('a scene that another one covers %s, and the other stays', (_, change, path) => {
  renderApp()
  go(open('ClinicInfo'), open('VisitInfo'))
  // Must be taken before Notifications opens, because rendering that scene overwrites `screen`.
  const own = screen
  go(open('Notifications'), () => change(own))
  expect(shownPath()).toBe(path)
})

test('a press of Back that has to wait closes only the scene it was made in', () => {
  jest.useFakeTimers()
  renderApp()
  // The first press closes Doctor at once. The second falls within the interval and waits, holding
  // the key of VisitInfo, which is shown by then.
  go(open('VisitInfo'), open('Doctor'), navigationService.goBack, navigationService.goBack)
  expect(shownPath()).toBe('Home > VisitInfo')
  // 2000 ms outlasts the interval on either platform. When the waiting press runs, Notifications
  // is shown, its key differs, and nothing closes.
  go(open('Notifications'), () => jest.advanceTimersByTime(2000))
  expect(shownPath()).toBe('Home > VisitInfo > Notifications')
  jest.useRealTimers()
})

test('opening a tab leaves both tabs at their first scenes', () => {
  renderApp()
  // MedCardStack is popped to MedCard before the switch, and opening Home pops the VisitInfo left
  // in HomeStack. Returning to MedCardStack below shows that the first pop took place.
  go(open('VisitInfo'), open('MedCardStack'), open('VisitInfo'), open('Doctor'), () =>
    openTab('Home'),
  )
  expect(shownPath()).toBe('Home')
  go(open('MedCardStack'))
  expect(shownPath()).toBe('MedCard')
})

test('what is asked for before there is a navigator happens once there is one', () => {
  jest.useFakeTimers()
  navigationService.navigate('VisitInfo', {visitId: 1})
  // The queue is tried every 100 ms and keeps its action while there is no navigator. The later
  // push joins it without starting a second timer, and each try sends one action, hence the two
  // steps of 100 ms below.
  jest.advanceTimersByTime(5000)
  navigationService.push('Notifications')
  renderApp()
  act(() => jest.advanceTimersByTime(100))
  expect(shownPath()).toBe('Home > VisitInfo')
  act(() => jest.advanceTimersByTime(100))
  expect(shownPath()).toBe('Home > VisitInfo > Notifications')
  jest.useRealTimers()
})
