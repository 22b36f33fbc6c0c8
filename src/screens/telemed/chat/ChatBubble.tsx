import {selectIsChatsMinimized, useAppSelector} from '@/store'
import {Bubble} from './Bubble'

/** What is left of the chat while it is minimised. */
export const ChatBubble = () => useAppSelector(selectIsChatsMinimized) && <Bubble />
