import type {Visit} from '@/api/schema'
import {openChat, useAppDispatch} from '@/store'

/** Opens the chat with the doctor of an online visit. */
export function useOpenChat({chatInfo}: Visit) {
  const dispatch = useAppDispatch()
  const doctor = chatInfo?.doctorUserId
  return () => {
    if (doctor) dispatch(openChat({doctor}))
  }
}
