import {useRef, useState} from 'react'
import {useBiometryInfo} from '@/hooks'
import {useTranslation} from '@/i18n'
import {BiometryOffer} from './BiometryOffer'
import {LogoutKey} from './LogoutKey'
import {PinCodeInput, type PinCodeInputHandle} from './PinCodeInput'
import {storePin} from './storePin'
import {useOpenApp} from './useOpenApp'

/** Has the patient choose a PIN and offers to unlock by finger or face from now on. */
export function ChoosePin() {
  const {t} = useTranslation()
  const pad = useRef<PinCodeInputHandle>(null)
  const {isOpening, openApp} = useOpenApp()
  const {isEnrolled, isSupported, useTouchId, useTouchIdAsked, ...biometry} = useBiometryInfo()
  /** Waits for the answer to the offer. */
  const [chosenPin, setChosenPin] = useState<string>()
  const hasOffer = isEnrolled && isSupported && !useTouchId && !useTouchIdAsked

  const finish = async (pin: string, isBiometryWanted: boolean) => {
    setChosenPin(undefined)
    if (!(await storePin(pin))) return pad.current?.handleReset()
    // The app opens even if this fails, since the patient has just typed the PIN twice.
    if (isBiometryWanted) await biometry.handleUseBiometry(true)
    await openApp()
  }

  return (
    <>
      <PinCodeInput
        ref={pad}
        repeat
        title={`${t('common.set')} ${t('pinCode')}`}
        repeatTitle={`${t('common.repeat')} ${t('pinCode')}`}
        isLoading={isOpening || biometry.isAuthorizing}
        onSubmit={pin => (hasOffer ? setChosenPin(pin) : finish(pin, false))}
        renderLeftButton={() => <LogoutKey />}
      />
      <BiometryOffer
        isVisible={chosenPin !== undefined}
        isFace={biometry.isFaceIdSupported}
        onAnswer={isWanted => chosenPin && finish(chosenPin, isWanted)}
      />
    </>
  )
}
