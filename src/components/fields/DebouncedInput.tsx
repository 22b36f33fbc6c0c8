import {type Ref, useEffect, useEffectEvent, useRef, useState} from 'react'
import {TextInput, type TextInputProps} from 'react-native'

export interface DebouncedInputProps extends TextInputProps {
  ref?: Ref<TextInput>
  value?: string
  /** Quiet time after the last keystroke, in milliseconds. */
  delay?: number
  onChangeText: (text: string) => void
}

/** Shows every keystroke at once, but tells of the text only when typing has paused. */
export function DebouncedInput({
  value = '',
  delay = 1000,
  onChangeText,
  ...inputProps
}: DebouncedInputProps) {
  const [text, setText] = useState(value)
  const textKnownToOwner = useRef(value)
  const report = useEffectEvent(onChangeText)

  // A new text from the owner replaces what was typed since. The text that was reported last isn't new.
  useEffect(() => {
    if (value === textKnownToOwner.current) return
    textKnownToOwner.current = value
    setText(value)
  }, [value])

  useEffect(() => {
    if (text === textKnownToOwner.current) return
    const pendingReport = setTimeout(() => {
      textKnownToOwner.current = text
      report(text)
    }, delay)
    return () => clearTimeout(pendingReport)
  }, [text, delay])

  return <TextInput {...inputProps} value={text} onChangeText={setText} />
}
