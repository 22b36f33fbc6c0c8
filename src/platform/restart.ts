import {reloadAppAsync} from 'expo'
import {getCalendars} from 'expo-localization'
import {TextInput} from 'react-native'
import type {Restart} from './restart.types'

export const getTimeZone: Restart['getTimeZone'] = () => getCalendars()[0]?.timeZone

export const isTyping: Restart['isTyping'] = () => !!TextInput.State.currentlyFocusedInput()

export const restartApp: Restart['restartApp'] = () => reloadAppAsync()
