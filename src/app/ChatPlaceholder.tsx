/*
 * Renders nothing and waits for the store to mark the chat as active, then shows an alert and sets
 * the flag back to false. Without that reset a second request would change nothing, and the effect
 * wouldn't run.
 */
import {useEffect, useEffectEvent} from 'react'
import {useTranslation} from '@/i18n'
import {selectChatsState, setChatsState, useAppDispatch, useAppSelector} from '@/store'
import {showAlert} from '@/utils/showAlert'

/** Answers whoever asks for the chat until its window is built. */
export function ChatPlaceholder() {
  const {t} = useTranslation()
  const dispatch = useAppDispatch()
  const {isActive} = useAppSelector(selectChatsState)

  const decline = useEffectEvent(() => {
    showAlert(t('NotBuiltYet.title'), t('NotBuiltYet.text'))
    dispatch(setChatsState({isActive: false}))
  })
  useEffect(() => {
    if (isActive) decline()
  }, [isActive])
  return null
}
