import {useEffect, useEffectEvent, useState} from 'react'
import {useAppInfo} from '@/api'
import {useTranslation} from '@/i18n'
import {lazily} from '@/primitives/lazily'
import {selectChatsState, setChatsState, useAppDispatch, useAppSelector} from '@/store'
import {showFlashMessage} from '@/utils/flashMessage'
import {ChatOpening} from './ChatOpening'

const ChatWindow = lazily(() => import('./ChatWindow'))

/** Opens the chat whenever the app asks for it. Its code loads with the first opening. */
export function ChatContainer() {
  const {t} = useTranslation()
  const dispatch = useAppDispatch()
  const {appInfo} = useAppInfo()
  const {isActive} = useAppSelector(selectChatsState)
  const address = appInfo?.chatServerAddress
  const [hasOpened, setHasOpened] = useState(false)
  if (isActive && address && !hasOpened) setHasOpened(true)

  const isImpossible = isActive && !!appInfo && !address

  const decline = useEffectEvent(() => {
    showFlashMessage({text: t('Telemed.chatNotAvailable'), kind: 'warning'})
    setHasOpened(false)
    dispatch(setChatsState({isActive: false}))
  })
  useEffect(() => {
    if (isImpossible) decline()
  }, [isImpossible])

  if (!hasOpened || !address) return null
  return (
    <ChatWindow
      address={address}
      fallback={<ChatOpening />}
      renderFailure={() => <Call action={() => decline()} />}
    />
  )
}

/** Renders nothing, and calls the action once. */
function Call({action}: {action: () => void}) {
  useEffect(() => action(), [])
  return null
}
