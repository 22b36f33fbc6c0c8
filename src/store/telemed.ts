import {createAction, createReducer, createSelector} from '@reduxjs/toolkit'
import type {RootState} from './applicationStore'
import {selectIsPinOwed} from './auth'

export interface ChatWindowState {
  /** open, though it may be hidden */
  isActive: boolean
  isVisible: boolean
  /** shrunk to the floating bubble */
  isMinimized: boolean
  /** the private chat to open: the chat user id of the doctor or operator; null for both: the list */
  activeChatUserId?: number | null
  /** the group chat to open */
  activeGroupId?: number | null
  /** A new object each time a chat or the list is asked for, also when it is the same chat again. */
  request: object
  /** the chat's back control closes the window instead of showing the list of chats */
  shouldCloseChatsWindowOnBack: boolean
}

type ChatWindowChange = {[Field in keyof ChatWindowState]?: ChatWindowState[Field] | null}

/** The call, as far as the app outside `src/chat` needs it. */
export interface ChatConference {
  data: {
    id: number | string
    userId: number
    contactId: number
    serverAddress?: string
    user?: string
    password?: string
    finishDate?: string
  } | null
  state: string | number
  timer: {
    timeToEnd: number
    minutes: number | null
    seconds: number | null
    receivedAt: number
    paused: boolean
  } | null
}

export interface ActiveConferenceMirror {
  conference: ChatConference
  /** the chat user on the other side */
  contactId?: number
  username?: string
}

type RoomMirror = {unreadCount?: number}

/** A copy of the chat's own state, as far as the app outside `src/chat` needs it. */
export interface ChatStateMirror {
  user: {userId: number; username?: string; avatar?: string; langCode?: string}
  /** private chats by chat user id */
  contactGather?: Record<number, RoomMirror>
  /** group chats by group id */
  groupGather?: Record<number, RoomMirror>
}

export interface TelemedState {
  chatsState: ChatWindowState
  isCallActive: boolean
  /** while a call runs, the status bar stands in for its hidden sheet */
  isCallHidden: boolean
  isCameraEnabled: boolean
  activeConference: ActiveConferenceMirror | null
  /** 0 without a call; the app's content moves down by it */
  callStatusHeight: number
  chatComponentState: ChatStateMirror | null
}

const initialState: TelemedState = {
  chatsState: {
    isActive: false,
    isVisible: true,
    isMinimized: false,
    activeChatUserId: null,
    activeGroupId: null,
    request: {},
    shouldCloseChatsWindowOnBack: false,
  },
  isCallActive: false,
  isCallHidden: true,
  isCameraEnabled: true,
  activeConference: null,
  callStatusHeight: 0,
  chatComponentState: null,
}

const inTelemed = <Name extends string>(name: Name) => `app/TelemedScreen/${name}` as const

/** Hides, shrinks or closes the chat window from anywhere. What isn't given stays. */
export const setChatsState = createAction<ChatWindowChange>(inTelemed('setChatsState'))

interface Room {
  /** by their id in the chat */
  doctor?: number | null
  group?: number | null
}

/**
 * Opens the chat with a doctor or a group. Null opens the list of chats. Without either, the window shows
 * what it showed last.
 */
export const openChat = ({doctor, group}: Room, shouldCloseChatsWindowOnBack = false) => {
  const isList = doctor === null || group === null
  return setChatsState({
    isActive: true,
    isVisible: true,
    activeChatUserId: isList ? null : doctor,
    activeGroupId: isList ? null : group,
    shouldCloseChatsWindowOnBack,
  })
}

export const setIsCallActive = createAction(
  inTelemed('setIsCallActive'),
  (isCallActive: boolean, isCameraEnabled?: boolean) => ({
    payload: {isCallActive, isCameraEnabled},
  }),
)
export const setIsCallHidden = createAction(
  inTelemed('setIsCallHidden'),
  (isCallHidden: boolean) => ({payload: {isCallHidden}}),
)
export const setIsCameraEnabled = createAction(
  inTelemed('setIsCameraEnabled'),
  (isCameraEnabled: boolean) => ({payload: {isCameraEnabled}}),
)
export const setActiveConference = createAction<ActiveConferenceMirror>(
  inTelemed('setActiveConference'),
)
export const setCallStatusHeight = createAction<number>(inTelemed('setCallStatusHeight'))
export const setChatComponentState = createAction<ChatStateMirror>(
  inTelemed('setChatComponentState'),
)

/**
 * Opening the window also makes it visible, closing it removes the bubble. A chat given as null is cleared.
 * When the patient leaves the window, a chat that was to open is forgotten.
 */
function changeChatWindow(held: ChatWindowState, given: ChatWindowChange): ChatWindowState {
  const opens = given.isActive === true
  const closes = given.isActive === false
  const leaves = closes || given.isVisible === false
  const asks = given.activeChatUserId !== undefined || given.activeGroupId !== undefined
  return {
    ...held,
    ...(leaves && {activeChatUserId: undefined, activeGroupId: undefined}),
    ...given,
    request: asks ? {} : held.request,
    isActive: given.isActive ?? held.isActive,
    isVisible: given.isVisible ?? (opens || held.isVisible),
    isMinimized: !closes && (given.isMinimized ?? (!opens && held.isMinimized)),
    shouldCloseChatsWindowOnBack: given.shouldCloseChatsWindowOnBack ?? false,
  }
}

export const telemedReducer = createReducer(initialState, builder =>
  builder
    .addCase(setChatsState, (state, {payload}) => {
      state.chatsState = changeChatWindow(state.chatsState, payload)
    })
    .addCase(setIsCallActive, (state, {payload}) => {
      state.isCallActive = payload.isCallActive
      state.isCallHidden = !payload.isCallActive
      state.isCameraEnabled = payload.isCameraEnabled ?? state.isCameraEnabled
    })
    .addCase(setIsCallHidden, (state, {payload}) => {
      state.isCallHidden = payload.isCallHidden
    })
    .addCase(setIsCameraEnabled, (state, {payload}) => {
      state.isCameraEnabled = payload.isCameraEnabled
    })
    .addCase(setActiveConference, (state, {payload}) => {
      state.activeConference = payload
    })
    .addCase(setCallStatusHeight, (state, {payload}) => {
      state.callStatusHeight = payload
    })
    .addCase(setChatComponentState, (state, {payload}) => {
      state.chatComponentState = payload
    }),
)

export const selectChatsState = (state: RootState) => state.telemed.chatsState
export const selectIsChatsMinimized = ({telemed: {chatsState}}: RootState) =>
  chatsState.isMinimized && chatsState.isActive
/** The chat's window lies over the screens. */
export const selectIsChatShown = (state: RootState) => {
  const {isActive, isVisible} = selectChatsState(state)
  return isActive && isVisible && !selectIsPinOwed(state)
}
export const selectIsCallActive = (state: RootState) => state.telemed.isCallActive
export const selectIsCallHidden = (state: RootState) => state.telemed.isCallHidden
export const selectIsCallShown = ({telemed}: RootState) =>
  telemed.isCallActive && !telemed.isCallHidden
export const selectIsCameraEnabled = (state: RootState) => state.telemed.isCameraEnabled
export const selectActiveConference = (state: RootState) => state.telemed.activeConference
export const selectCallStatusHeight = (state: RootState) => state.telemed.callStatusHeight
export const selectChatComponentState = (state: RootState) => state.telemed.chatComponentState

const countUnread = (rooms: Record<number, RoomMirror> = {}) =>
  Object.values(rooms).filter(({unreadCount = 0}) => unreadCount > 0).length

/** Counts chats, not messages. */
export const selectUnreadChatsCount = createSelector(selectChatComponentState, chat =>
  chat ? countUnread(chat.contactGather) + countUnread(chat.groupGather) : 0,
)
