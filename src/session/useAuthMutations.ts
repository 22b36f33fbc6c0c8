import {useRef, useState} from 'react'
import {
  $api,
  type AgreementType,
  type ConfirmationCodeInfo,
  isRetryableError,
  type LoginResult,
  type RegisterNewUserBody,
  type SessionTokens,
  SIGN_SOURCE,
} from '@/api'
import {useTranslation} from '@/i18n'
import {type ConfirmVisitProps, useNavigation} from '@/scenes'
import {applicationStore, selectPendingSignInToken, setPendingSignInToken} from '@/store'
import {isPhoneValid} from '@/utils/phone'
import {formatPhone} from '@/utils/text'
import {finishSignIn} from './afterSignIn'
import {useUnlessLeft} from './useUnlessLeft'

const {dispatch, getState} = applicationStore

interface SignInValues {
  login: string
  password: string
  /** the booking to go on with */
  confirmVisitProps?: ConfirmVisitProps
}

export interface SignInResult extends SessionTokens {
  /** Another scene has been opened, which the patient must finish first. */
  requiresAction: boolean
  action?: 'change-password' | 'two-factor-auth'
  confirmVisitProps?: ConfirmVisitProps
}

export type SignUpValues = Omit<RegisterNewUserBody, 'agreementList' | 'birthDate'> & {
  phoneOrEmail: string
  birthDate?: string | null
  acceptedAgreements: Pick<AgreementType, 'agreementId'>[]
}

interface CodeRequest {
  login: string
  password: string
  /** the second factor of a sign-in; otherwise a new account is being confirmed */
  isSignIn: boolean
}

/** The contact that was typed decides whether it is an e-mail address or a phone. */
export function toRegistration({
  phoneOrEmail,
  acceptedAgreements,
  ...values
}: SignUpValues): RegisterNewUserBody {
  const isEmail = phoneOrEmail.includes('@')
  const email = isEmail ? phoneOrEmail : values.email
  const phone = isEmail ? values.phone : formatPhone(phoneOrEmail)
  const {password, lastName, firstName, middleName, gender, birthDate} = values
  const personalData = {
    email: email || undefined,
    phone: phone && isPhoneValid(phone) ? phone : undefined,
    lastName: lastName || undefined,
    firstName: firstName || undefined,
    middleName: middleName || undefined,
    gender: gender || undefined,
    birthDate: birthDate || undefined,
  }
  // What is undefined isn't sent.
  return {
    ...personalData,
    password,
    agreementList: acceptedAgreements.map(({agreementId}) => agreementId),
  }
}

/** Signing in and signing up. Every failure reaches the caller, which tells the patient. */
export function useAuthMutations() {
  const {t} = useTranslation()
  const navigation = useNavigation()
  const [confirmationCodeInfo, setConfirmationCodeInfo] = useState<ConfirmationCodeInfo>()

  const login = $api.useMutation('post', '/auth/login')
  const confirmLogin = $api.useMutation('post', '/auth/confirmLogin')
  const register = $api.useMutation('post', '/auth/registerNewUser')
  const confirmAccount = $api.useMutation('post', '/auth/confirmNewAccount')
  const requestAccountCode = $api.useMutation('post', '/auth/requestNewAccountConfirmationCode')
  /** The clinic has taken the new account's code, or its answer got lost. */
  const mayAccountBeOpen = useRef(false)
  const unlessLeft = useUnlessLeft()

  /** Without a token there is no session, whatever else the server says. */
  const readTokens = ({authToken, refreshToken}: SessionTokens = {}) => {
    if (!authToken) throw new Error(t('errors.somethingWentWrong'))
    return {authToken, refreshToken}
  }

  const sendPassword = (credentials: {login: string; password: string}): Promise<LoginResult> =>
    unlessLeft(login.mutateAsync({body: {...credentials, signSource: SIGN_SOURCE}}))

  const signIn = async ({
    password,
    confirmVisitProps,
    ...typed
  }: SignInValues): Promise<SignInResult> => {
    const credentials = {login: typed.login.trim().toLowerCase(), password}
    if (!credentials.login) throw new Error(t('SignUp.errors.blankEmail'))
    if (!password) throw new Error(t('form.enterPassword'))

    const answer = await sendPassword(credentials)
    if (answer.isPasswordExpired) {
      dispatch(setPendingSignInToken(answer.authToken))
      navigation.navigate('ChangePassword', {login: credentials.login, confirmVisitProps})
      return {requiresAction: true, action: 'change-password'}
    }

    const tokens = readTokens(answer)
    if (answer.isTwoFactorAuth) {
      const codeInfo = answer.confirmationCodeInfo
      dispatch(setPendingSignInToken(tokens.authToken))
      setConfirmationCodeInfo(codeInfo)
      navigation.navigate('ConfirmLogin', {
        ...credentials,
        shouldResendCode: false,
        confirmationCodeInfo: codeInfo,
        confirmVisitProps,
      })
      return {requiresAction: true, action: 'two-factor-auth'}
    }

    await finishSignIn(credentials, tokens, confirmVisitProps)
    return {requiresAction: false, confirmVisitProps, ...tokens}
  }

  const signUp = async (values: SignUpValues) => {
    setConfirmationCodeInfo(await register.mutateAsync({body: toRegistration(values)}))
  }

  /** The server sends a second factor's code with every sign-in. */
  const sendConfirmationCode = async ({isSignIn, ...credentials}: CodeRequest) => {
    if (isSignIn) {
      dispatch(setPendingSignInToken(readTokens(await sendPassword(credentials)).authToken))
    } else {
      await requestAccountCode.mutateAsync({body: credentials})
    }
  }

  const verifyConfirmationCode = async ({
    isSignIn,
    code,
    confirmVisitProps,
    ...credentials
  }: CodeRequest & {code: string; confirmVisitProps?: ConfirmVisitProps}) => {
    if (isSignIn) {
      const answer = await unlessLeft(
        confirmLogin.mutateAsync({
          body: {code, signSource: SIGN_SOURCE},
          headers: {authorization: `Bearer ${selectPendingSignInToken(getState())}`},
        }),
      )
      await finishSignIn(credentials, readTokens(answer), confirmVisitProps)
    } else {
      const enter = () => signIn({...credentials, confirmVisitProps})
      // A code serves once: sent again after a lost connection, the right one would be called wrong.
      if (mayAccountBeOpen.current && (await enter().catch(() => false))) return
      try {
        await confirmAccount.mutateAsync({
          body: {...credentials, confirmationCode: code, signSource: SIGN_SOURCE},
        })
        mayAccountBeOpen.current = true
      } catch (failure) {
        if (isRetryableError(failure)) mayAccountBeOpen.current = true
        throw failure
      }
      await enter()
    }
  }

  return {
    signIn,
    signUp,
    sendConfirmationCode,
    verifyConfirmationCode,
    isLoading: [login, confirmLogin, register, confirmAccount, requestAccountCode].some(
      ({isPending}) => isPending,
    ),
    confirmationCodeInfo,
  }
}
