/** The app comes and goes, and the phone's Back button. */

import {hideKeyboard} from './fields'
import {letTimersSleep, startRendering, stopRendering, tellApp} from './globals'
import {host, setTimer, wait} from './host'
import {playModule} from './modules'
import {findViews, fire} from './tree'

type State = 'active' | 'background'
let state: State = 'active'

playModule('AppState', {
  getConstants: () => ({initialAppState: 'active'}),
  getCurrentAppState: (tell: (answer: object) => void) => tell({app_state: state}),
})

export const isInFront = () => state === 'active'

export function setAppState(newState: State) {
  if (newState === state) return
  state = newState
  tellApp('appStateDidChange', {app_state: state})
  letTimersSleep(!isInFront())
}

/** Another app lies in front, such as the camera. What it gives comes shortly before the return. */
export async function inAnotherApp<Result>(work: () => Promise<Result>) {
  setAppState('background')
  await wait(1000)
  try {
    return await work()
  } finally {
    setTimer(() => setAppState('active'), 5)
  }
}

/** Android shows the app in an activity. It may end, and another one begin, while the app's code lives on. */
let activity = 1

export function startActivity() {
  activity += 10
  startRendering(activity)
  setTimer(() => setAppState('active'), 40)
}

/** Back may end it as soon as the app is in the background. */
export function endActivity(ended = activity) {
  setTimer(() => stopRendering(ended), 30)
}

/** After another size of the display Android begins a new activity, and ends the former one a moment later. */
export function replaceActivity() {
  endActivity()
  startActivity()
}

playModule('DeviceEventManager', {
  invokeDefaultBackPressHandler: () => host.note('left the app by Back'),
})

export const openWindows = () =>
  findViews(/ModalHostView$/).filter(({props}) => props.visible !== false)

/** The keyboard goes first, then a window; only then the app hears of it. */
export function pressBack() {
  if (hideKeyboard()) return
  const window = openWindows().at(-1)
  if (window) fire(window, 'topRequestClose')
  else tellApp('hardwareBackPress', null)
}
