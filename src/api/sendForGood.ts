import {translate} from '@/i18n'
import {getIsNetworkAvailable} from '@/utils/getIsNetworkAvailable'
import {getErrorStatus, isCancelled, isNetworkFailure, isRetryableError} from './errors'

const SECOND = 1000
/** A clinic that is silent for longer has mostly done its work, and the answer got lost. */
const USUAL_WAIT = 30 * SECOND
const SECOND_LOOK = 4 * SECOND

const pause = (time: number) => new Promise(resolve => setTimeout(resolve, time))

/**
 * Sends a change that can't be taken back, such as a booking, a payment or a cancelling.
 *
 * A failure doesn't say that nothing has happened: the connection breaks with the answer under way, a
 * gateway gives up before the clinic does, and a request that the platform has repeated by itself is
 * refused the second time. Told as a failure, the change would be made twice. So `findDone` asks the
 * clinic what has become of it, after each failure and once when the answer is late.
 */
export function sendForGood<Done>(
  send: () => Promise<Done>,
  findDone: () => Promise<Done | undefined>,
): Promise<Done> {
  /** Null when the clinic can't be asked. */
  const look = () => findDone().catch(() => null)

  const lookAfter = async (failure: unknown) => {
    // Nothing was sent when the patient has closed the captcha, and nobody waits after a sign-out.
    if (isCancelled(failure)) throw failure
    // After a refusal nothing more happens. After any other failure the clinic may still be at work.
    const isRefusal = !isRetryableError(failure)
    let done = await look()
    if (!done && !isRefusal) {
      await pause(SECOND_LOOK)
      done = await look()
    }
    if (done) return done
    throw done === null && !isRefusal ? new Error(translate('errors.unknownOutcome')) : failure
  }

  return new Promise((resolve, reject) => {
    const whenLate = setTimeout(async () => {
      const done = await look()
      if (done) resolve(done)
    }, USUAL_WAIT)
    send()
      .catch(lookAfter)
      .finally(() => clearTimeout(whenLate))
      .then(resolve, reject)
  })
}

const GATEWAY_TIMEOUT = 504

/** It isn't known whether the clinic has got the letter. The error's message says so. */
export class UnknownArrival extends Error {
  constructor() {
    super(translate('errors.unknownArrival'))
  }
}

/**
 * Sends what the clinic's staff read and nobody can look up afterwards. When the answer got lost, a
 * "try again" would send it twice.
 */
export async function sendLetter<Done>(send: () => Promise<Done>): Promise<Done> {
  const mayArrive = getIsNetworkAvailable()
  try {
    return await send()
  } catch (failure) {
    const isAnswerLost = isNetworkFailure(failure) || getErrorStatus(failure) === GATEWAY_TIMEOUT
    throw mayArrive && isAnswerLost ? new UnknownArrival() : failure
  }
}
