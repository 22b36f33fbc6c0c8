import {useRef, useState} from 'react'
import {Keyboard, View} from 'react-native'
import {useAppInfo} from '@/api'
import {
  GradientButton,
  InputField,
  type InputFieldHandle,
  type InputKind,
  KeyboardAwareScroll,
  TextButton,
} from '@/components'
import {useTranslation} from '@/i18n'
import {type ConfirmVisitProps, useNavigation} from '@/scenes'
import {AppText, createStylesHook, rem} from '@/theme'
import {isEmailValid, isPhoneValid} from '@/utils/validators'
import {getInputKind} from '../inputKind'
import {GosuslugiButton} from './GosuslugiButton'

interface SignInWithEmailProps {
  /** fills the login field */
  login?: string
  /** What the guest was about to book. That can be done without an account too. */
  confirmVisitProps?: ConfirmVisitProps
  isProcessing: boolean
  onSubmit: (login: string, password: string) => void
}

const LOGIN_LABELS = {
  email: 'form.email.label',
  phone: 'form.phone',
  emailOrPhone: 'form.emailOrPhone',
} as const satisfies Record<InputKind, string>

export function SignInWithEmail({
  login: givenLogin = '',
  confirmVisitProps,
  isProcessing,
  onSubmit,
}: SignInWithEmailProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const navigation = useNavigation()
  const {appInfo} = useAppInfo()
  const passwordField = useRef<InputFieldHandle>(null)
  const [inputKind, setInputKind] = useState(() => getInputKind(appInfo?.authIdentifiers))
  const [login, setLogin] = useState(givenLogin)
  const [password, setPassword] = useState('')
  const [errors, setErrors] = useState<{login?: string; password?: string}>({})

  const isReady = password !== '' && (isPhoneValid(login) || isEmailValid(login))

  const submit = () => {
    if (!login) return setErrors({login: t('form.enterEmailOrPhone')})
    if (!password) return setErrors({password: t('form.enterPassword')})
    Keyboard.dismiss()
    onSubmit(login, password)
  }

  return (
    <KeyboardAwareScroll
      bottomOffset={85}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.page}
    >
      <View style={styles.group}>
        <AppText type="h4" align="center" accessibilityRole="header">
          {t('SignInWithEmail.headTitle')}
        </AppText>
        <InputField
          label={t(LOGIN_LABELS[inputKind])}
          inputKind={inputKind}
          value={login}
          error={errors.login}
          onChangeText={text => {
            setLogin(text)
            setErrors({...errors, login: undefined})
          }}
          autoComplete="username"
          textContentType="username"
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => passwordField.current?.focus()}
        />
        <InputField
          ref={passwordField}
          label={t('form.password')}
          secureTextEntry
          value={password}
          error={errors.password}
          onChangeText={text => {
            setPassword(text)
            setErrors({...errors, password: undefined})
          }}
          autoComplete="current-password"
          textContentType="password"
          returnKeyType="send"
          onSubmitEditing={submit}
        />
        <View style={styles.links}>
          <TextButton
            onPress={() =>
              navigation.navigate('ResetPassword', {phoneOrEmail: login, confirmVisitProps})
            }
            style={styles.link}
          >
            {t('SignInWithEmail.forgotPassword')}
          </TextButton>
          {inputKind !== 'emailOrPhone' && (
            <TextButton
              onPress={() => setInputKind(inputKind === 'email' ? 'phone' : 'email')}
              style={styles.link}
            >
              {t(`SignInWithEmail.${inputKind === 'email' ? 'usePhone' : 'useEmail'}`)}
            </TextButton>
          )}
        </View>
        <AppText>
          {t('SignInWithEmail.signup.part1')}{' '}
          <AppText
            accessibilityRole="link"
            onPress={() => navigation.navigate('SignUpWithEmail', {confirmVisitProps})}
            style={styles.signUp}
          >
            {t('SignInWithEmail.signup.part2')}
          </AppText>
        </AppText>
      </View>
      <View style={styles.group}>
        <GradientButton onPress={submit} disabled={!isReady} isLoading={isProcessing}>
          {t('signIn')}
        </GradientButton>
        {appInfo?.showEsiaAuth && (
          <GosuslugiButton onPress={() => navigation.push('SignInEsia', {confirmVisitProps})} />
        )}
        {confirmVisitProps && (
          <GradientButton
            isSecondary
            disabled={isProcessing}
            onPress={() => navigation.navigate('ConfirmVisit', confirmVisitProps)}
          >
            {t('SignInWithEmail.sendRequestWithoutAuth')}
          </GradientButton>
        )}
      </View>
    </KeyboardAwareScroll>
  )
}

const useStyles = createStylesHook(colors => ({
  page: {flexGrow: 1, justifyContent: 'space-between', gap: rem(32), padding: rem(16)},
  group: {gap: rem(16)},
  links: {alignItems: 'flex-start'},
  link: {paddingHorizontal: 0},
  signUp: {color: colors.basedBlue},
}))
