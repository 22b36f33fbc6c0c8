import {removeKeptChats} from '../device/forgetChat'
import {getChatOwner, setChatOwner} from '../device/savedRooms'
import {getFailedMessages, removeDelivered} from '../device/unsentMessages'
import {getActiveRoomIds, isActiveRoom, selectActiveRoom} from '../store/activeRoom'
import {findRoom} from '../store/change'
import type {ChatStore} from '../store/chatStore'
import {ConferenceStateEnum} from '../store/records'
import {getRoomIds} from '../store/roomMessages'
import {getChatId, isGroup} from '../utils/rooms'
import type {ChatDataPayload, ServerNews, SocketEnvelope, WireMessage} from '../wire'
import type {ChatConnection} from './chatConnection'

interface Connection {
  sendMessage: ChatConnection['sendMessage']
  getIsScrolledUp: () => boolean
  askChatData: () => void
  /** The chat data have come and are in the store. */
  onChatData: () => void
  /** The server shows that it has an own message. */
  onDelivered: (_internalId: string) => void
  /** The server refuses the token. */
  onRefusal: () => void
}

type Handlers = {[Event in keyof ServerNews]: (data: ServerNews[Event]) => void}

const TYPING_TIME = 1000

/** Brings what the server tells into the store. */
export function createNewsListener(store: ChatStore, connection: Connection) {
  let typingTimer: ReturnType<typeof setTimeout> | undefined
  const {getState} = store
  const {sendMessage} = connection

  /** The call that was known before this connection. It may be over: the first chat data will tell. */
  let callBefore: number | undefined
  /** The rooms that this connection has joined. The server sends it no news of others. */
  let joined = new Set<string>()
  /** True when there was a room to join. */
  function joinRooms() {
    const {groupGather, contactGather} = getState()
    const rooms = [...Object.values(groupGather), ...Object.values(contactGather)]
    const others = rooms.filter(room => !joined.has(getChatId(room) as string))
    for (const room of others) {
      joined.add(getChatId(room) as string)
      if (isGroup(room)) sendMessage('joinGroupSocket', {groupId: room.groupId})
      else sendMessage('joinPrivateSocket', {contactId: room.userId})
    }
    return others.length > 0
  }

  /** The server has these messages: own ones among them have arrived, even without an answer. */
  function settleDelivered(messages: WireMessage[]) {
    const own = messages.filter(
      ({_internalId, userId}) => _internalId && userId === getState().user.userId,
    )
    removeDelivered(own)
    for (const {_internalId} of own) connection.onDelivered(_internalId as string)
  }

  /** The user sees the newest messages of the open room. */
  function markRoomSeen() {
    const room = selectActiveRoom(getState())
    const newest = room?.messages?.find(({userId}) => userId !== getState().user.userId)
    if (!newest || !room?.unreadCount || !getState().isVisible || connection.getIsScrolledUp())
      return
    sendMessage('markAsRead', {...getActiveRoomIds(getState()), _id: newest._id})
  }

  function receiveMessage(message: WireMessage) {
    const ids = getRoomIds(getState(), message)
    // The first message of a new room, which comes with the chat data.
    if (!findRoom(getState(), ids)) connection.askChatData()
    getState().addMessage(message, connection.getIsScrolledUp())
    settleDelivered([message])
    const isOwn = message.userId === getState().user.userId
    const isSeen =
      getState().isVisible && !connection.getIsScrolledUp() && isActiveRoom(getState(), ids)
    if (isSeen && !isOwn) sendMessage('markAsRead', {...ids, _id: message._id})
  }

  /** The chat data don't tell whether a call is paused. If this connection's events did, that stays. */
  function followConference(conferenceData: ChatDataPayload['conferenceData']) {
    const {conference, setConference} = getState()
    const {data, state} = conference
    const {ACTIVE, INACTIVE} = ConferenceStateEnum
    const isOutdated = !!data && data.id === callBefore
    callBefore = undefined
    if (conferenceData) {
      const isFollowed = data?.id === conferenceData.id && !isOutdated
      setConference({conferenceData, conferenceState: isFollowed ? state : ACTIVE})
    } else if (isOutdated) {
      setConference({conferenceData: data, conferenceState: INACTIVE})
    }
  }

  const handlers: Handlers = {
    chatData({user, conferenceData, ...data}) {
      const owner = getChatOwner()
      if (owner && owner !== user.userId) {
        removeKeptChats()
        getState().clearChatData()
      }
      setChatOwner(user.userId)

      const groups = data.groupData ?? []
      const contacts = data.contactData ?? []
      getState().setBulkChatData({
        user,
        groups,
        contacts,
        operators: data.operatorData ?? [],
        users: data.userData ?? [],
      })
      settleDelivered([...groups, ...contacts].flatMap(({messages}) => messages ?? []))
      getState().updateActiveRoom()
      followConference(conferenceData)
      getState().restoreFailedMessages({messages: getFailedMessages()})
      getState().setIsChatsLoaded(true)
      markRoomSeen()
      // We have missed what was written in a room before we joined it.
      if (joinRooms()) connection.askChatData()
      connection.onChatData()
    },
    groupMessage: receiveMessage,
    privateMessage: receiveMessage,
    typing(notice) {
      clearTimeout(typingTimer)
      getState().setTyping(notice)
      typingTimer = setTimeout(() => getState().setTyping(null), TYPING_TIME)
    },
    unauthorized: connection.onRefusal,
    userOnline: userId => getState().setUserOnline(userId, 1),
    userOffline: userId => getState().setUserOnline(userId, 0),
    joinGroupSocket({group: {groupId}, user}) {
      const member = {...user, online: 1 as const}
      const members = getState().groupGather[groupId]?.members ?? []
      if (!members.some(({userId}) => userId === user.userId)) {
        getState().addGroupMember({groupId, members: [member]})
      }
      getState().setUserGather(member)
    },
    joinGroup({group: {groupId}, user}) {
      if (!getState().groupGather[groupId]) connection.askChatData()
      else if (user.userId !== getState().user.userId) {
        getState().addGroupMember({groupId, members: [user]})
      }
    },
    addGroup(group) {
      getState().setGroupGather(group)
      settleDelivered(group.messages ?? [])
      joinRooms()
    },
    addContact(contact) {
      getState().setContactGather(contact)
      settleDelivered(contact.messages ?? [])
      getState().setUserGather(contact)
      joinRooms()
    },
    deleteGroup({groupId, userId}) {
      if (userId === getState().user.userId) getState().delGroup(groupId)
      else getState().delGroupMember({groupId, userId})
    },
    deleteContact: ({userId}) => getState().delContact(userId),
    updateGroupInfo: info => getState().updateGroupInfo(info),
    updateUserInfo: info => getState().updateUserInfo(info),
    setActiveRoom: room => getState().setActiveRoom(room),
    revokeMessage: message => getState().revokeMessage(message, false),
    markAsRead({userId, groupId, contactId}) {
      // Read by the user, on this device or another one.
      if (userId === getState().user.userId) getState().clearUnread({groupId, contactId})
      else if (contactId) getState().markPrivateMessagesRead(userId)
    },
    startConference: conferenceData =>
      getState().setConference({conferenceData, conferenceState: ConferenceStateEnum.ACTIVE}),
    setConference: conferenceData => getState().setConference({conferenceData}),
    pauseConference: conferenceData =>
      getState().setConference({conferenceData, conferenceState: ConferenceStateEnum.PAUSED}),
    resumeConference: conferenceData =>
      getState().setConference({conferenceData, conferenceState: ConferenceStateEnum.RESUMED}),
    stopConference: conferenceData =>
      getState().setConference({conferenceData, conferenceState: ConferenceStateEnum.INACTIVE}),
    conferenceTimer: timerData => getState().setConferenceTimer({timerData}),
    conferencePauseTimer: timerData => getState().setConferenceTimer({timerData, paused: true}),
    conferenceDeleteTimer: () => getState().setConferenceTimer({}),
  }

  return {
    /** Ignores an event without the data that it needs. */
    listen(event: string, envelope?: SocketEnvelope) {
      if (envelope?.code) return getState().setError(envelope.msg)
      const handle = handlers[event as keyof Handlers] as ((data: unknown) => void) | undefined
      const needsData = event !== 'unauthorized' && event !== 'conferenceDeleteTimer'
      if (needsData && envelope?.data == null) return
      handle?.(envelope?.data)
    },
    markRoomSeen,
    /** On a new connection: joins the known rooms first, so that the chat data miss nothing. */
    begin() {
      callBefore = getState().conference.data?.id
      joined = new Set()
      joinRooms()
    },
    stopTyping: () => clearTimeout(typingTimer),
  }
}
