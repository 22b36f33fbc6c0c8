import {push} from '@/platform/push'
import {setFcmToken} from '@/storage/deviceFlags'
import {applicationStore, selectIsOnboardingPassed, setFCMToken} from '@/store'
import {notificationHandler} from './notificationHandler'

const {dispatch, getState, subscribe} = applicationStore

function keepToken(token: string) {
  setFcmToken(token)
  dispatch(setFCMToken(token))
}

async function requestPermissionAndGetToken() {
  try {
    if (!(await push.requestPermission())) return
    const token = await push.getToken()
    if (token) keepToken(token)
  } catch {
    // The next start asks again.
  }
}

/** A new patient learns what the app is for before the phone asks about its messages. */
function askAfterOnboarding() {
  let wasPassed = selectIsOnboardingPassed(getState())
  subscribe(() => {
    const isPassed = selectIsOnboardingPassed(getState())
    if (isPassed && isPassed !== wasPassed) requestPermissionAndGetToken()
    wasPassed = isPassed
  })
}

/** Runs once, with the start of the app: the press that started it must not be missed. */
export async function setupPushNotifications() {
  askAfterOnboarding()
  push.onMessage(notificationHandler.handleMessage)
  push.onPress(notificationHandler.handlePress)
  push.onNewToken(keepToken)
  // Without channels the phone shows the messages all the same, in its own way.
  await push.createChannels().catch(() => {})
}

/** For the message that the app was started with. */
export async function checkInitialNotification() {
  const message = await push.getInitialPress().catch(() => undefined)
  if (message) notificationHandler.handlePress(message)
}
