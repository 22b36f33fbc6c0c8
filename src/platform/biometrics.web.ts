import {nativeAlert} from './alert'
import {type Biometrics, BiometryMethod} from './biometrics.types'

export {BiometryMethod}

/**
 * A page has no such sensor. To try what the app does with one, write "TouchID" or "FaceID" under
 * this key of the page's local storage: an alert then asks how the check ends.
 */
const PRETENDED_METHOD = 'pretendedBiometrics'

const getMethod = () => {
  const method = localStorage.getItem(PRETENDED_METHOD)
  return Object.values(BiometryMethod).find(known => known === method)
}

export const biometrics: Biometrics = {
  isEnrolled: async () => getMethod() !== undefined,
  getMethod: async () => getMethod(),
  hasOnlyDeviceSecret: async () => false,
  authenticate: (promptMessage, cancelLabel) =>
    new Promise(resolve => {
      nativeAlert(promptMessage, undefined, [
        {text: cancelLabel, style: 'cancel', onPress: () => resolve(false)},
        {text: 'OK', onPress: () => resolve(true)},
      ])
    }),
}
