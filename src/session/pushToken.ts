import {push} from '@/platform/push'
import {
  getIsPushTokenLeft,
  removeFcmToken,
  setFcmToken,
  setIsPushTokenLeft,
} from '@/storage/deviceFlags'
import {applicationStore, setFCMToken} from '@/store'
import {inTime} from './attempt'

async function revoke() {
  await push.deleteToken()
  // What it has brought since the patient left.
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
 * A patient who has left goes on getting messages on this device until its token is revoked, and that
 * takes a connection. So it is owed from the sign-out on, and tried again until it is done.
 */
export async function revokeLeftPushToken() {
  if (!getIsPushTokenLeft()) return
  revoking ??= inTime(revoke(), LONGEST_REVOKING).finally(() => {
    revoking = undefined
  })
  await revoking
}

/** For the patient who is signed in now: never the token of the one before. */
export async function getOwnPushToken() {
  await revokeLeftPushToken()
  return push.getToken()
}
