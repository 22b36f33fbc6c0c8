import {lockPortrait, unlockOrientation} from '@/platform/screen'
import {type StartListening, setIsCallActive, setIsCallHidden} from '@/store'

/** The screen may turn with the phone only while a call is shown again after it was hidden. */
export function addTelemedListeners(startListening: StartListening) {
  startListening({
    actionCreator: setIsCallHidden,
    effect: ({payload}) => {
      if (payload.isCallHidden) lockPortrait()
      else unlockOrientation()
    },
  })
  startListening({actionCreator: setIsCallActive, effect: () => void lockPortrait()})
}
