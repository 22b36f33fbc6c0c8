import {useState} from 'react'
import {type DemoAccountResult, fetchClient, SIGN_SOURCE} from '@/api'
import {getCurrentLanguage} from '@/i18n'
import {setIsDemoUser} from '@/storage/deviceFlags'
import {devSettingsRegistry, logOut, useAppDispatch} from '@/store'
import {finishSignIn} from './afterSignIn'

async function createDemoAccount() {
  const {apiPath, appCode} = devSettingsRegistry.getSelectedDevSetting()
  const answer = await fetch(`${apiPath}/auth/newDemoAccount`, {
    method: 'POST',
    headers: {
      'Content-Type': 'application/json',
      'app-code': appCode.code,
      'lang-code': getCurrentLanguage(),
    },
    body: '{}',
  })
  if (!answer.ok) throw new Error('No result from demo account creation')
  const {NEW_DEMO_USER: user}: DemoAccountResult = await answer.json()
  if (!user?.USER_NAME || !user.PASSWORD) throw new Error('Invalid demo account credentials')
  return {login: user.USER_NAME, password: user.PASSWORD}
}

async function signInAsDemoUser() {
  const credentials = await createDemoAccount()
  const {data} = await fetchClient.POST('/auth/login', {
    body: {...credentials, signSource: SIGN_SOURCE},
  })
  if (!data?.authToken || data.isPasswordExpired || data.isTwoFactorAuth) {
    throw new Error('A demo account must open without additional steps')
  }
  const {authToken, refreshToken} = data
  setIsDemoUser(true)
  await finishSignIn(credentials, {authToken, refreshToken})
}

/** Lets a guest try the app with an account of their own that the server makes up. */
export function useDemoLogin() {
  const dispatch = useAppDispatch()
  const [isLoading, setIsLoading] = useState(false)

  const demoLogin = async () => {
    setIsLoading(true)
    try {
      await signInAsDemoUser()
    } catch {
      dispatch(logOut())
    }
    setIsLoading(false)
  }

  return {demoLogin, isLoading}
}
