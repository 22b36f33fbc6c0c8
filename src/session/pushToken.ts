import {push} from '@/platform/push'
import {
  getIsPushTokenLeft,
  removeFcmToken,
  setFcmToken,
  setIsPushTokenLeft,
} from '@/storage/deviceFlags'
import {applicationStore, setFCMToken} from '@/store'
import {inTime} from '@/utils/inTime'

async function revoke() {
  await push.deleteToken()
  // The messages that have come since the sign-out.
  await push.removeShown()
  setIsPushTokenLeft(false)
  removeFcmToken()
  const token = await push.getToken()
  if (!token) return
  setFcmToken(token)
  applicationStore.dispatch(setFCMToken(token))
}

/** The push service may never answer, and the next patient waits for a token of their own. */
const LONGEST_REVOKING = 30_000

let revoking: Promise<unknown> | undefined

/**
 * After a sign-out the patient's messages still come to this device until its token is revoked, which
 * needs a connection. So the device remembers it, and this is tried again until it succeeds.
 */
export async function revokeLeftPushToken() {
  if (!getIsPushTokenLeft()) return
  revoking ??= inTime(revoke(), LONGEST_REVOKING).finally(() => {
    revoking = undefined
  })
  await revoking
}

/** A token for the patient who is signed in now, never the former patient's. */
export async function getOwnPushToken() {
  await revokeLeftPushToken()
  return push.getToken()
}
