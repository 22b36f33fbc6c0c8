import {logOut, reLogin, type StartListening} from '@/store'
import {moveToChosenAppCode} from './reLogin'
import {signOut} from './signOut'

export function addAuthListeners(startListening: StartListening) {
  startListening({actionCreator: logOut, effect: ({payload}) => signOut(payload?.login)})
  startListening({
    actionCreator: reLogin,
    effect: ({payload}, {cancelActiveListeners, signal}) => {
      cancelActiveListeners()
      return moveToChosenAppCode(payload.prevAppCode, signal)
    },
  })
}
