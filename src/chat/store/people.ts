import type {ServerNews, WireMember, WireUser} from '../wire'
import {change, changeEach, changeRoom} from './change'
import type {ChatContact, ChatGroup, ChatState, ChatUserRecord} from './records'

export function addUsers(state: ChatState, users: WireUser[]): ChatState {
  if (!users.length) return state
  const records = users.map((user): [number, ChatUserRecord] => [
    user.userId,
    {...user, messages: []},
  ])
  return {...state, userGather: {...state.userGather, ...Object.fromEntries(records)}}
}

const changeMembers = (
  state: ChatState,
  groupId: number,
  changeThem: (members: WireMember[]) => WireMember[],
) =>
  changeRoom(state, {groupId}, room =>
    change(room as ChatGroup, {members: changeThem((room as ChatGroup).members ?? [])}),
  )

export const addGroupMember = (
  state: ChatState,
  {groupId, members}: {groupId: number; members: WireUser[]},
) =>
  changeMembers(state, groupId, present => [
    ...present,
    ...members.map(member => ({...member, isManager: 0 as const})),
  ])

export const delGroupMember = (
  state: ChatState,
  {groupId, userId}: {groupId: number; userId: number},
) => changeMembers(state, groupId, members => members.filter(member => member.userId !== userId))

/** Changes the user in their private room, in groups and among the operators. */
export function setUserOnline(state: ChatState, userId: number, online: 0 | 1): ChatState {
  const setOnline = <User extends WireUser>(user: User): User =>
    user.userId === userId ? (change<WireUser>(user, {online}) as User) : user
  const groups = Object.values(state.groupGather).filter(({members}) =>
    members?.some(member => member.userId === userId),
  )
  const inGroups = groups.reduce(
    (next, {groupId}) => changeMembers(next, groupId, members => changeEach(members, setOnline)),
    state,
  )
  return change(
    changeRoom(inGroups, {contactId: userId}, room => setOnline(room as ChatContact)),
    {operators: changeEach(state.operators, setOnline)},
  )
}

export const updateGroupInfo = (
  state: ChatState,
  {groupId, name, notice}: ServerNews['updateGroupInfo'],
) => changeRoom(state, {groupId}, room => change(room as ChatGroup, {name, notice}))

export function updateUserInfo(
  state: ChatState,
  {userId, ...info}: ServerNews['updateUserInfo'],
): ChatState {
  const known = state.userGather[userId]
  const next = known
    ? {...state, userGather: {...state.userGather, [userId]: {...known, ...info}}}
    : state
  return changeRoom(next, {contactId: userId}, room => ({...room, ...info}))
}
