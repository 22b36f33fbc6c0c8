import {
  fetchClient,
  invalidate,
  optimisticMarkAsRead,
  QueryKeys,
  rollbackNotifications,
} from '@/api'
import type {DeliveredMessage} from '@/platform/push.types'
import {
  addMessage,
  applicationStore,
  getMessageKind,
  holdsMessageText,
  MessageType,
  selectIsAuthorized,
  setNavRedirectRouteAndParams,
} from '@/store'
import {removeFromCalendar} from './cancelledVisits'
import {getRoute} from './pushRoutes'

const {dispatch, getState} = applicationStore

/** Two sources may tell of the same press. */
const SAME_PRESS_TIME = 10_000
const recentPresses = new Set<string>()

/** Reads the message's subject again, for it has changed at the clinic. */
function refreshData({messageType, recordId}: DeliveredMessage['data']) {
  if (messageType === MessageType.VisitCancelled && recordId) removeFromCalendar(recordId)
  if (!selectIsAuthorized(getState())) return
  const changes = getMessageKind(messageType)?.changes
  if (changes) invalidate(QueryKeys[changes])
  invalidate(QueryKeys.notifications, QueryKeys.invoices)
}

async function markAsRead({vistuleMessageId}: DeliveredMessage['data']) {
  const notificationId = Number(vistuleMessageId)
  if (!notificationId) return
  const snapshot = await optimisticMarkAsRead(notificationId).catch(() => undefined)
  try {
    await fetchClient.POST('/notification/state', {body: {notificationId, isRead: true}})
  } catch {
    if (snapshot) rollbackNotifications(snapshot)
  } finally {
    invalidate(QueryKeys.notifications)
  }
}

function isPressedAgain(id: string) {
  if (!id) return false
  if (recentPresses.has(id)) return true
  recentPresses.add(id)
  setTimeout(() => recentPresses.delete(id), SAME_PRESS_TIME)
  return false
}

export const notificationHandler = {
  /** A message came while the app was open; the phone has shown it. */
  handleMessage: (message: DeliveredMessage) => {
    dispatch(addMessage(message))
    refreshData(message.data)
  },

  /** The message's scene opens as soon as the patient may see it: at once, or after sign-in and PIN. */
  handlePress: (message: DeliveredMessage) => {
    if (isPressedAgain(message.id)) return
    markAsRead(message.data)
    refreshData(message.data)
    const route = getRoute(message)
    if (!route || (selectIsAuthorized(getState()) === false && holdsMessageText(route))) return
    dispatch(setNavRedirectRouteAndParams(route))
  },
}
