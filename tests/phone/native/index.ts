/**
 * The phone's native side. A facility is a file here; it plays its modules by the names that the app
 * asks for (`playModule`, `playExpoModule`), and exports what a test does with it.
 */
import './globals'
import './scheduler'
import './network'
import './storage'
import './files'
import './animations'
import './worklets'
import './reanimated'
import './documents'
import './films'
import './otherApps'

import {calendarEvents} from './calendar'
import {showCode} from './camera'
import {setButtons} from './device'
import * as dialogs from './dialogs'
import * as fields from './fields'
import {keptFiles} from './files'
import * as finger from './finger'
import {countListeners} from './globals'
import * as hands from './hands'
import * as life from './life'
import {pressMarker} from './maps'
import * as messages from './messages'
import {setOnline} from './network'
import {shownPictures} from './pictures'
import {countWrites, keptStores} from './storage'
import {countRenders, placeViews, shownTree} from './tree'
import * as webView from './webView'
import {world} from './world'

export const device = {
  world,
  calendarEvents,
  countListeners,
  showCode,
  setButtons,
  setOnline,
  shownTree,
  placeViews,
  countRenders,
  countWrites,
  pressMarker,
  shownPictures,
  ...dialogs,
  ...fields,
  ...finger,
  ...hands,
  ...life,
  ...messages,
  ...webView,
  keepState: () => ({...keptStores(), ...keptFiles()}),
}

export type Device = typeof device
Object.assign(globalThis, {device})
