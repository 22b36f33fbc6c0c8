/*
 * Takes the time zone from the phone's first calendar, and restarts through Expo's reload.
 */
import {reloadAppAsync} from 'expo'
import {getCalendars} from 'expo-localization'
import type {Restart} from './restart.types'

export const getTimeZone: Restart['getTimeZone'] = () => getCalendars()[0]?.timeZone

export const restartApp: Restart['restartApp'] = () => reloadAppAsync()
