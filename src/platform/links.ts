/*
 * Hands addresses to the phone's system, and drops what `openURL` resolves to.
 */
import {Linking} from 'react-native'
import type {Links} from './links.types'

export const openLink: Links['openLink'] = async address => {
  await Linking.openURL(address)
}

export const canOpenLink: Links['canOpenLink'] = address => Linking.canOpenURL(address)

export const openAppSettings: Links['openAppSettings'] = () => Linking.openSettings()
