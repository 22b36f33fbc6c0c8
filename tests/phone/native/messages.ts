/** Push messages: those that come to the open app, those the phone shows by itself, and presses on both. */

import {getExpoModule, playExpoModule} from './expoModules'
import {host, setTimer} from './host'
import {isInFront, setAppState} from './life'
import {permission, refusal, world} from './world'

type Data = Record<string, string>
type Content = {title: string | null; body: string | null; data: Data}
type Message = {date: number; request: {identifier: string; content: Content; trigger: object}}

let lastId = 0
const fromService = (content: Content): Message => ({
  date: Date.now(),
  request: {
    identifier: `message-${++lastId}`,
    content,
    trigger: {type: 'push', remoteMessage: {data: content.data}},
  },
})
const toPress = (notification: Message) => ({
  actionIdentifier: 'expo.modules.notifications.actions.DEFAULT',
  notification,
})
/** When the phone has shown a message by itself, the app gets only its data with the press. */
const shownByPhone = (data: Data) => toPress(fromService({title: null, body: null, data}))

const arrived = new Map<string, Message>()
const shown = new Map<string, Message>()
let lastPress = host.pressedMessage ? shownByPhone(host.pressedMessage) : null
let token: string | undefined

function arrive(message: Message) {
  const {identifier: id} = message.request
  arrived.set(id, message)
  getExpoModule('ExpoNotificationsEmitter')?.emit('onDidReceiveNotification', message)
  getExpoModule('ExpoNotificationsHandlerModule')?.emit('onHandleNotification', {
    id,
    notification: message,
  })
}

/** The push service brings a message to the open app. */
export const messageArrives = (data: Data, {title, body}: {title?: string; body?: string} = {}) =>
  arrive(fromService({title: title ?? null, body: body ?? null, data}))

/** Android hands a press over first, and then the app comes to the front. */
function press(response: NonNullable<typeof lastPress>) {
  if (isInFront()) setAppState('background')
  lastPress = response
  getExpoModule('ExpoNotificationsEmitter')?.emit('onDidReceiveNotificationResponse', lastPress)
  setTimer(() => setAppState('active'), 5)
}

/** The patient presses a message that came while the app was away. */
export const pressMessage = (data: Data) => press(shownByPhone(data))

/** The patient presses the last message that the app has shown. */
export function pressShownMessage() {
  const message = [...shown.values()].at(-1)
  if (!message) throw new Error('The app has shown no message')
  press(toPress(message))
}

export const shownMessages = () =>
  [...shown.values()].map(({request: {content}}) => ({title: content.title, body: content.body}))

const needService = () => {
  if (!world.isOnline) throw refusal('ERR_NOTIFICATIONS', 'SERVICE_NOT_AVAILABLE')
}
playExpoModule('ExpoPushTokenManager', {
  async getDevicePushTokenAsync() {
    needService()
    token ??= `token-${Math.random().toString(36).slice(2)}`
    return token
  },
  async unregisterForNotificationsAsync() {
    needService()
    token = undefined
    host.note('push token deleted')
  },
})
playExpoModule('ExpoNotificationsEmitter', {
  getLastNotificationResponse: () => lastPress,
  clearLastNotificationResponse() {
    lastPress = null
  },
})
playExpoModule('ExpoNotificationsHandlerModule', {
  async handleNotificationAsync(id: string, {shouldShowBanner}: {shouldShowBanner: boolean}) {
    const message = arrived.get(id)
    if (message && shouldShowBanner) shown.set(id, message)
  },
})
playExpoModule('ExpoNotificationPermissionsModule', {
  getPermissionsAsync: permission('notifications'),
  requestPermissionsAsync: permission('notifications'),
})
playExpoModule('ExpoNotificationChannelManager', {
  setNotificationChannelAsync: async (id: string, channel: object) => ({id, ...channel}),
  getNotificationChannelAsync: async () => null,
})
playExpoModule('ExpoNotificationPresenter', {
  dismissAllNotificationsAsync: async () => shown.clear(),
  getPresentedNotificationsAsync: async () => [...shown.values()],
})
playExpoModule('ExpoNotificationScheduler', {
  async scheduleNotificationAsync(identifier: string, content: Partial<Content>, trigger: object) {
    const {title = null, body = null, data = {}} = content
    const request = {identifier, content: {title, body, data}, trigger}
    setTimer(() => arrive({date: Date.now(), request}), 5)
    return identifier
  },
})
playExpoModule('NotificationsServerRegistrationModule', {
  getRegistrationInfoAsync: async () => null,
  setRegistrationInfoAsync: async () => {},
})
playExpoModule('ExpoBadgeModule', {setBadgeCountAsync: async () => true})
