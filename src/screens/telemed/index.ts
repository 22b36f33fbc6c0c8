export {ChatBubble} from './chat/ChatBubble'
export {ChatContainer} from './chat/ChatContainer'
