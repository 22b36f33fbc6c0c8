import {useRef, useState} from 'react'
import {getDraft, setDraft} from '../device/drafts'

/**
 * What has been typed into a room and not sent. It is there again when the room is opened anew. Each
 * letter is kept at once, since the app may end without notice.
 */
export function useDraft(roomKey: string) {
  const [input, setInput] = useState(() => ({roomKey, text: getDraft(roomKey)}))
  // Another room begins with its own text at once, not after a moment with the former one's.
  if (input.roomKey !== roomKey) setInput({roomKey, text: getDraft(roomKey)})

  const onInputTextChanged = (text: string) => {
    setInput({roomKey, text})
    setDraft(roomKey, text)
  }

  const cleared = useRef<typeof input>(undefined)
  /** False for the second of two quick presses, which may come before the empty field is rendered. */
  const clearDraft = () => {
    if (cleared.current === input) return false
    cleared.current = input
    onInputTextChanged('')
    return true
  }
  return {inputText: input.text, onInputTextChanged, clearDraft}
}
