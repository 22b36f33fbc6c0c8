import {useEffect, useState} from 'react'
import type {ChatRoom} from '../store/records'
import {getChatId} from '../utils/rooms'

/** The host's answer changes with time. */
const ASK_AGAIN = 30_000

/** Whether the user may write in the room now. Without a rule they always may. */
export function useSendPermissions(room: ChatRoom, rule?: (room: ChatRoom) => boolean) {
  const roomKey = getChatId(room)
  const ask = () => ({roomKey, rule, isAllowed: rule?.(room) ?? true})
  const [answer, setAnswer] = useState(ask)
  // The answer about one doctor says nothing about another.
  if (answer.roomKey !== roomKey || answer.rule !== rule) setAnswer(ask())

  useEffect(() => {
    if (!rule) return
    const timer = setInterval(() => setAnswer(ask()), ASK_AGAIN)
    return () => clearInterval(timer)
  }, [roomKey, rule])

  return {isChatSendingMessagesEnabled: answer.isAllowed}
}
