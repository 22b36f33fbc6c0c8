/*
 * Renders a title with its value in one of two forms: a plain text that may be pressed, or an
 * input that is typed in. The value belongs to the parent; the row keeps just a mark that
 * something was typed. The error is worked out afresh at each render from the value, and it
 * colours the title and the bottom line and appears beneath the row.
 */
import {useRef, useState} from 'react'
import {TextInput, type TextInputProps, View} from 'react-native'
import {TouchableOpacity, TouchableWithoutFeedback} from '@/components'
import {useTranslation} from '@/i18n'
import {growingField} from '@/primitives/growingField'
import {noFocusRing} from '@/primitives/noFocusRing'
import {
  AppText,
  createStylesHook,
  MAX_LETTER_SCALE,
  rem,
  textStyles,
  theme,
  useTheme,
} from '@/theme'

/**
 * The remaining input props reach the TextInput alone. They are spread after the defaults, so an
 * onBlur passed in would replace the trimming; style is left out here because the row sets its
 * own.
 */
interface ProfileFieldRowProps extends Omit<TextInputProps, 'style' | 'onPress'> {
  title: string
  value?: string
  onChangeText?: (text: string) => void
  /** Makes the row a value that is chosen, not typed. */
  onPress?: () => void
  enabled?: boolean
  isRequired?: boolean
  /** A text says what is wrong; false only that something is. */
  validationFunc?: (value: string) => boolean | string | undefined
  isWithBorderTop?: boolean
  isWithBorderBottom?: boolean
}

/** A labelled value of the profile that can be typed or chosen. */
export function ProfileFieldRow({
  title,
  value = '',
  onChangeText,
  onPress,
  enabled = true,
  isRequired = false,
  validationFunc,
  isWithBorderTop = false,
  isWithBorderBottom = true,
  ...inputProps
}: ProfileFieldRowProps) {
  const {t} = useTranslation()
  const {colors, isDark} = useTheme()
  const styles = useStyles()
  const input = useRef<TextInput>(null)
  const [isTouched, setIsTouched] = useState(false)

  // An empty value isn't given to validationFunc. A required row that starts empty shows no error
  // until something was typed and cleared again.
  const findError = () => {
    if (!value) return isRequired && isTouched ? t('common.required') : undefined
    const verdict = validationFunc?.(value)
    // The strict comparison matters, as undefined and true both mean no error. "Anna2" under
    // isFioValid gives false and so the general format text, while a returned string is shown as
    // it is.
    return verdict === false
      ? t('errors.incorrectFormat')
      : typeof verdict === 'string'
        ? verdict
        : undefined
  }
  const error = findError()
  const valueStyle = [styles.value, !enabled && styles.disabled]
  const label = (
    <AppText hasLittleSpace style={[styles.title, !!error && styles.error]}>
      {title}
    </AppText>
  )

  // A row that isn't enabled takes the pressable form even without onPress, with the press
  // disabled, so there is no input that could get the focus.
  return (
    <View style={styles.field}>
      {isWithBorderTop && <View style={styles.line} />}
      {onPress || !enabled ? (
        <TouchableOpacity
          disabled={!enabled}
          accessible={!!onPress}
          accessibilityRole={onPress ? 'button' : 'none'}
          onPress={onPress}
          style={styles.row}
        >
          {label}
          <AppText hasLittleSpace type="h4" align="right" style={valueStyle}>
            {value}
          </AppText>
        </TouchableOpacity>
      ) : (
        // A button around the field would take its touches: no caret could be placed, nothing pasted.
        <View style={styles.row}>
          <TouchableWithoutFeedback
            accessible={false}
            accessibilityRole="none"
            onPress={() => input.current?.focus()}
          >
            {label}
          </TouchableWithoutFeedback>
          <TextInput
            ref={input}
            accessibilityLabel={title}
            autoCorrect={false}
            keyboardAppearance={isDark ? 'dark' : 'light'}
            multiline
            value={value}
            onChangeText={text => {
              // Marks typing alone: the trimming on blur calls onChangeText directly and leaves
              // this as it is.
              setIsTouched(true)
              onChangeText?.(text)
            }}
            onBlur={() => value !== value.trim() && onChangeText?.(value.trim())}
            placeholderTextColor={colors.grey}
            maxFontSizeMultiplier={MAX_LETTER_SCALE}
            {...inputProps}
            style={[textStyles.h4, growingField, noFocusRing, valueStyle, styles.typed]}
          />
        </View>
      )}
      {isWithBorderBottom && <View style={[styles.line, !!error && styles.errorLine]} />}
      {!!error && (
        <AppText type="caption" role="alert" style={styles.error}>
          {error}
        </AppText>
      )}
    </View>
  )
}

const useStyles = createStylesHook(colors => ({
  field: {paddingHorizontal: theme.screenHSpace},
  row: {flexDirection: 'row', alignItems: 'center', gap: rem(16), minHeight: rem(52)},
  title: {color: colors.grey},
  value: {flex: 1, minWidth: 0, textAlign: 'right', color: colors.black},
  typed: {paddingHorizontal: 0},
  disabled: {color: colors.grey},
  line: {height: 1, backgroundColor: colors.line ?? colors.lightGrey},
  error: {color: colors.redBrick},
  errorLine: {backgroundColor: colors.redBrick},
}))
