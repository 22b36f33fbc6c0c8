import {type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import Animated from 'react-native-reanimated'
import {SHAKE_DURATION, useShake} from '@/components'
import {useTranslation} from '@/i18n'
import {rem} from '@/theme'
import {PIN_LENGTH, PinDots} from './PinDots'
import {PinPad, type PinPadKeys} from './PinPad'

export interface PinCodeInputHandle {
  /** Empties the rows, for another PIN to be typed. */
  handleReset: () => void
}

interface PinCodeInputProps extends PinPadKeys {
  ref?: Ref<PinCodeInputHandle>
  title?: string
  repeatTitle?: string
  /** The PIN is to be typed twice. */
  repeat?: boolean
  isLoading?: boolean
  onNumPress?: (number: number) => void
  onValidate?: (pin: string) => boolean
  /** Called once for an accepted PIN; the pad then waits for a reset. */
  onSubmit: (pin: string) => void
}

/** Takes a PIN, and shakes off a wrong one. */
export function PinCodeInput({
  ref,
  title,
  repeatTitle,
  repeat = false,
  isLoading = false,
  onNumPress,
  onValidate = () => true,
  onSubmit,
  ...keys
}: PinCodeInputProps) {
  const {t} = useTranslation()
  const {digits, readDigits, writeDigits} = useDigits()
  const isSubmitted = useRef(false)
  /** How many wrong PINs were typed since the last reset. */
  const [rejections, setRejections] = useState(0)

  const handleReset = () => {
    writeDigits('')
    isSubmitted.current = false
    setRejections(0)
  }
  const shakeStyle = useRejection(rejections, handleReset)
  useImperativeHandle(ref, () => ({handleReset}))

  const pressNumber = (number: number) => {
    onNumPress?.(number)
    const length = repeat ? 2 * PIN_LENGTH : PIN_LENGTH
    const typed = (readDigits() + number).slice(0, length)
    writeDigits(typed)
    if (typed.length < length) return

    const pin = typed.slice(0, PIN_LENGTH)
    if (!onValidate(pin) || (repeat && typed !== pin + pin)) {
      setRejections(count => count + 1)
    } else if (!isSubmitted.current) {
      isSubmitted.current = true
      onSubmit(pin)
    }
  }

  return (
    <View style={styles.content}>
      <Animated.View style={[styles.rows, shakeStyle]}>
        <PinDots
          title={title || t(repeat ? 'Pin.createPin' : 'Pin.enterCurrentPin')}
          value={digits.slice(0, PIN_LENGTH)}
          isLoading={isLoading}
        />
        {repeat && (
          <View aria-hidden={isLoading} style={isLoading && styles.hidden}>
            <PinDots title={repeatTitle || t('Pin.repeatPin')} value={digits.slice(PIN_LENGTH)} />
          </View>
        )}
      </Animated.View>
      <PinPad
        {...keys}
        hasContent={digits !== ''}
        onPressNumber={pressNumber}
        onPressReset={handleReset}
        onPressRemove={() => writeDigits(readDigits().slice(0, -1))}
      />
    </View>
  )
}

/** What is typed: the PIN, followed by its repetition. */
function useDigits() {
  const [digits, setDigits] = useState('')
  // Two quick presses may come before the first one is rendered; neither may be lost.
  const latestDigits = useRef('')
  return {
    digits,
    readDigits: () => latestDigits.current,
    writeDigits: (typed: string) => {
      latestDigits.current = typed
      setDigits(typed)
    },
  }
}

/** Shakes the rows and empties them at the end. Another wrong PIN starts it again. */
function useRejection(rejections: number, onEnd: () => void) {
  const {shakeStyle, shake} = useShake()
  const startShake = useEffectEvent(shake)
  const end = useEffectEvent(onEnd)

  useEffect(() => {
    if (!rejections) return
    startShake()
    const timer = setTimeout(end, SHAKE_DURATION)
    return () => clearTimeout(timer)
  }, [rejections])

  return shakeStyle
}

const styles = StyleSheet.create({
  content: {flex: 1, alignItems: 'center', justifyContent: 'space-evenly'},
  rows: {gap: rem(40), marginVertical: rem(16)},
  // Hidden, but it keeps its space, so that nothing jumps.
  hidden: {opacity: 0},
})
