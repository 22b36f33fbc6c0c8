import {logOut, reLogin, type StartListening} from '@/store'
import {subscribeToNetworkStatus} from '@/utils/getIsNetworkAvailable'
import {revokeLeftPushToken} from './pushToken'
import {moveToChosenAppCode} from './reLogin'
import {signOut} from './signOut'

export function addAuthListeners(startListening: StartListening) {
  subscribeToNetworkStatus(isOnline => {
    if (isOnline) revokeLeftPushToken().catch(() => {})
  })
  startListening({actionCreator: logOut, effect: ({payload}) => signOut(payload)})
  startListening({
    actionCreator: reLogin,
    effect: ({payload}, {cancelActiveListeners, signal}) => {
      cancelActiveListeners()
      return moveToChosenAppCode(payload.prevAppCode, signal)
    },
  })
}
