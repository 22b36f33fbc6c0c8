import type {ReactNode, Ref} from 'react'
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import {useTranslation} from '@/i18n'
import {AppText, rem, useCommonStyles, useTheme} from '@/theme'
import {TouchableOpacity} from '../buttons/touchables'
import {BottomLine} from './BottomLine'
import {FloatingLabel} from './FloatingLabel'

export interface InputWrapperProps {
  ref?: Ref<View>
  children: ReactNode
  label?: string
  isFocused?: boolean
  hasValue?: boolean
  /** Only for the counter. */
  value?: string
  error?: string
  /** Shows how much of it is used. */
  maxLength?: number
  /** Keeps the label clear of an icon at the right end. */
  withIcon?: boolean
  /** Makes the whole field one button. */
  onPress?: () => void
  isDisabled?: boolean
  /** What a screen reader calls the button. */
  accessibilityLabel?: string
  style?: StyleProp<ViewStyle>
  /** For the field to point at its error. */
  errorId?: string
}

/** The frame of everything that is filled in: label, underline, error and counter. */
export function InputWrapper({
  ref,
  children,
  label,
  isFocused = false,
  hasValue = false,
  value = '',
  error,
  maxLength,
  withIcon = false,
  onPress,
  isDisabled = false,
  accessibilityLabel = label,
  style,
  errorId,
}: InputWrapperProps) {
  const {colorsLightTheme, colors} = useTheme()
  const {fullWidth} = useCommonStyles()
  const {t} = useTranslation()
  const hasError = !!error

  const content = (
    <>
      <FloatingLabel
        text={label}
        isActive={isFocused || hasValue}
        hasError={hasError}
        textStyle={withIcon && styles.besideIcon}
      >
        {children}
      </FloatingLabel>
      <BottomLine isActive={isFocused} hasError={hasError} />
      <View aria-live="polite" collapsable={false} nativeID={errorId}>
        {hasError && (
          <AppText type="bodySecondary" style={[styles.note, {color: colors.redBrick}]}>
            {error}
          </AppText>
        )}
      </View>
      {maxLength !== undefined && !hasError && (
        <AppText
          type="caption"
          align="right"
          style={[styles.note, {color: colorsLightTheme.lightGrey}]}
        >
          {t('form.maxLength', {value: value.length, max: maxLength})}
        </AppText>
      )}
    </>
  )

  const frameStyle = [fullWidth, style, isDisabled && styles.disabled]
  if (!onPress) {
    return (
      <View ref={ref} style={frameStyle}>
        {content}
      </View>
    )
  }
  return (
    <TouchableOpacity
      ref={ref}
      onPress={onPress}
      disabled={isDisabled}
      accessibilityLabel={[accessibilityLabel, error].filter(Boolean).join(', ')}
      style={frameStyle}
    >
      {content}
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  besideIcon: {paddingRight: rem(32)},
  note: {marginTop: rem(4)},
  disabled: {pointerEvents: 'none'},
})
