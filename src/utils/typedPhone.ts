import {fitToMask, toMask} from './inputMask'
import {formatPhoneString} from './phone'

/** A complete number of our own country. From then on the field keeps the form of such a number. */
export interface HeldPhone {
  shown: string
  mask: string
  /** What the user had typed when it was recognised. */
  typed: string
}

const OWN_COUNTRY = '+7'
const countDigits = (text: string) => text.replace(/\D/g, '').length

/** The text typed behind the held number, if it shows that this is no number of our own country. */
function getContinuation(typed: string, {shown, typed: before}: HeldPhone) {
  const added = typed.startsWith(shown) ? typed.slice(shown.length) : ''
  const isMail = /[^\d\s()+-]/.test(added)
  // Ten digits without a country may also begin a longer foreign number.
  const isLongerNumber = /\d/.test(added) && countDigits(before) < countDigits(shown)
  return isMail || isLongerNumber ? added : ''
}

/** What a field for phones shows after the user's change. */
export function writeTypedPhone(typed: string, held?: HeldPhone): {text: string; held?: HeldPhone} {
  const isStillOwn = held !== undefined && typed.startsWith(OWN_COUNTRY)
  const continuation = isStillOwn && getContinuation(typed, held)
  if (continuation) return {text: held.typed + continuation}

  const candidate = isStillOwn ? fitToMask(typed, held.mask) : typed
  const {phone, isValid} = formatPhoneString(candidate)
  if (!isValid) return {text: candidate, held: isStillOwn ? held : undefined}
  // Foreign numbers differ in length: a mask would not let them be finished.
  if (!phone.startsWith(`${OWN_COUNTRY} `)) return {text: phone}
  return {text: phone, held: {shown: phone, mask: toMask(phone), typed: isStillOwn ? phone : typed}}
}
