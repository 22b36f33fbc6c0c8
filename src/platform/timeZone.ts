import {reloadAppAsync} from 'expo'
import {getCalendars} from 'expo-localization'
import {TextInput} from 'react-native'
import {onAppStateChange} from './appState'
import type {TimeZone} from './timeZone.types'

/** The phone's own, whatever the engine goes by. */
const getTimeZone = () => getCalendars()[0]?.timeZone

const isTyping = () => !!TextInput.State.currentlyFocusedInput()

export const onNewTimeZone: TimeZone['onNewTimeZone'] = listener => {
  const startedIn = getTimeZone()
  onAppStateChange(state => {
    if (state === 'active' && getTimeZone() !== startedIn && !isTyping()) listener()
  })
}

export const restartApp: TimeZone['restartApp'] = () => reloadAppAsync('Another time zone')
