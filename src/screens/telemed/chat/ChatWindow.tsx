import {useEffect, useState} from 'react'
import {fetchClient} from '@/api'
import {Chat} from '@/chat'
import {useAuthToken} from '@/hooks'
import {useTranslation} from '@/i18n'
import {onNetworkChange} from '@/platform/network'
import {storage} from '@/storage/storage'
import {
  selectCallStatusHeight,
  selectChatComponentState,
  selectChatsState,
  selectIsCallActive,
  selectIsCallShown,
  selectIsCameraEnabled,
  selectIsChatShown,
  setChatsState,
  useAppDispatch,
  useAppSelector,
} from '@/store'
import {useTheme} from '@/theme'
import {useStartCall} from '../call/useStartCall'
import {ChatActionSheet} from './ChatActionSheet'
import {ChatChild} from './ChatChild'
import {useLeaveChat} from './useLeaveChat'
import {useMessageWindows} from './useMessageWindows'

/** The chat with all that it wants to know of the app. */
export default function ChatWindow({address}: {address: string}) {
  const {locale} = useTranslation()
  const dispatch = useAppDispatch()
  const {authToken} = useAuthToken()
  const {colors, colorScheme} = useTheme()
  const chats = useAppSelector(selectChatsState)
  const isChatShown = useAppSelector(selectIsChatShown)
  const isCallActive = useAppSelector(selectIsCallActive)
  const isCameraEnabled = useAppSelector(selectIsCameraEnabled)
  const startCall = useStartCall()
  const getIsChatSendingMessagesEnabled = useMessageWindows()
  const {openDoctor, takePhotoOrVideo} = useLeaveChat()

  return (
    <>
      <Chat
        tokenKey="chatToken"
        authToken={authToken ?? undefined}
        baseURLApi={address}
        wsUrl={address.replace(/^http/, 'ws')}
        locale={locale as 'ru' | 'en' | 'fr'}
        // A call needs the chat's connection, also when its window is closed.
        isActive={chats.isActive || isCallActive}
        isVisible={isChatShown}
        isCallActive={isCallActive}
        isCallShown={useAppSelector(selectIsCallShown)}
        isCameraEnabled={isCameraEnabled}
        activeChatUserId={chats.activeChatUserId}
        activeGroupId={chats.activeGroupId}
        request={chats.request}
        shouldCloseChatsWindowOnBack={chats.shouldCloseChatsWindowOnBack}
        offsetTop={useAppSelector(selectCallStatusHeight)}
        brandColors={{...colors, darkGrey: colors.grey}}
        colorScheme={colorScheme}
        pinnedChatId={usePinnedChat()}
        isVpnConnected={useIsVpnConnected()}
        getIsChatSendingMessagesEnabled={getIsChatSendingMessagesEnabled}
        // Any request to the clinic renews a token that has expired.
        onTokenClear={() => fetchClient.GET('/user/defaultMmkId').catch(() => {})}
        onPressClose={() => dispatch(setChatsState({isActive: false}))}
        onMinimize={() => dispatch(setChatsState({isVisible: false, isMinimized: true}))}
        onPressDoctorInHeader={openDoctor}
        onPressCallButton={startCall}
        onPressTakePhotoOrVideo={takePhotoOrVideo}
      >
        <ChatChild />
      </Chat>
      <ChatActionSheet />
    </>
  )
}

function useIsVpnConnected() {
  const [isVpn, setIsVpn] = useState(false)
  useEffect(() => onNetworkChange(state => setIsVpn(state.isVpn)), [])
  return isVpn
}

/** The chat that is pinned to the top of the list, stored by the patient's own id in the chat. */
function usePinnedChat() {
  const userId = useAppSelector(state => selectChatComponentState(state)?.user.userId)
  return userId ? storage.getString(`${userId}-topChatId`) : undefined
}
