import type {Caret} from './caret.types'

export const placeCaret: Caret['placeCaret'] = (input, position) => {
  const field = input as unknown as HTMLInputElement | null
  // React restores the text after its event, and that puts the caret at the end.
  queueMicrotask(() => field?.setSelectionRange(position, position))
}

// A browser's e-mail field hides its caret, drops blanks and rewrites Cyrillic addresses.
export const mailKeyboard: Caret['mailKeyboard'] = 'default'
