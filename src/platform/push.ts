/*
 * Connects the app to expo-notifications: token, channels, permission, and messages that arrive or
 * are pressed. While the app is open, the handler keeps a service message hidden, and `onMessage`
 * schedules a local copy of it on the urgent channel and tells its listener. The copy passes the
 * handler and the received listener as well, where its trigger tells it from the original.
 * Presses, live or from the start, go through `toMessage`.
 */
import {
  AndroidImportance,
  addNotificationReceivedListener,
  addNotificationResponseReceivedListener,
  addPushTokenListener,
  clearLastNotificationResponse,
  dismissAllNotificationsAsync,
  getDevicePushTokenAsync,
  getLastNotificationResponse,
  type Notification,
  requestPermissionsAsync,
  scheduleNotificationAsync,
  setNotificationChannelAsync,
  setNotificationHandler,
  unregisterForNotificationsAsync,
} from 'expo-notifications'
import type {DeliveredMessage, Push} from './push.types'

/** The push service's own channel for messages that name none. */
const FALLBACK_CHANNEL_ID = 'fcm_fallback_notification_channel'
export const NOTIFICATIONS_CHANNEL_ID = 'vistule-notificationsChannel-urgent-1'

const isFromService = ({request: {trigger}}: Notification) =>
  !!trigger && 'type' in trigger && trigger.type === 'push'

// While the app is open, `show` shows the service's messages, because it can choose their channel.
setNotificationHandler({
  handleNotification: async notification => {
    const isShown = !isFromService(notification)
    return {
      shouldShowBanner: isShown,
      shouldShowList: isShown,
      shouldPlaySound: isShown,
      shouldSetBadge: false,
    }
  },
})

/**
 * The copy keeps the original's identifier and data, so pressing it yields the same message as
 * pressing the original would.
 */
const show = ({id, ...content}: DeliveredMessage) =>
  scheduleNotificationAsync({
    identifier: id,
    content,
    trigger: {channelId: NOTIFICATIONS_CHANNEL_ID},
  })

/**
 * Makes every value a text: {count: 3, note: null} becomes {count: '3', note: ''}. Missing data
 * gives an empty object.
 */
const toTexts = (data: Record<string, unknown> = {}): DeliveredMessage['data'] =>
  Object.fromEntries(Object.entries(data).map(([key, value]) => [key, String(value ?? '')]))

/** When the service has shown a message by itself, the app gets only its data with the press. */
function toMessage({request: {identifier, content}}: Notification): DeliveredMessage {
  const data = toTexts(content.data)
  return {
    id: identifier,
    title: content.title ?? data.subject,
    body: content.body ?? data.body,
    data,
  }
}

export const push: Push = {
  getToken: async () => (await getDevicePushTokenAsync()).data,
  deleteToken: unregisterForNotificationsAsync,
  removeShown: dismissAllNotificationsAsync,
  createChannels: async () => {
    await setNotificationChannelAsync(FALLBACK_CHANNEL_ID, {
      name: FALLBACK_CHANNEL_ID,
      importance: AndroidImportance.DEFAULT,
    })
    await setNotificationChannelAsync(NOTIFICATIONS_CHANNEL_ID, {
      name: 'Notifications channel',
      importance: AndroidImportance.HIGH,
    })
  },
  requestPermission: async () => (await requestPermissionsAsync()).granted,
  onNewToken: listener => {
    const subscription = addPushTokenListener(({data}) => listener(data))
    return () => subscription.remove()
  },
  // Showing depends on this subscription: without a listener here, a service message to the open
  // app stays hidden.
  onMessage: listener => {
    const subscription = addNotificationReceivedListener(notification => {
      const {title, body} = notification.request.content
      // Without the first check, the scheduled copy would be scheduled again each time it arrived.
      if (!isFromService(notification) || !(title || body)) return
      const message = toMessage(notification)
      // Not awaited, and a failure is swallowed: the listener hears of the message even if it
      // can't be shown.
      show(message).catch(() => {})
      listener(message)
    })
    return () => subscription.remove()
  },
  onPress: listener => {
    const subscription = addNotificationResponseReceivedListener(({notification}) => {
      // Otherwise a later `getInitialPress` would hand over this press a second time.
      clearLastNotificationResponse()
      listener(toMessage(notification))
    })
    return () => subscription.remove()
  },
  getInitialPress: async () => {
    const response = getLastNotificationResponse()
    // The phone may close the screens and keep the process: the next start wasn't pressed.
    clearLastNotificationResponse()
    return response ? toMessage(response.notification) : undefined
  },
}
