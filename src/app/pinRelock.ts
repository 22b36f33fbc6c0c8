import {Keyboard} from 'react-native'
import {getIsPinSkipped} from '@/storage/deviceFlags'
import {applicationStore, selectIsPinPassed, setIsPinPassed} from '@/store'
import {onReturn} from './onReturn'

/** Whoever comes back to the app after ten minutes owes the PIN again. */
export const lockAfterAbsence = () =>
  onReturn(wasLong => {
    if (!wasLong || getIsPinSkipped() || !selectIsPinPassed(applicationStore.getState())) return
    // The keyboard would cover the PIN's digits, and its field is about to close.
    Keyboard.dismiss()
    applicationStore.dispatch(setIsPinPassed(false))
  })
