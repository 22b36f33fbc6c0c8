import {useState} from 'react'
import {type DemoAccountResult, exchange, fetchClient, SIGN_SOURCE, showApiError} from '@/api'
import {getCurrentLanguage, translate} from '@/i18n'
import {setIsDemoUser} from '@/storage/deviceFlags'
import {devSettingsRegistry, logOut, useAppDispatch} from '@/store'
import {finishSignIn} from './afterSignIn'

async function createDemoAccount() {
  const {apiPath, appCode} = devSettingsRegistry.getSelectedDevSetting()
  const answer = await exchange({
    url: `${apiPath}/auth/newDemoAccount`,
    method: 'POST',
    headers: new Headers({
      'Content-Type': 'application/json',
      'app-code': appCode.code,
      'lang-code': getCurrentLanguage(),
    }),
    body: '{}',
  })
  const {NEW_DEMO_USER: user} = (answer.body ?? {}) as Partial<DemoAccountResult>
  if (!user?.USER_NAME || !user.PASSWORD) throw new Error(translate('errors.somethingWentWrong'))
  return {login: user.USER_NAME, password: user.PASSWORD}
}

async function signInAsDemoUser() {
  const credentials = await createDemoAccount()
  const {data} = await fetchClient.POST('/auth/login', {
    body: {...credentials, signSource: SIGN_SOURCE},
  })
  // A demo account has to open without a code or a new password.
  if (!data?.authToken || data.isPasswordExpired || data.isTwoFactorAuth) {
    throw new Error(translate('errors.somethingWentWrong'))
  }
  const {authToken, refreshToken} = data
  await finishSignIn(credentials, {authToken, refreshToken})
  setIsDemoUser(true)
}

/** Lets a guest try the app with an account of their own that the server makes up. */
export function useDemoLogin() {
  const dispatch = useAppDispatch()
  const [isLoading, setIsLoading] = useState(false)

  const demoLogin = async () => {
    setIsLoading(true)
    try {
      await signInAsDemoUser()
    } catch (failure) {
      dispatch(logOut())
      showApiError(failure)
    }
    setIsLoading(false)
  }

  return {demoLogin, isLoading}
}
