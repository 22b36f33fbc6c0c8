import {BackHandler} from 'react-native'
import type {Back} from './back.types'

export const onHardwareBack: Back['onHardwareBack'] = handler => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler)
  return () => subscription.remove()
}

export const exitApp: Back['exitApp'] = () => BackHandler.exitApp()
