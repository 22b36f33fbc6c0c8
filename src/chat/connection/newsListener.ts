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

interface Line {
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
export function createNewsListener(store: ChatStore, line: Line) {
  let typingTimer: ReturnType<typeof setTimeout> | undefined
  const {getState} = store
  const {sendMessage} = line

  /** The call that was known when this line began. Until the first chat data it may have ended unheard. */
  let callBefore: number | undefined
  /** Of this connection: the server tells a room's news to those who have joined it. */
  let joined = new Set<string>()
  /** Tells whether there was one to join. */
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

  /** Own messages among them have arrived, whatever became of their answers. */
  function settleDelivered(messages: WireMessage[]) {
    const own = messages.filter(
      ({_internalId, userId}) => _internalId && userId === getState().user.userId,
    )
    removeDelivered(own)
    for (const {_internalId} of own) line.onDelivered(_internalId as string)
  }

  /** The user sees the newest messages of the open room. */
  function markRoomSeen() {
    const room = selectActiveRoom(getState())
    const newest = room?.messages?.find(({userId}) => userId !== getState().user.userId)
    if (!newest || !room?.unreadCount || !getState().isVisible || line.getIsScrolledUp()) return
    sendMessage('markAsRead', {...getActiveRoomIds(getState()), _id: newest._id})
  }

  function receiveMessage(message: WireMessage) {
    const ids = getRoomIds(getState(), message)
    // Somebody's first words: the room itself is yet to come.
    if (!findRoom(getState(), ids)) line.askChatData()
    getState().addMessage(message, line.getIsScrolledUp())
    settleDelivered([message])
    const isOwn = message.userId === getState().user.userId
    const isSeen = getState().isVisible && !line.getIsScrolledUp() && isActiveRoom(getState(), ids)
    if (isSeen && !isOwn) sendMessage('markAsRead', {...ids, _id: message._id})
  }

  /** Of a call that began or went on over this line, its own events tell more than the chat data. */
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
      // What was written before we joined a room came to nobody here.
      if (joinRooms()) line.askChatData()
      line.onChatData()
    },
    groupMessage: receiveMessage,
    privateMessage: receiveMessage,
    typing(notice) {
      clearTimeout(typingTimer)
      getState().setTyping(notice)
      typingTimer = setTimeout(() => getState().setTyping(null), TYPING_TIME)
    },
    unauthorized: line.onRefusal,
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
      if (!getState().groupGather[groupId]) line.askChatData()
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
    /** Whatever comes without the data that it needs is passed over. */
    listen(event: string, envelope?: SocketEnvelope) {
      if (envelope?.code) return getState().setError(envelope.msg)
      const handle = handlers[event as keyof Handlers] as ((data: unknown) => void) | undefined
      const needsData = event !== 'unauthorized' && event !== 'conferenceDeleteTimer'
      if (needsData && envelope?.data == null) return
      handle?.(envelope?.data)
    },
    markRoomSeen,
    /** Over a new line: the known rooms first, so that the chat data miss nothing. */
    begin() {
      callBefore = getState().conference.data?.id
      joined = new Set()
      joinRooms()
    },
    stopTyping: () => clearTimeout(typingTimer),
  }
}
