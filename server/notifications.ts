/*
 * Answers the app's questions about notices, which are kept in each patient's own `notifications`
 * array. `notify` puts a new notice in front and then calls the listeners; the routes read the
 * same arrays and change only `isRead`. Most requests concern one card, picked by `ownerOf`, but a
 * single notice is looked up by id across the holder and the relatives.
 */
import type {NotificationItem} from '@/api/schema'
import {nextId} from './ids'
import {ownerOf, ownersOf} from './owners'
import type {Patient} from './records'
import {page, Refusal, type Routes} from './routes'
import {toMoment} from './time'

export function addNotificationRoutes(routes: Routes) {
  // The home screen asks for guests too, who have none.
  routes.guest('post', '/notification/list', ({account, body}) => {
    if (!account) return []
    const {readState, typeFilter = [], searchValue = ''} = body
    const text = searchValue.trim().toLowerCase()
    // An empty filter passes everything: without `typeFilter` or search text each notice matches,
    // and only 'Unread' hides the read ones. The inner `body` is the notice's text, not the
    // request.
    const found = ownerOf(account, body.mmkId).notifications.filter(
      ({type = '', isRead, subject, body}) =>
        (readState !== 'Unread' || !isRead) &&
        (!typeFilter.length || typeFilter.includes(type)) &&
        `${subject} ${body}`.toLowerCase().includes(text),
    )
    return page(found, body)
  })

  routes.patient(
    'post',
    '/notification/count',
    ({account, body}) =>
      ownerOf(account, body.mmkId).notifications.filter(({isRead}) => !isRead).length,
  )

  routes.patient('post', '/notification/state', ({account, body}) => {
    const notification = ownersOf(account)
      .flatMap(({notifications}) => notifications)
      .find(({id}) => id === body.notificationId)
    if (!notification) throw new Refusal(404, 'notFound')
    notification.isRead = body.isRead
  })

  routes.patient('post', '/notification/readAll', ({account, body}) => {
    for (const notification of ownerOf(account, body.mmkId).notifications)
      notification.isRead = true
  })
}

/** They are called with each new notice. The push service sends it on. */
export const noticeListeners = new Set<(patient: Patient, notice: NotificationItem) => void>()

/** Newest first. */
export const notify = (patient: Patient, notice: Omit<NotificationItem, 'id'>) => {
  // `notice` is spread last, so an `isRead` or `dateTime` from the caller wins over these
  // defaults.
  const item = {id: nextId(), isRead: false, dateTime: toMoment(new Date()), ...notice}
  patient.notifications.unshift(item)
  for (const listener of noticeListeners) listener(patient, item)
}
