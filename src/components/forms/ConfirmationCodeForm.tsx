/*
 * Takes a code of fixed length, submits it without a button and offers a new one after a wait. The
 * owner holds the code, the error and the loading flag; the form itself holds only the countdown
 * and whether the patient has typed since the last submission. Typing completes the code, an
 * effect submits it once, and if an error comes back another effect shakes the cells and empties
 * them.
 */
import {type Ref, useEffect, useEffectEvent, useState} from 'react'
import {type StyleProp, StyleSheet, type TextInput, View, type ViewStyle} from 'react-native'
import Animated from 'react-native-reanimated'
import type {ConfirmationCodeInfo} from '@/api/schema'
import {useTimer} from '@/hooks/useTimer'
import {useTranslation} from '@/i18n'
import {AppText, rem} from '@/theme'
import {GradientButton} from '../buttons/GradientButton'
import {CodeInput} from '../fields/CodeInput'
import {KeyboardAwareScroll} from '../pages/KeyboardAwareScroll'
import {Loader} from '../signs/Loader'
import {formStyles} from './formStyles'
import {SHAKE_DURATION, useShake} from './useShake'

/**
 * Sets both the number of cells and the length that triggers the submission, so the two can't
 * disagree.
 */
const CODE_LENGTH = 5

export interface ConfirmationCodeFormProps {
  /** The code field. */
  ref?: Ref<TextInput>
  code?: string
  onChangeCode: (code: string) => void
  /** A complete code has been typed. */
  onSubmit: () => void
  onResendCode: () => void
  /** Seconds until a new code may be asked for, unless the server says otherwise. */
  retryTime?: number
  confirmationCodeInfo?: ConfirmationCodeInfo
  /** The phone or e-mail address that the code went to. */
  email?: string
  onChangeEmail?: () => void
  isLoading?: boolean
  error?: string
  /** The wait begins anew whenever this turns true. */
  shouldRestartTimer?: boolean
  style?: StyleProp<ViewStyle>
  textPhoneTranslationKey?: string
  textEmailTranslationKey?: string
  textCallTranslationKey?: string
  textTelegramTranslationKey?: string
  textDefaultTranslationKey?: string
}

/** Asks for the code that the server has sent, and sends it as soon as it is complete. */
export function ConfirmationCodeForm({
  ref,
  code = '',
  onChangeCode,
  onSubmit,
  onResendCode,
  retryTime = 60,
  confirmationCodeInfo,
  email = '',
  onChangeEmail,
  isLoading = false,
  error,
  shouldRestartTimer = false,
  style,
  textPhoneTranslationKey = 'ConfirmationCode.text.phone',
  textEmailTranslationKey = 'ConfirmationCode.text.email',
  textCallTranslationKey = 'ConfirmationCode.text.call',
  textTelegramTranslationKey = 'ConfirmationCode.text.telegram',
  textDefaultTranslationKey = 'ConfirmationCode.text.default',
}: ConfirmationCodeFormProps) {
  const {t} = useTranslation()
  const {shakeStyle, shake} = useShake()
  // Tells a freshly typed code from one that was already submitted. Both are complete, and without
  // this flag the same code would go out again as soon as loading ended.
  const [isTyping, setIsTyping] = useState(false)
  // A delay from the server wins even when it is 0, because `??` falls back only on null and
  // undefined.
  const delay = confirmationCodeInfo?.nextCodeDelay ?? retryTime
  const {remainingSeconds, restartTimer} = useCountdown(delay)
  const isComplete = code.length === CODE_LENGTH

  // Effect events call the callbacks of the latest render without being dependencies. An owner
  // that passes new functions on each render therefore doesn't set off the effects below again.
  const submit = useEffectEvent(onSubmit)
  const clear = useEffectEvent(() => onChangeCode(''))
  const restart = useEffectEvent(restartTimer)
  const shakeCells = useEffectEvent(shake)

  // A changed `delay` also restarts the wait while the flag is still true, so a delay that arrives
  // late from the server is counted from its beginning.
  useEffect(() => {
    if (shouldRestartTimer) restart()
  }, [shouldRestartTimer, delay])

  // The flag is cleared before submitting, so the rerun after loading stops at the first check. It
  // starts as false, so a complete code that the owner supplies from the start isn't submitted by
  // itself.
  useEffect(() => {
    if (!isTyping || !isComplete || isLoading) return
    setIsTyping(false)
    submit()
  }, [isTyping, isComplete, isLoading])

  // Runs when a submitted code has come back with an error. The same error twice in a row works
  // too, as `isLoading` changes in between. The cells are emptied only after the shake; if the
  // patient edits the code before that, the cleanup cancels the emptying and the edit survives.
  useEffect(() => {
    if (isTyping || !isComplete || isLoading || !error) return
    shakeCells()
    const timer = setTimeout(clear, SHAKE_DURATION)
    return () => clearTimeout(timer)
  }, [isTyping, isComplete, isLoading, error])

  // Emptying the field doesn't count as typing, so the error stays visible until a new character
  // is entered.
  const type = (text: string) => {
    if (text) setIsTyping(true)
    onChangeCode(text)
  }

  const resend = () => {
    onChangeCode('')
    onResendCode()
    restartTimer()
  }

  // The keys are compared with the server's `deliveryMethod`; an unknown or absent one gets the
  // default text. All the texts are built on each render, so both masks must cope with either kind
  // of login and with an empty one.
  const deliveryTexts: Record<string, string> = {
    Sms: t(textPhoneTranslationKey, {phone: maskPhone(email)}),
    Email: t(textEmailTranslationKey, {email: maskEmail(email)}),
    VoiceCall: t(textCallTranslationKey, {phone: maskPhone(email)}),
    Telegram: t(textTelegramTranslationKey),
  }

  return (
    <KeyboardAwareScroll
      bottomOffset={80}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={[formStyles.container, styles.container, style]}
    >
      <View style={styles.fill}>
        <AppText type="h3">
          {deliveryTexts[confirmationCodeInfo?.deliveryMethod ?? ''] ??
            t(textDefaultTranslationKey)}
        </AppText>
        <Animated.View style={[styles.code, shakeStyle]}>
          <CodeInput
            ref={ref}
            length={CODE_LENGTH}
            value={code}
            onChangeText={type}
            disabled={isLoading}
            error={isTyping ? undefined : error}
          />
        </Animated.View>
      </View>
      {isLoading && <Loader />}
      {!isLoading && remainingSeconds > 0 && (
        <AppText type="caption" align="center">
          {t('ConfirmationCode.codeCanBeSendOnlyAfterXSecs', {count: remainingSeconds})}
        </AppText>
      )}
      {!isLoading && remainingSeconds <= 0 && (
        <GradientButton isSecondary onPress={resend} style={formStyles.button}>
          {t('ConfirmationCode.resend')}
        </GradientButton>
      )}
      {onChangeEmail && (
        <GradientButton
          isSecondary
          disabled={isLoading}
          onPress={onChangeEmail}
          style={formStyles.button}
        >
          {t(
            /^[+\d]/.test(email) ? 'ConfirmationCode.changePhone' : 'ConfirmationCode.changeEmail',
          )}
        </GradientButton>
      )}
    </KeyboardAwareScroll>
  )
}

/** Seconds that are left of a wait; all of them until the first start. */
function useCountdown(seconds: number) {
  // Without a wait the timer still needs an end.
  const {elapsedTime, start} = useTimer(1000, false, Math.max(seconds, 1) * 1000)
  // With a wait of 60 and 12,400 ms elapsed, 60 - 12 = 48 seconds are left. With a wait of 0 a
  // full elapsed second gives -1, so callers must compare with `<= 0` and not with 0.
  return {remainingSeconds: seconds - Math.floor(elapsedTime / 1000), restartTimer: start}
}

/**
 * '+00 123-45-67' becomes '+001234567' and then '+00***67'. With fewer than five characters the
 * two slices overlap and hide nothing.
 */
function maskPhone(login: string) {
  const phone = login.replace(/[^+\d]/g, '')
  return `${phone.slice(0, 3)}***${phone.slice(-2)}`
}

const maskEmail = (login: string) => `${login.slice(0, 1)}***${login.slice(login.indexOf('@'))}`

const styles = StyleSheet.create({
  container: {flexGrow: 1, paddingBottom: rem(40)},
  fill: {flexGrow: 1},
  code: {marginVertical: rem(30)},
})
