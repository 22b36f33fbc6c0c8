/*
 * Draws a labelled text input that reshapes what is typed, shows errors and can hide a password.
 * The text belongs to the owner: a keystroke goes through write and change, leaves by onChange and
 * onChangeText, and comes back as value. Kept here are the focus, the password's visibility, the
 * state of a phone number being typed and the next place of the caret. When the text was reshaped,
 * change works out that place, and a layout effect moves the caret there after the render.
 */
import {type Ref, useId, useImperativeHandle, useLayoutEffect, useRef, useState} from 'react'
import {
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native'
import BUILD_FLAGS from '@/config/constants'
import {useTranslation} from '@/i18n'
import {mailKeyboard, placeCaret} from '@/primitives/caret'
import {growingField} from '@/primitives/growingField'
import {noFocusRing} from '@/primitives/noFocusRing'
import {fonts, rem, useTheme} from '@/theme'
import {findCaret, fitToMask} from '@/utils/inputMask'
import {type HeldPhone, writeTypedPhone} from '@/utils/typedPhone'
import {isEmailValid, isPhoneNotFilled, isPhoneValid} from '@/utils/validators'
import {useSubmitFromField} from '../forms/FormWrapper'
import {FieldIcon, type IconComponent} from './FieldIcon'
import {InputWrapper} from './InputWrapper'

export const InputFieldTypes = {
  email: 'email',
  phone: 'phone',
  emailOrPhone: 'emailOrPhone',
} as const
export type InputKind = (typeof InputFieldTypes)[keyof typeof InputFieldTypes]

/** The methods of the field's `ref`. */
export type InputFieldHandle = TextInput

export interface InputFieldProps
  extends Omit<TextInputProps, 'onChange' | 'onFocus' | 'onBlur' | 'onPress' | 'style'> {
  ref?: Ref<InputFieldHandle>
  label?: string
  /** An optional field says so in its label. */
  isRequired?: boolean
  error?: string
  disabled?: boolean
  style?: StyleProp<ViewStyle>
  /** Such as "[00]{.}[00]{.}[9900]". */
  mask?: string
  inputKind?: InputKind
  name?: string
  /**
   * Gets the field's name first, so one handler can serve several fields. onChangeText gets the
   * same text without the name.
   */
  onChange?: (name: string, text: string) => void
  onFocus?: (isFocused: boolean) => void
  onBlur?: () => void
  iconName?: string
  iconComponent?: IconComponent
  iconLabel?: string
  onIconPress?: () => void
  /** Makes the whole field a button. */
  onPress?: () => void
}

/** The text field of every form. */
export function InputField({
  ref,
  label,
  isRequired = true,
  value,
  error,
  disabled = false,
  style,
  mask,
  secureTextEntry = false,
  inputKind,
  name = '',
  onChange,
  onChangeText,
  onFocus,
  onBlur,
  keyboardType,
  placeholder,
  iconName,
  iconComponent,
  iconLabel,
  onIconPress,
  onPress,
  multiline = false,
  numberOfLines = 1,
  maxLength,
  submitBehavior,
  ...inputProps
}: InputFieldProps) {
  const {colors, isDark} = useTheme()
  const {t} = useTranslation()
  const submitForm = useSubmitFromField()
  const errorId = useId()
  const input = useRef<TextInput>(null)
  const [isFocused, setIsFocused] = useState(false)
  // secureTextEntry only sets the beginning; from then on the eye icon decides.
  const [isHidden, setIsHidden] = useState(secureTextEntry)
  // What writeTypedPhone returned beside the text. It is handed back at the next keystroke, so the
  // two must be stored together.
  const [heldPhone, setHeldPhone] = useState<HeldPhone>()
  // An object and not a bare number: a new object runs the effect even if the caret has to go to
  // the same position twice in a row.
  const [caret, setCaret] = useState<{position: number}>()

  // The owner's ref gets the real TextInput, while this component keeps its own ref to place the
  // caret.
  useImperativeHandle(ref, () => input.current as TextInput)

  // In a layout effect, so that the caret is in its place before the next key comes.
  useLayoutEffect(() => {
    if (caret) placeCaret(input.current, caret.position)
  }, [caret])

  // The phone kinds have their own writing and ignore a mask. For the kind "email" and for fields
  // without a kind the mask applies, if there is one.
  const write = (typed: string) => {
    if (inputKind === 'phone' || inputKind === 'emailOrPhone') {
      const {text, held} = writeTypedPhone(typed, heldPhone)
      setHeldPhone(held)
      return text
    }
    return mask ? fitToMask(typed, mask) : typed
  }

  const change = (typed: string) => {
    const written = write(typed)
    // Phone keyboards add a blank behind a word, and no e-mail address has one there.
    const text = inputKind && written.includes('@') ? written.trim() : written
    // Worked out from the text before the keystroke, the text as typed and the text as written.
    const position = findCaret(value ?? '', typed, text)
    // The caret is moved only if the text was reshaped and the place isn't its end. Typing at the
    // end needs no help.
    if (text !== typed && position < text.length) setCaret({position})
    onChange?.(name, text)
    onChangeText?.(text)
  }

  const focus = () => {
    setIsFocused(true)
    onFocus?.(true)
  }

  const blur = () => {
    setIsFocused(false)
    onFocus?.(false)
    onBlur?.()
  }

  // An optional field labelled "Name" gets the translated word for "optional" in brackets behind
  // it. The same text is the accessibility label.
  const fullLabel = label && !isRequired ? `${label} (${t('common.optional')})` : label
  // A wrong format hides the owner's error. It is judged at every render, so the message can
  // appear while the user is still typing.
  const shownError = isFormatValid(value, inputKind) ? error : t('errors.incorrectFormat')
  const shownIcon = iconName ?? (secureTextEntry ? getEyeIcon(isHidden) : undefined)
  const eyeLabel = t(isHidden ? 'accessibility.showPassword' : 'accessibility.hidePassword')

  return (
    <InputWrapper
      label={fullLabel}
      isFocused={isFocused}
      hasValue={!!value}
      value={value}
      error={shownError}
      errorId={errorId}
      maxLength={maxLength}
      withIcon={!!shownIcon}
      onPress={onPress}
      isDisabled={disabled}
      style={style}
    >
      <View style={onPress && styles.untouchable}>
        <TextInput
          accessibilityLabel={fullLabel}
          aria-invalid={!!shownError}
          aria-describedby={errorId}
          autoCapitalize="none"
          autoCorrect={false}
          {...getHints(inputKind)}
          onSubmitEditing={submitForm}
          {...inputProps}
          ref={input}
          value={value}
          maxLength={maxLength}
          multiline={multiline}
          submitBehavior={submitBehavior}
          // In a browser only this older name of `submitBehavior` works.
          blurOnSubmit={submitBehavior && submitBehavior === 'blurAndSubmit'}
          editable={!disabled && !onPress}
          secureTextEntry={isHidden}
          keyboardType={getKeyboard(secureTextEntry, multiline, keyboardType, inputKind)}
          keyboardAppearance={isDark ? 'dark' : 'light'}
          selectionColor={colors.basedBlue}
          underlineColorAndroid="transparent"
          placeholder={isFocused ? placeholder : undefined}
          placeholderTextColor={colors.lightGrey}
          textAlignVertical="top"
          onChangeText={change}
          onFocus={focus}
          onBlur={blur}
          style={[
            styles.input,
            // Not `numberOfLines`: on a phone no more lines could be typed.
            multiline && growingField,
            {
              color: disabled ? colors.grey : colors.black,
              minHeight: MIN_HEIGHT + (numberOfLines - 1) * LINE_HEIGHT,
            },
            !!shownIcon && styles.besideIcon,
          ]}
        />
        {shownIcon && (
          <FieldIcon
            name={shownIcon}
            component={iconComponent}
            accessibilityLabel={iconLabel ?? (secureTextEntry ? eyeLabel : undefined)}
            onPress={onIconPress ?? (secureTextEntry ? () => setIsHidden(!isHidden) : undefined)}
          />
        )}
      </View>
    </InputWrapper>
  )
}

/**
 * The icon shows the present state, whereas its label names what a tap will do.
 */
const getEyeIcon = (isHidden: boolean) => (isHidden ? 'visibility-off' : 'visibility')

function isFormatValid(value = '', kind: InputKind | undefined) {
  // A form may open with the beginning of a phone number filled in, which is no mistake of the patient's.
  if (!kind || isPhoneNotFilled(value)) return true
  // For "emailOrPhone" either check is enough. "email" skips the phone check and "phone" the
  // e-mail check, so a valid address in a phone field is still an error.
  return (kind !== 'email' && isPhoneValid(value)) || (kind !== 'phone' && isEmailValid(value))
}

/**
 * The first match wins: a secret field, then the caller's choice, then the kind, then the
 * platform. A password field therefore gets the default keyboard even if the caller asks for
 * another.
 */
function getKeyboard(
  isSecret: boolean,
  isMultiline: boolean,
  keyboardType: TextInputProps['keyboardType'],
  kind: InputKind | undefined,
): TextInputProps['keyboardType'] {
  if (isSecret) return 'default'
  if (keyboardType) return keyboardType
  if (kind) return kind === 'phone' ? 'phone-pad' : mailKeyboard
  // The only keyboard of Android that doesn't rewrite names and numbers by its own dictionary. It begins no
  // new line.
  return BUILD_FLAGS.IS_ANDROID && !isMultiline ? 'visible-password' : 'default'
}

/**
 * These are spread before the caller's props, which can override them. A field without a kind adds
 * nothing.
 */
function getHints(kind: InputKind | undefined): TextInputProps {
  if (kind === 'phone') {
    return {autoCorrect: false, autoComplete: 'tel', textContentType: 'telephoneNumber'}
  }
  if (kind) return {autoCorrect: false, autoCapitalize: 'none', textContentType: 'emailAddress'}
  return {}
}

/**
 * The height of a field with one line; each further line adds LINE_HEIGHT. With numberOfLines 3
 * the least height is 40 + 2 * rem(20).
 */
const MIN_HEIGHT = 40
const LINE_HEIGHT = rem(20)

const styles = StyleSheet.create({
  input: {
    fontSize: rem(16),
    fontFamily: fonts.medium,
    paddingTop: rem(5),
    paddingBottom: rem(15),
    paddingHorizontal: 0,
    ...noFocusRing,
  },
  besideIcon: {paddingRight: rem(32)},
  untouchable: {pointerEvents: 'none'},
})
