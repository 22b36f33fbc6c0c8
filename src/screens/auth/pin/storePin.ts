import {translate} from '@/i18n'
import {setPinData} from '@/storage/session'
import {showAlert} from '@/utils/showAlert'

/** False when the phone didn't keep it; the patient has been told so then. */
export async function storePin(pin: string) {
  try {
    await setPinData(pin)
    return true
  } catch {
    showAlert(translate('errors.error'), translate('errors.somethingWentWrong'))
    return false
  }
}
