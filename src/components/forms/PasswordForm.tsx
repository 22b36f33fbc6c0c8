/*
 * Builds the password fields and the list of rules, and leaves layout and button to `SimpleForm`.
 * The owner holds both texts, and validity is worked out anew on each render from them. One table
 * of rules decides whether a password is strong and also feeds the list that the patient sees, so
 * the two always agree.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons'
import {type Ref, useRef} from 'react'
import {StyleSheet, View} from 'react-native'
import {useTranslation} from '@/i18n'
import {AppText, rem, useTheme} from '@/theme'
import {PASSWORD_SPECIAL_CHARS, PASSWORD_SPECIAL_CHARS_REGEX} from '@/utils/validators'
import type {InputFieldHandle} from '../fields/InputField'
import {Hidden} from '../pages/Hidden'
import {SimpleForm, type SimpleFormField, type SimpleFormProps} from './SimpleForm'

const MIN_LENGTH = 8

/**
 * The order here is the order on the screen. The patterns aren't anchored, so `.{8}` also matches
 * within a longer password and sets a minimum only. Don't add a rule with the `g` flag: `test`
 * would then remember its last position and give changing answers for the same text.
 */
const RULES = {
  length: new RegExp(`.{${MIN_LENGTH}}`),
  digit: /[0-9]/,
  capital: /[A-Z]/,
  small: /[a-z]/,
  special: PASSWORD_SPECIAL_CHARS_REGEX,
}

const isStrong = (password: string) => Object.values(RULES).every(rule => rule.test(password))

export interface PasswordFormProps
  extends Pick<SimpleFormProps, 'text' | 'submitText' | 'isLoading' | 'error' | 'style'> {
  /** The password field. */
  ref?: Ref<InputFieldHandle>
  password: string
  /** Given, even when empty, it asks for the password twice. */
  passwordRepeat?: string
  onChange: (name: 'password' | 'passwordRepeat', text: string) => void
  onSubmit: () => void
  /** False for a password that exists already. */
  isWithValidation?: boolean
}

/** Sets a new password, or asks for the current one. */
export function PasswordForm({
  ref,
  password,
  passwordRepeat,
  onChange,
  onSubmit,
  isWithValidation = true,
  isLoading = false,
  ...formProps
}: PasswordFormProps) {
  const {t} = useTranslation()
  const repeatField = useRef<InputFieldHandle>(null)

  // An empty string means a repeat that is still to be typed, and undefined means that none is
  // wanted, so a plain truth test would be wrong here.
  const isWithRepeat = passwordRepeat !== undefined
  // A password that exists already may predate the rules, so they must not keep it from being
  // submitted.
  const areRulesMet = !isWithValidation || isStrong(password)
  const isRepeated = !isWithRepeat || passwordRepeat === password
  const isValid = areRulesMet && isRepeated

  // `password` still holds the text from before this change. Someone who types goes from empty to
  // one character, which can't be strong; only a text that arrives whole goes from empty to strong
  // in one step.
  const changePassword = (text: string) => {
    onChange('password', text)
    // A password manager or a paste fills in the whole password at once; nobody needs to repeat that.
    const isFilledAtOnce = !password && isStrong(text)
    // A repeat that has been begun is left alone. This second call comes before the owner renders
    // again, so the owner must not build it on a copy of the state from before the first, or the
    // password would be lost.
    if (isFilledAtOnce && passwordRepeat === '') onChange('passwordRepeat', text)
  }

  // The keyboard goes round the button and its disabled state, so the same checks are needed here.
  const submitFromKeyboard = () => {
    if (isValid && !isLoading) onSubmit()
  }

  // Spread first into each field, so that what a field sets itself wins. `submitBehavior:
  // 'submit'` keeps the focus in the field, and with it the keyboard, when the patient submits.
  const secretField = {
    secureTextEntry: true,
    submitBehavior: 'submit',
    returnKeyType: 'send',
    onSubmitEditing: submitFromKeyboard,
  } as const

  // With a repeat, the spread at the end replaces "send": the key then moves on to the second
  // field. An empty password shows no error, though it isn't valid under the rules.
  const passwordField: SimpleFormField = {
    ...secretField,
    ref,
    name: 'password',
    label: t('SignUpWithEmail.passwordLabel'),
    value: password,
    onChange: (_, text) => changePassword(text),
    error: password && !areRulesMet ? t('validations.errors.doesntMeetRequirements') : undefined,
    textContentType: 'newPassword',
    autoComplete: isWithValidation ? 'new-password' : 'current-password',
    ...(isWithRepeat && {
      returnKeyType: 'next',
      onSubmitEditing: () => repeatField.current?.focus(),
    }),
  }

  // A mismatch is shown only when the first password meets the rules, so at most one of the two
  // fields has an error at a time.
  const passwordRepeatField: SimpleFormField = {
    ...secretField,
    ref: repeatField,
    name: 'passwordRepeat',
    label: t('SignUpWithEmail.passwordRepeatLabel'),
    value: passwordRepeat,
    onChange: (_, text) => onChange('passwordRepeat', text),
    error: areRulesMet && !isRepeated ? t('validations.errors.passwordsMismatch') : undefined,
    textContentType: 'none',
    autoComplete: 'new-password',
  }

  return (
    <SimpleForm
      {...formProps}
      fields={isWithRepeat ? [passwordField, passwordRepeatField] : [passwordField]}
      isValid={isValid}
      isLoading={isLoading}
      onSubmit={onSubmit}
    >
      <Hidden show={isWithValidation}>
        <PasswordRules password={password} />
      </Hidden>
    </SimpleForm>
  )
}

/**
 * `texts` needs an entry for each key of `RULES`. The cast below hides a missing one from the type
 * checker, and that row would have no text.
 */
function PasswordRules({password}: {password: string}) {
  const {t} = useTranslation()
  const specialCharacters = [...PASSWORD_SPECIAL_CHARS].join(' ')
  const texts = {
    length: t('validations.rules.minimumLength', {count: MIN_LENGTH}),
    digit: t('validations.rules.numbers'),
    capital: t('validations.rules.capitalized'),
    small: t('validations.rules.lowercased'),
    special: `${t('validations.rules.specialSymbols')}\n${specialCharacters}`,
  }
  return Object.entries(RULES).map(([name, rule]) => (
    <PasswordRuleRow
      key={name}
      text={texts[name as keyof typeof texts]}
      isMet={rule.test(password)}
    />
  ))
}

function PasswordRuleRow({text, isMet}: {text: string; isMet: boolean}) {
  const {colors} = useTheme()
  const {t} = useTranslation()
  return (
    <View style={styles.rule}>
      <View style={styles.mark}>
        {isMet ? (
          <MaterialIcons
            name="done"
            size={rem(14)}
            color={colors.electricGreen}
            role="img"
            accessibilityLabel={t('common.ready')}
          />
        ) : (
          <View style={[styles.dot, {backgroundColor: colors.lightGrey}]} />
        )}
      </View>
      <AppText
        type="caption"
        style={[styles.ruleText, {color: isMet ? colors.electricGreen : colors.black}]}
      >
        {text}
      </AppText>
    </View>
  )
}

/**
 * The mark's box has the same size for the tick and the dot, so the text doesn't shift when a rule
 * is met.
 */
const styles = StyleSheet.create({
  rule: {flexDirection: 'row', marginTop: rem(10)},
  mark: {width: rem(16), height: rem(16), alignItems: 'center', justifyContent: 'center'},
  dot: {width: rem(4), height: rem(4), borderRadius: rem(2)},
  ruleText: {flex: 1, marginLeft: rem(10)},
})
