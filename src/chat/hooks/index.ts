/** What the chat's own screens are built on. The app around it takes the package's index instead. */

export {useChatReads} from '../connection/RestProvider'
export {SocketContext} from '../connection/SocketProvider'
export {useChatListIndicatorStyle} from '../theme/ChatThemeProvider'
export {createChatStylesHook, createChatStylesHookRaw} from '../theme/chatStyles'
export {useChatNavigation} from './useChatNavigation'
export {useChatNow} from './useChatNow'
export {useChatSearch} from './useChatSearch'
export {useChatVisibility} from './useChatVisibility'
export {getConferenceStateKey, useConference, useIsWithConference} from './useConference'
export {useDraft} from './useDraft'
export {
  type BubbleAction,
  useBubbleActions,
  useFailedMessageActions,
  usePhoneNumberActions,
} from './useMessageMenus'
export {useFileUpload, useMessageActions, useMessageSend} from './useOutbox'
export {useSendPermissions} from './useSendPermissions'
export {SLIDE_ANIMATION_CONFIG, useBaseLayerStyle, useSlideOverlay} from './useSlideOverlay'
export {useUnreadTracking} from './useUnreadTracking'
