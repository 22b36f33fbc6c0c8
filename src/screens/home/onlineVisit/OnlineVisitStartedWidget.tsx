/*
 * Connects the hook that finds a waiting doctor with the bar that announces it; pressing the link
 * opens the chat with that doctor.
 */
import {useTranslation} from '@/i18n'
import {openChat, useAppDispatch} from '@/store'
import {StatusMessage} from './StatusMessage'
import {useOnlineVisitStarted} from './useOnlineVisitStarted'

/** Calls the patient to an online visit that the doctor has opened. */
export function OnlineVisitStartedWidget() {
  const {t} = useTranslation()
  const dispatch = useAppDispatch()
  const {chatUserId, hide} = useOnlineVisitStarted()
  // Also the case while the data is loading and after the bar was closed.
  if (!chatUserId) return null

  return (
    <StatusMessage
      type="critical"
      text={t('Home.status.onlineStarted.text')}
      textButton={t('Home.status.onlineStarted.button')}
      onPress={() => dispatch(openChat({doctor: chatUserId}))}
      onClose={hide}
    />
  )
}
