import {useEffect, useRef, useState} from 'react'
import {getDraft, setDraft} from '../device/drafts'

const SAVE_DELAY = 500

/** What has been typed into a room and not sent. It is there again when the room is opened anew. */
export function useDraft(roomKey: string) {
  const [input, setInput] = useState(() => ({roomKey, text: getDraft(roomKey)}))
  // Another room begins with its own text at once, not after a moment with the former one's.
  if (input.roomKey !== roomKey) setInput({roomKey, text: getDraft(roomKey)})

  const latestText = useRef('')
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => {
    latestText.current = getDraft(roomKey)
    return () => {
      clearTimeout(timer.current)
      setDraft(roomKey, latestText.current)
    }
  }, [roomKey])

  const onInputTextChanged = (text: string) => {
    setInput({roomKey, text})
    latestText.current = text
    clearTimeout(timer.current)
    timer.current = setTimeout(() => setDraft(roomKey, text), SAVE_DELAY)
  }

  const clearDraft = () => {
    onInputTextChanged('')
    clearTimeout(timer.current)
    setDraft(roomKey, '')
  }

  return {inputText: input.text, onInputTextChanged, clearDraft}
}
