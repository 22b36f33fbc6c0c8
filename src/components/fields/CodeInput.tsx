import {type Ref, useEffect, useImperativeHandle, useRef, useState} from 'react'
import {
  type GestureResponderEvent,
  type StyleProp,
  StyleSheet,
  TextInput,
  View,
  type ViewStyle,
} from 'react-native'
import Animated from 'react-native-reanimated'
import {useLayout} from '@/hooks/useLayout'
import {useTranslation} from '@/i18n'
import {placeCaret} from '@/primitives/caret'
import {noFocusRing} from '@/primitives/noFocusRing'
import {AppText, rem, useTheme, withOpacity} from '@/theme'
import {FormError} from '../forms/FormError'

const ERROR_COLOR = '#FF0000'

export interface CodeInputProps {
  ref?: Ref<TextInput>
  value: string
  onChangeText: (code: string) => void
  length?: number
  disabled?: boolean
  error?: string
  accessibilityLabel?: string
  style?: StyleProp<ViewStyle>
}

/** A one-time code, one character to a cell. */
export function CodeInput({
  ref,
  value,
  onChangeText,
  length = 5,
  disabled = false,
  error,
  accessibilityLabel,
  style,
}: CodeInputProps) {
  const {t} = useTranslation()
  const input = useRef<TextInput>(null)
  const [isFocused, setIsFocused] = useState(false)
  const {layout, onLayout} = useLayout()

  useImperativeHandle(ref, () => input.current as TextInput)

  const isComplete = value.length === length
  useEffect(() => {
    if (isComplete) input.current?.blur()
  }, [isComplete])

  // After a refused code the next one can be typed at once. An alert about it gives the focus back here.
  const isRefused = isComplete && !!error && !disabled
  useEffect(() => {
    if (isRefused) input.current?.focus()
  }, [isRefused])

  const type = (text: string) => {
    const typed = text.replace(/\s/g, '')
    // A refused code stays to be seen for a moment. What is typed then begins the next one.
    const isContinued = isRefused && typed.startsWith(value)
    onChangeText((isContinued ? typed.slice(length) : typed).slice(0, length))
  }

  /** A press on a filled cell empties it and all that follow, to type them again. */
  const emptyFromPressedCell = ({nativeEvent}: GestureResponderEvent) => {
    const cell = Math.floor((nativeEvent.locationX / layout.width) * length)
    if (!disabled && cell < value.length) onChangeText(value.slice(0, cell))
    return false
  }

  return (
    <View style={style}>
      <View onLayout={onLayout} onStartShouldSetResponderCapture={emptyFromPressedCell}>
        <View style={styles.cells}>
          {Array.from({length}, (_, index) => (
            <Cell
              // biome-ignore lint/suspicious/noArrayIndexKey: a cell is its place.
              key={index}
              symbol={value[index]}
              isFocused={isFocused && index === value.length}
              hasError={!!error}
            />
          ))}
        </View>
        {/* It lies over the cells, so that a long press offers to paste. */}
        <TextInput
          ref={input}
          accessibilityLabel={accessibilityLabel ?? t('enterConfirmationCode')}
          value={value}
          onChangeText={type}
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
          // The caret can't be seen, so it must not stand between the characters.
          onSelectionChange={({nativeEvent: {selection}}) => {
            if (selection.end < value.length) placeCaret(input.current, value.length)
          }}
          editable={!disabled}
          keyboardType="number-pad"
          returnKeyType="send"
          autoCapitalize="none"
          autoCorrect={false}
          autoComplete="one-time-code"
          textContentType="oneTimeCode"
          underlineColorAndroid="transparent"
          style={styles.input}
        />
      </View>
      <FormError error={error} />
    </View>
  )
}

interface CellProps {
  symbol?: string
  isFocused?: boolean
  hasError?: boolean
}

function Cell({symbol, isFocused = false, hasError = false}: CellProps) {
  const {colors, colorsLightTheme} = useTheme()
  const lineColor = withOpacity(hasError ? ERROR_COLOR : colorsLightTheme.lightGrey, 60)
  return (
    <View style={[styles.cell, {borderBottomColor: isFocused ? colors.basedBlue : lineColor}]}>
      {isFocused && !symbol ? (
        <Animated.View style={[styles.cursor, blinking, {backgroundColor: colors.basedBlue}]} />
      ) : (
        <AppText type="h2" aria-hidden style={[styles.symbol, hasError && {color: ERROR_COLOR}]}>
          {symbol}
        </AppText>
      )}
    </View>
  )
}

const blinking = {
  animationName: {'0%': {opacity: 1}, '50%': {opacity: 0}, '100%': {opacity: 1}},
  animationDuration: '1000ms',
  animationIterationCount: 'infinite',
} as const

const styles = StyleSheet.create({
  cells: {flexDirection: 'row'},
  cell: {
    flex: 1,
    alignItems: 'center',
    marginHorizontal: rem(7),
    paddingBottom: rem(17),
    borderBottomWidth: 1,
  },
  // No fixed height: with the phone's larger text sizes it would cut the digits.
  symbol: {minHeight: rem(25), lineHeight: rem(25)},
  cursor: {width: 2, height: rem(25)},
  input: {
    ...StyleSheet.absoluteFill,
    opacity: 0.02,
    fontSize: 1,
    ...noFocusRing,
  },
})
