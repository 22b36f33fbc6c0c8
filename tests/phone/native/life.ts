/** The app comes and goes, and the phone's Back button. */

import {hideKeyboard} from './fields'
import {tellApp} from './globals'
import {host} from './host'
import {playModule} from './modules'
import {findViews, fire} from './tree'

type State = 'active' | 'background'
let state: State = 'active'

playModule('AppState', {
  getConstants: () => ({initialAppState: 'active'}),
  getCurrentAppState: (tell: (answer: object) => void) => tell({app_state: state}),
})

export function setAppState(newState: State) {
  state = newState
  tellApp('appStateDidChange', {app_state: state})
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
