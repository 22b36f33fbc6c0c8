import {AccessibilityInfo} from 'react-native'
import type {IconName} from '@/theme'
import {makeObservable} from './observable'

export type FlashKind = 'default' | 'success' | 'warning' | 'danger'

export interface FlashMessage {
  text: string
  kind?: FlashKind
  icon?: IconName
  /** Replace the colours of the kind. */
  colors?: {background: string; text: string; icon: string}
  /** How long it stays, in milliseconds. */
  duration?: number
}

const shown = makeObservable<FlashMessage | undefined>(undefined)
let hideTimer: ReturnType<typeof setTimeout> | undefined

function show(message: FlashMessage | undefined) {
  clearTimeout(hideTimer)
  shown.set(message)
}

/** A short note at the top of the screen that goes by itself. A newer one takes its place. */
export function showFlashMessage(message: FlashMessage) {
  show({...message})
  // Android reads no role "alert" aloud.
  AccessibilityInfo.announceForAccessibility(message.text)
  hideTimer = setTimeout(hideFlashMessage, message.duration ?? 3000)
}

export const hideFlashMessage = () => show(undefined)

/** Used by `FlashMessageHost`, which renders the messages. */
export const flashMessages = {getShown: shown.get, subscribe: shown.subscribe}
