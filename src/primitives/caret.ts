import type {Caret} from './caret.types'

export const placeCaret: Caret['placeCaret'] = (input, position) =>
  input?.setSelection(position, position)

export const mailKeyboard: Caret['mailKeyboard'] = 'email-address'
