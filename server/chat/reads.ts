/*
 * Serves the chat's reads over HTTP: pages of history, search results, avatars and files. Both
 * message routes go through readRoom, which takes the patient from the session, finds the room
 * among theirs and cuts out the page. Files come from the clinic's map, which fills up as rooms
 * are opened and messages are kept.
 */
import {type Context, Hono} from 'hono'
import type {GroupMessagesPage, SearchAnswer, WireMessage} from '@/chat/wire'
import type {Clinic} from '../clinic'
import {portrait} from '../drawings/portrait'
import {patientSession, Refusal} from '../routes'
import {findRoom, findUser, readHistory, userIdOf} from './rooms'

/** Older messages, the search and files. */
export function createChatReads(clinic: Clinic) {
  const reads = new Hono()

  const readRoom = (c: Context) => {
    const userId = userIdOf(patientSession(clinic, c).account)
    // A missing value, a non-number and 0 all become undefined, so the defaults further down
    // apply: pageSize=0 gives pages of 10.
    const number = (name: string) => Number(c.req.query(name)) || undefined
    const ids = {groupId: number('groupId'), contactId: number('contactId')}
    const room = findRoom(clinic, userId, ids)
    if (!room) throw new Refusal(404, 'notFound')
    const search = c.req.query('search')
    const asked = {search, current: number('current'), pageSize: number('pageSize')}
    return {room, search, ...readHistory(room, asked)}
  }

  reads.get('/contact/messages', c => {
    const {messages} = readRoom(c)
    return c.json(messages satisfies WireMessage[])
  })
  reads.get('/group/messages', c => {
    const {room, search, messages, totalCount} = readRoom(c)
    // A search brings the number of its hits, a plain page brings the members instead.
    if (search) return c.json({messages, totalCount} satisfies SearchAnswer)
    const userArr = room.members.map(id => findUser(clinic, id))
    return c.json({messages, userArr} satisfies GroupMessagesPage)
  })

  // The app asks for these files without its token. Only PDFs need it.
  reads.get('/static/avatar/:userId', c => {
    const userId = Number(c.req.param('userId'))
    // Goes by the ending of Russian masculine patronymics.
    const isMan = findUser(clinic, userId).username.endsWith('ич')
    // The remainder takes the offset off a doctor's user id: 5002 gives 2.
    const svg = portrait(userId % 1000, isMan ? 'M' : 'F')
    return c.body(svg, 200, {'content-type': 'image/svg+xml'})
  })
  reads.get('/static/*', async c => {
    // Leaves just the stored name: '/static/image/12$34' gives '12$34'.
    const name = decodeURIComponent(c.req.path).replace(/^.*?\/static\/(image|file|conf)\//, '')
    // Documents keep their names encoded, so the app asks for them encoded twice.
    const {files} = clinic.chat
    const file = files.get(name) ?? files.get(decodeURIComponent(name))
    if (!file) throw new Refusal(404, 'notFound')
    if (name.endsWith('.pdf')) patientSession(clinic, c)
    return c.body(await file.read(), 200, {'content-type': file.type})
  })
  return reads
}
