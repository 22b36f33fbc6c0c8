import {
  AndroidImportance,
  addNotificationReceivedListener,
  addNotificationResponseReceivedListener,
  addPushTokenListener,
  getDevicePushTokenAsync,
  getLastNotificationResponse,
  type Notification,
  requestPermissionsAsync,
  setNotificationChannelAsync,
  setNotificationHandler,
  unregisterForNotificationsAsync,
} from 'expo-notifications'
import type {DeliveredMessage, Push} from './push.types'

/** The push service's own channel for messages that name none. */
const FALLBACK_CHANNEL_ID = 'fcm_fallback_notification_channel'
export const NOTIFICATIONS_CHANNEL_ID = 'vistule-notificationsChannel-urgent-1'

setNotificationHandler({
  handleNotification: async ({request: {content}}) => {
    const isShown = !!content.title || !!content.body
    return {
      shouldShowBanner: isShown,
      shouldShowList: isShown,
      shouldPlaySound: isShown,
      shouldSetBadge: false,
    }
  },
})

const toTexts = (data: Record<string, unknown> = {}) =>
  Object.fromEntries(Object.entries(data).map(([key, value]) => [key, String(value ?? '')]))

const toMessage = ({request: {identifier, content}}: Notification): DeliveredMessage => ({
  id: identifier,
  title: content.title ?? undefined,
  body: content.body ?? undefined,
  data: toTexts(content.data),
})

export const push: Push = {
  getToken: async () => (await getDevicePushTokenAsync()).data,
  deleteToken: unregisterForNotificationsAsync,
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
  onMessage: listener => {
    const subscription = addNotificationReceivedListener(notification => {
      const message = toMessage(notification)
      if (message.title || message.body) listener(message)
    })
    return () => subscription.remove()
  },
  onPress: listener => {
    const subscription = addNotificationResponseReceivedListener(({notification}) =>
      listener(toMessage(notification)),
    )
    return () => subscription.remove()
  },
  getInitialPress: async () => {
    const response = getLastNotificationResponse()
    return response ? toMessage(response.notification) : undefined
  },
}
