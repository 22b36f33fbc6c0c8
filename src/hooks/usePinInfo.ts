import {useEffect, useState} from 'react'
import {getPinData, removePinData, setPinData} from '@/storage/session'
import nextFrame from '@/utils/nextFrame'

/** The screens fade in from then on. */
const SETTLING_TIME = 300

/** The PIN that locks the app, read once for each screen. */
export function usePinInfo() {
  const [pin, setPin] = useState('')
  const [isPinLoaded, setIsPinLoaded] = useState(false)
  const [isPinUnreadable, setIsPinUnreadable] = useState(false)
  const [isAuthorizing, setIsAuthorizing] = useState(false)

  useEffect(() => {
    const load = async () => {
      setPin((await getPinData()) ?? '')
      await nextFrame({withSetTimeout: true, timeoutTime: SETTLING_TIME})
      setIsPinLoaded(true)
    }
    load().catch(() => setIsPinUnreadable(true))
  }, [])

  return {
    pin,
    isPinLoaded,
    /** There may be a PIN: offer to sign out, never to set one. */
    isPinUnreadable,
    isPinSet: pin !== '',
    isUsing: pin !== '',
    /** Rejects when the phone didn't keep it. */
    setNewPin: async (newPin: string) => {
      await setPinData(newPin)
      setPin(newPin)
    },
    removePin: async () => {
      await removePinData()
      setPin('')
    },
    /** For the screen to tell that it is signing the patient in. */
    isAuthorizing,
    setIsAuthorizing,
  }
}
