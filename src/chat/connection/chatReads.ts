import {removeDelivered} from '../device/unsentMessages'
import {findRoom} from '../store/change'
import type {ChatStore} from '../store/chatStore'
import {countOnServer} from '../store/messages'
import type {ChatContact, ChatGroup} from '../store/records'
import {chatTranslate} from '../texts/translate'
import {readJson} from '../utils/readJson'
import type {GroupMessagesPage, RoomIds, SearchAnswer, WireMessage} from '../wire'

const LONGEST_WAIT = 60_000
const LONGEST_WAIT_FOR_TOKEN = 10_000
const MOST_RESULTS = 1000

type Query = Record<string, string | number | undefined>
type SearchResult = {messages: WireMessage[]; totalCount: number}

export interface ChatReads {
  /** The address that pictures and files are found under. */
  apiUrl: string
  pageSize: number
  /** Adds the next older messages to the room. False when they couldn't be read. */
  getPrivateMessages: (room: ChatContact) => Promise<boolean>
  getGroupMessages: (room: ChatGroup) => Promise<boolean>
  /** Doesn't add the found messages to the room. Null without a text or an answer. */
  searchMessages: (
    wanted: RoomIds & {search?: string; pageSize?: number},
  ) => Promise<SearchResult | null>
  /** Asks the server, which also knows messages that aren't loaded. Rejects without an answer. */
  hasMessage: (ids: RoomIds, _internalId: string) => Promise<boolean>
}

export function createChatReads(store: ChatStore, pageSize: number): ChatReads {
  const {baseURLApi} = store.getState()

  async function request(path: string, query: Query) {
    const given = Object.entries(query).filter(([, value]) => value !== undefined)
    const address = `${baseURLApi}${path}?${new URLSearchParams(given as [string, string][])}`
    const abort = new AbortController()
    const timer = setTimeout(() => abort.abort(), LONGEST_WAIT)
    try {
      const response = await fetch(address, {
        signal: abort.signal,
        credentials: 'omit',
        headers: {
          authorization: `Bearer ${store.getState().token}`,
          'cache-control': 'no-cache',
          pragma: 'no-cache',
        },
      })
      return {ok: response.ok, status: response.status, text: await response.text()}
    } finally {
      clearTimeout(timer)
    }
  }

  async function read<Answer extends object>({groupId, contactId}: RoomIds, query: Query) {
    const [path, room] = groupId
      ? ['/group/messages', {groupId}]
      : ['/contact/messages', {contactId}]
    const ask = () => request(path, {...room, ...query})
    const {token} = store.getState()
    let response = await ask()
    if (response.status === 401 && (await getNewToken(store, token))) response = await ask()
    const answer = readJson<Answer & {message?: string}>(response.text)
    if (!response.ok) throw new ServerRefusal(answer?.message)
    return answer
  }

  /** The server has these messages: own ones among them need no more sending. */
  function noteDelivered(messages: WireMessage[]) {
    const {userId} = store.getState().user
    removeDelivered(messages.filter(message => message.userId === userId))
  }

  async function readOlder(ids: RoomIds): Promise<boolean> {
    const {setError, addGroupMessages, addPrivateMessages} = store.getState()
    const countLoaded = () => countOnServer(findRoom(store.getState(), ids)?.messages ?? [])
    const current = countLoaded()
    try {
      const page = await read<WireMessage[] | GroupMessagesPage>(ids, {current, pageSize})
      if (!page) return false
      // Meanwhile the first chat data have replaced the device's copy: this page would leave a gap.
      if (countLoaded() < current) return readOlder(ids)
      const messages = Array.isArray(page) ? page : (page.messages ?? page.messageArr ?? [])
      noteDelivered(messages)
      const {groupId, contactId = 0} = ids
      if (!groupId) addPrivateMessages({contactId, messages, pageSize})
      else
        addGroupMessages({
          groupId,
          messages,
          pageSize,
          userArr: 'userArr' in page ? page.userArr : [],
        })
      return true
    } catch (error) {
      setError(toText(error))
      return false
    }
  }

  return {
    apiUrl: baseURLApi,
    pageSize,
    getPrivateMessages: ({userId}) => readOlder({contactId: userId}),
    getGroupMessages: ({groupId}) => readOlder({groupId}),
    async searchMessages({groupId, contactId, search, pageSize = MOST_RESULTS}) {
      const wanted = search?.trim()
      if (!wanted || (!groupId && !contactId)) return null
      try {
        const query = {search: wanted, current: 0, pageSize}
        const answer = await read<SearchAnswer>({groupId, contactId}, query)
        if (!answer) return null
        const messages = Array.isArray(answer) ? answer : (answer.messages ?? [])
        noteDelivered(messages)
        const totalCount = 'totalCount' in answer ? answer.totalCount : answer.length
        return {messages, totalCount: totalCount ?? 0}
      } catch {
        return null
      }
    },
    async hasMessage(ids, _internalId) {
      const page = await read<WireMessage[] | GroupMessagesPage>(ids, {
        current: 0,
        pageSize: MOST_RESULTS,
      })
      if (!page) throw new Error('No answer')
      const messages = Array.isArray(page) ? page : (page.messages ?? page.messageArr ?? [])
      noteDelivered(messages)
      return messages.some(message => message._internalId === _internalId)
    },
  }
}

class ServerRefusal extends Error {}

/** The server's message to the user, or the chat's own text for a lost connection. */
const toText = (error: unknown) =>
  (error instanceof ServerRefusal && error.message) || chatTranslate('connectionError.message')

/** The open socket needs no new token, so only the host is asked for one. False when none comes. */
export const getNewToken = (store: ChatStore, refused: string) =>
  new Promise<boolean>(resolve => {
    const {tokenKey, onTokenClear} = store.getState()
    const hasNew = () => ![refused, ''].includes(store.getState().token)
    // The token was renewed while the answer was on its way.
    if (hasNew()) return resolve(true)
    const finish = (isNew: boolean) => {
      clearTimeout(timer)
      stopListening()
      resolve(isNew)
    }
    const timer = setTimeout(() => finish(false), LONGEST_WAIT_FOR_TOKEN)
    const stopListening = store.subscribe(() => {
      if (hasNew()) finish(true)
    })
    onTokenClear?.(tokenKey)
  })
