import {nativeAlert} from './alert'
import type {OperatorChat, OperatorChatConfig} from './operatorChat.types'

let config: OperatorChatConfig | undefined

/** Stands in for the service while the app is tried in a browser, and tells what it was given. */
export const operatorChat: OperatorChat | undefined = {
  setConfig: async next => {
    config = next
  },
  start: () => {
    if (config) nativeAlert('Operator chat (simulator)', `${config.apiHost}\n${config.showcaseId}`)
  },
}
