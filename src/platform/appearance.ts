/*
 * Hands the scheme to React Native, which applies it to the app.
 */
import {Appearance} from 'react-native'
import type {PhoneAppearance} from './appearance.types'

export const setColorScheme: PhoneAppearance['setColorScheme'] = scheme =>
  Appearance.setColorScheme(scheme)
