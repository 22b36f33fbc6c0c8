import {setPatientPresence} from '@/storage/deviceFlags'
import {setSession} from '@/storage/session'
import {type StartListening, setTokens} from '@/store'

/** Keeps the token pair on the device, wherever it came from. */
export const addApiListeners = (startListening: StartListening) =>
  startListening({
    actionCreator: setTokens,
    effect: async ({payload}) => {
      if (!payload.authToken) return
      setPatientPresence('signedIn')
      await setSession(payload)
    },
  })
