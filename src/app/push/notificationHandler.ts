import {
  fetchClient,
  invalidate,
  optimisticMarkAsRead,
  QueryKeys,
  rollbackNotifications,
} from '@/api'
import type {DeliveredMessage} from '@/platform/push.types'
import {deleteVisitCalendarEvent} from '@/storage/visitCalendarEvents'
import {
  addMessage,
  applicationStore,
  MessageType,
  selectIsAuthorized,
  setNavRedirectRouteAndParams,
} from '@/store'
import {getRoute} from './pushRoutes'

const {dispatch, getState} = applicationStore

/** Two sources may tell of the same press. */
const SAME_PRESS_TIME = 10_000
const recentPresses = new Set<string>()

const VISIT_TYPES: (string | undefined)[] = [
  MessageType.NewVisit,
  MessageType.VisitCancelled,
  MessageType.VisitUpdates,
]
const RECORD_TYPES: (string | undefined)[] = [
  MessageType.MmkRecordCancelled,
  MessageType.NewMmkRecord,
  MessageType.MmkRegistration,
]

/** What a message is about has changed at the clinic. */
function refreshData({messageType, recordId}: DeliveredMessage['data']) {
  if (messageType === MessageType.VisitCancelled && recordId) deleteVisitCalendarEvent(recordId)
  if (!selectIsAuthorized(getState())) return
  if (VISIT_TYPES.includes(messageType)) invalidate(QueryKeys.appointments)
  if (RECORD_TYPES.includes(messageType)) invalidate(QueryKeys.medicalRecords)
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

  /** Its scene opens as soon as the patient may see it: at once, or after sign-in and PIN. */
  handlePress: (message: DeliveredMessage) => {
    if (isPressedAgain(message.id)) return
    markAsRead(message.data)
    refreshData(message.data)
    const route = getRoute(message)
    if (route) dispatch(setNavRedirectRouteAndParams(route))
  },
}
