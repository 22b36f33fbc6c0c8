/*
 * Finds out whether a doctor is waiting in an online visit, and returns that doctor's chat id
 * while the bar should be shown. The first suitable notification names the visit, whose chat state
 * is then polled every ten seconds. While the doctor waits, the visit itself is read too, for its
 * time zone. The bar goes away when it is closed, when the talk starts or an hour after the
 * visit's start.
 */
import {useEffect, useState} from 'react'
import {$api, STALE_TIME, useNewestNotifications, useVisit} from '@/api'
import type {NotificationItem, Visit, VisitChatInfo} from '@/api/schema'
import {NOTIFICATION_TYPES} from '@/config/constants'
import {storageNotPersisted} from '@/storage/storage'
import {callAt} from '@/utils/callAt'
import {readClinicClock} from '@/utils/visitTime'

const HIDDEN_NOTIFICATION = 'hidden_notification_for_online_visit_started'
const CHAT_STATE_INTERVAL = 10_000
const HOUR = 60 * 60 * 1000

/** The consultation's states: the doctor waits for the patient, or they talk. */
const IS_WAITING = 0
const IS_TALKING = 1

export const findOnlineVisitStarted = (notifications: NotificationItem[]) =>
  notifications.find(
    ({type, params}) => type === NOTIFICATION_TYPES.ONLINE_CONSULTATION && params?.doctorUserId,
  )

/** An online visit is over by then. */
const getEnd = ({dateTime}: NotificationItem, visit?: Visit) =>
  (readClinicClock(dateTime, visit)?.valueOf() ?? 0) + HOUR

/**
 * A visit at 14:00 is hidden from 15:00 on. A time that can't be read counts as 0, so its end is
 * long past and the notification is hidden too.
 */
const isNotificationHidden = (notification: NotificationItem, visit?: Visit) =>
  storageNotPersisted.getNumber(HIDDEN_NOTIFICATION) === notification.id ||
  getEnd(notification, visit) <= Date.now()

/** The doctor who waits for the patient in the chat. */
export function useOnlineVisitStarted() {
  const {data: notifications = []} = useNewestNotifications()
  const notification = findOnlineVisitStarted(notifications)

  // Without a `recordId` the query is disabled, so the zero put in for `visitId` is never
  // requested.
  const {data: chatInfo} = $api.useQuery(
    'get',
    '/visit/chatInfo',
    {
      params: {
        query: {visitId: notification?.recordId ?? 0, clinicId: notification?.clinicId ?? 0},
      },
    },
    {
      staleTime: STALE_TIME.SCHEDULE,
      enabled: !!notification?.recordId,
      refetchInterval: CHAT_STATE_INTERVAL,
    },
  )

  // The visit tells the clinic's time zone, which the notification's time needs.
  const {visit, isLoading} = useVisit(
    {
      specificRecordId: notification?.recordId ?? 0,
      clinicId: notification?.clinicId,
      mmkId: undefined,
    },
    {enabled: chatInfo?.conferenceStatus === IS_WAITING},
  )

  // The chat state is held back while the visit loads. Otherwise the end would be reckoned without
  // the time zone, and `hide` could be scheduled for a wrong moment.
  const {isVisible, hide} = useOnlineVisitStartedVisibility(
    notification,
    isLoading ? undefined : chatInfo,
    visit,
  )
  return {chatUserId: isVisible ? chatInfo?.doctorUserId : undefined, hide}
}

function useOnlineVisitStartedVisibility(
  notification?: NotificationItem,
  chatInfo?: VisitChatInfo,
  visit?: Visit,
) {
  const [hiddenId, setHiddenId] = useState<number | null>()
  const id = notification?.id
  const isHidden = !notification || hiddenId === id || isNotificationHidden(notification, visit)
  const isVisible = !isHidden && chatInfo?.conferenceStatus === IS_WAITING
  const isTalking = !isHidden && chatInfo?.conferenceStatus === IS_TALKING
  const end = notification && getEnd(notification, visit)

  const hide = () => {
    if (typeof id === 'number') storageNotPersisted.set(HIDDEN_NOTIFICATION, id)
    // The stored id outlives this component, while the state makes it render again at once.
    setHiddenId(id)
  }

  // Once the patient has joined, the bar doesn't come back, even when the call breaks off.
  useEffect(() => {
    if (isTalking) hide()
  }, [isTalking])

  useEffect(() => {
    // The clock is compared only while rendering, so a timer is needed to remove the bar on time.
    // What `callAt` returns serves as the effect's cleanup.
    if (isVisible && end) return callAt(end, hide)
  }, [isVisible, end])

  return {isVisible, hide}
}
