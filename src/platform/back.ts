import {BackHandler} from 'react-native'
import type {Back} from './back.types'

const overlayHandlers: (() => boolean)[] = []

const isTakenByOverlay = () => [...overlayHandlers].reverse().some(handler => handler())

export const onHardwareBack: Back['onHardwareBack'] = (handler, {isOverlay = false} = {}) => {
  if (isOverlay) overlayHandlers.push(handler)
  // React Native asks the newest handler first and knows no overlays, so each handler asks them first.
  const subscription = BackHandler.addEventListener(
    'hardwareBackPress',
    () => isTakenByOverlay() || (!isOverlay && handler()),
  )
  return () => {
    subscription.remove()
    if (isOverlay) overlayHandlers.splice(overlayHandlers.lastIndexOf(handler), 1)
  }
}

export const exitApp: Back['exitApp'] = () => BackHandler.exitApp()
