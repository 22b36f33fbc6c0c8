import type {Push} from './push.types'

type Listener = (event: object) => void
const mockListeners: {received?: Listener; pressed?: Listener} = {}
const mockSchedule = jest.fn(async (_request: object) => '1')
let mockHandler: {handleNotification: (notification: object) => Promise<object>}

jest.mock('expo-notifications', () => ({
  setNotificationHandler: (handler: typeof mockHandler) => (mockHandler = handler),
  addNotificationReceivedListener: (listener: Listener) => (mockListeners.received = listener),
  addNotificationResponseReceivedListener: (listener: Listener) =>
    (mockListeners.pressed = listener),
  scheduleNotificationAsync: mockSchedule,
  clearLastNotificationResponse: () => {},
}))

/**
 * Loading push.ts runs the factory above, which reads `mockSchedule` at once, so this must follow
 * the constants; an ordinary import would be hoisted above them.
 */
const {push} = jest.requireActual<{push: Push}>('./push.ts')
const data = {messageType: 'PushImportant', subject: 'Flu', body: 'Come **soon**'}
const fromService = (content: object) => ({
  request: {identifier: 'a', trigger: {type: 'push'}, content: {...content, data}},
})

test('a message to the open app is told once and shown once, on the channel for it', async () => {
  const tell = jest.fn()
  push.onMessage(tell)
  const message = fromService({title: 'Flu', body: 'Come'})
  mockListeners.received?.(message)
  // Has neither title nor body, so it is dropped although its data holds texts.
  mockListeners.received?.(fromService({title: null, body: null}))
  // The copy that the module schedules comes back through the same listener; its trigger has no
  // type "push", so it must not be told or scheduled again.
  const shown = {request: {...message.request, trigger: {channelId: 'any'}}}
  mockListeners.received?.(shown)

  expect(tell).toHaveBeenCalledTimes(1)
  expect(mockSchedule).toHaveBeenCalledTimes(1)
  expect(mockSchedule.mock.calls[0]?.[0]).toMatchObject({
    identifier: 'a',
    trigger: {channelId: 'vistule-notificationsChannel-urgent-1'},
  })
  expect(await mockHandler.handleNotification(message)).toMatchObject({shouldShowBanner: false})
  expect(await mockHandler.handleNotification(shown)).toMatchObject({shouldShowBanner: true})
})

test('a pressed message has its texts, though the phone gives only its data', () => {
  const tell = jest.fn()
  push.onPress(tell)
  mockListeners.pressed?.({notification: fromService({title: null})})
  expect(tell).toHaveBeenCalledWith({id: 'a', title: 'Flu', body: 'Come **soon**', data})
})
