import {lockPortrait, unlockOrientation} from '@/platform/screen'
import {type StartListening, setIsCallActive, setIsCallHidden} from '@/store'

/** Only a call that was brought back may turn with the phone. */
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
