/** What the operators' own service wants to know before its chat opens. */
export interface OperatorChatConfig {
  apiHost: string
  wsHost: string
  showcaseId: string
  appPushId: string
  authData: {token: string}
  iosTheme: Record<string, string>
}

/** The chat with the clinic's operators runs in a service of its own, with its own screens. */
export interface OperatorChat {
  setConfig: (config: OperatorChatConfig) => Promise<void>
  start: () => void
}
