import {useEffect, useEffectEvent, useRef, useState} from 'react'
import {BorderlessButton} from '@/components'
import {useBiometryInfo} from '@/hooks'
import {useTranslation} from '@/i18n'
import {rem, TavIcon, useTheme} from '@/theme'
import {LogoutKey} from './LogoutKey'
import {PinCodeInput, type PinCodeInputHandle} from './PinCodeInput'
import {useOpenApp} from './useOpenApp'

/** Opens the app to whoever knows the PIN, or whose finger or face the phone knows. */
export function EnterPin({pin}: {pin: string}) {
  const {t} = useTranslation()
  const pad = useRef<PinCodeInputHandle>(null)
  const [isTyping, setIsTyping] = useState(false)
  const {isOpening, openApp} = useOpenApp()
  const {isUsable, isFace, isPrompting, prompt} = useBiometricUnlock({
    isWanted: !isTyping && !isOpening,
    onSuccess: openApp,
    onFailure: () => pad.current?.handleReset(),
  })

  return (
    <PinCodeInput
      ref={pad}
      title={`${t('common.enter')} ${t('pinCode')}`}
      isLoading={isOpening || isPrompting}
      onNumPress={() => setIsTyping(true)}
      onValidate={typed => typed === pin}
      onSubmit={openApp}
      renderLeftButton={() => <LogoutKey />}
      renderRightButton={() => isUsable && <BiometryKey isFace={isFace} onPress={prompt} />}
    />
  )
}

interface BiometricUnlock {
  /** False once the patient opens the app in another way, by typing the PIN for instance. */
  isWanted: boolean
  onSuccess: () => void
  onFailure: () => void
}

/** Starts the phone's prompt by itself, once. */
function useBiometricUnlock({isWanted, onSuccess, onFailure}: BiometricUnlock) {
  const biometry = useBiometryInfo()
  const {isAuthorizing, isAuthorized, isAuthFailed} = biometry
  const isUsable = biometry.useTouchId && biometry.isEnrolled && biometry.isSupported
  const isDue = isUsable && isWanted && !isAuthorizing && !isAuthorized && !isAuthFailed

  const prompt = () => {
    biometry.authWithBiometry()
  }
  const startPrompt = useEffectEvent(prompt)
  const succeed = useEffectEvent(onSuccess)
  // A check that doesn't work has been turned off. Then the patient may be typing the PIN already.
  const fail = useEffectEvent(() => biometry.useTouchId && onFailure())

  useEffect(() => {
    if (isDue) startPrompt()
  }, [isDue])
  useEffect(() => {
    if (isAuthorized) succeed()
  }, [isAuthorized])
  useEffect(() => {
    if (isAuthFailed) fail()
  }, [isAuthFailed])

  return {isUsable, isFace: biometry.isFaceIdSupported, isPrompting: isAuthorizing, prompt}
}

function BiometryKey({isFace, onPress}: {isFace: boolean; onPress: () => void}) {
  const {t} = useTranslation()
  const {colors} = useTheme()
  return (
    <BorderlessButton
      accessibilityLabel={t('pinAndTouchId.loginBy', {type: t(isFace ? 'faceId' : 'touchId')})}
      onPress={onPress}
    >
      <TavIcon name={isFace ? 'faceid' : 'touchid'} size={rem(35)} color={colors.grey} />
    </BorderlessButton>
  )
}
