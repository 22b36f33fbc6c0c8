import type {KeyboardTypeOptions, TextInput} from 'react-native'

export interface Caret {
  /** Puts the caret into a text that the app has just rewritten. */
  placeCaret: (input: TextInput | null, position: number) => void
  /** The keyboard for addresses, as far as the caret of its fields can be moved. */
  mailKeyboard: KeyboardTypeOptions
}
