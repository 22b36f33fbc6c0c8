import {isCancelled, UnknownArrival} from '@/api'
import {translate} from '@/i18n'
import {showFlashMessage} from '@/utils/flashMessage'

/** Time to read the longer text, which asks the patient to call the clinic. */
const READING_TIME = 10_000

/** Says over a form, which keeps what was written, that it wasn't sent. */
export function showUnsent(failure: unknown, text = translate('errors.error')) {
  // The patient has closed the captcha, and knows that nothing was sent.
  if (isCancelled(failure)) return
  const arrival = failure instanceof UnknownArrival && {
    text: failure.message,
    duration: READING_TIME,
  }
  showFlashMessage({kind: 'danger', text, ...arrival})
}
