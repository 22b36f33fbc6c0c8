import type {Visit} from '@/api/schema'
import {setChatsState, useAppDispatch} from '@/store'

/** Opens the chat with the doctor of an online visit. */
export function useOpenChat({chatInfo}: Visit) {
  const dispatch = useAppDispatch()
  const activeChatUserId = chatInfo?.doctorUserId
  return () => {
    if (activeChatUserId) {
      dispatch(setChatsState({isActive: true, isVisible: true, activeChatUserId}))
    }
  }
}
