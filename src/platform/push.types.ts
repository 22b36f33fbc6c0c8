/** A message as the push service tells it. Numbers in its data are texts, too. */
export interface DeliveredMessage {
  id: string
  title?: string
  body?: string
  data: Record<string, string | undefined>
}

type StopListening = () => void

/**
 * Push messages, and what becomes of them on the phone. The phone shows each message by itself, also
 * while the app is open.
 */
export interface Push {
  /** What the push service knows this device by; absent where there is none. */
  getToken: () => Promise<string | undefined>
  /** The device gets no more messages until it asks for a new token. */
  deleteToken: () => Promise<void>
  /** Takes the messages that came away from where the phone lists them. */
  removeShown: () => Promise<void>
  /** The kinds of messages that the phone's settings list. */
  createChannels: () => Promise<void>
  /** Asks the patient unless the answer is known. */
  requestPermission: () => Promise<boolean>
  /** The service has given this device another token. */
  onNewToken: (listener: (token: string) => void) => StopListening
  /** A message came while the app was open. Messages without a text to show are left out. */
  onMessage: (listener: (message: DeliveredMessage) => void) => StopListening
  /** The patient has pressed a message. */
  onPress: (listener: (message: DeliveredMessage) => void) => StopListening
  /** The pressed message that started the app. `onPress` may tell of it, too. */
  getInitialPress: () => Promise<DeliveredMessage | undefined>
}
