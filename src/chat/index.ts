/**
 * The chat: a package of its own that knows nothing of the app around it. Load it by `import()` when it is
 * first opened. What the app does without opening it, such as forgetting a patient, has small modules of
 * its own: `device/forgetChat.ts`.
 */

export {RestContext, RestProvider} from './connection/RestProvider'
export {SocketContext, SocketProvider} from './connection/SocketProvider'
export {Chat, type ChatProps} from './screens/Chat'
export {selectActiveRoom} from './store/activeRoom'
export {ChatStoreContext, useChatStore, useChatStoreApi} from './store/ChatStoreContext'
export {getConferenceContactId} from './store/conference'
export {ConferenceStateEnum} from './store/records'
export {ChatLanguageProvider, useChatTranslation} from './texts/ChatLanguageProvider'
export {ChatThemeProvider, useChatTheme} from './theme/ChatThemeProvider'
