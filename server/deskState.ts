/** Lets matching requests wait, fail or get a scripted answer. */
export type Rule = {
  id: string
  /** any method when absent */
  method?: string
  /** "/visit/list"; "/visit/*" for all that begin so, "*" for everything */
  path: string
  /** only requests with these parameters: {storyId: '1', mediaIndex: '0'} for one file of a story */
  query?: Record<string, string>
  /** how many requests it is good for; absent: until it is removed */
  times?: number
  /** milliseconds; less when the rule is removed before */
  delay?: number
  /** The clinic does its work first: only its answer is late, lost or replaced. */
  after?: boolean
  /** absent: after the delay the clinic answers as usual; 0: the connection breaks */
  status?: number
  /** the answer's body; null for an empty one; absent: the usual error body of that status */
  body?: unknown
}

/** What happens to the chat's events on their way. */
export type ChatRule = {
  id: string
  /** of the app: "privateMessage", "chatData"; "*" for all */
  event: string
  /** how many events it is good for; absent: until it is removed */
  times?: number
  /** milliseconds until the clinic hears it; later events wait behind it */
  delay?: number
  /** the clinic never hears it, or the connection breaks before or after the clinic has kept a message */
  way?: 'lost' | 'cutBefore' | 'cutAfter'
  /** a message is refused, or its acknowledgement never comes, or so many milliseconds later */
  answer?: 'refused' | 'none' | number
  /** its sender sees the kept message never, twice or so many milliseconds later */
  echo?: 'none' | 'twice' | number
}

export type LoggedRequest = {
  time: string
  method: string
  path: string
  query: Record<string, string>
  appCode?: string
  language?: string
  /** the bearer token's owner */
  login?: string
  body: unknown
  status: number
  milliseconds: number
}

export const newDeskState = () => ({
  log: [] as LoggedRequest[],
  rules: [] as Rule[],
  refusesRefresh: false,
  asksSecondFactor: false,
  /** the first story opens by itself for whoever hasn't seen it */
  showsStory: false,
  /** the path, as in a rule, whose requests need a captcha; "" for none */
  captchaPath: '',
  captchaTokens: new Set<string>(),
  chatRules: [] as ChatRule[],
  /** until then the chat takes no connection */
  chatIsBackAt: 0,
})

export type DeskState = ReturnType<typeof newDeskState>
