export interface Push {
  /** What the push service knows this device by; absent where there is none. */
  getToken: () => Promise<string | undefined>
  /** The device gets no more messages until it asks for a new token. */
  deleteToken: () => Promise<void>
}
