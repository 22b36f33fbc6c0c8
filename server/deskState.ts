/** Lets matching requests wait, fail or get a scripted answer. */
export type Rule = {
  id: string
  /** any method when absent */
  method?: string
  /** "/visit/list"; "/visit/*" for all that begin so, "*" for everything */
  path: string
  /** how many requests it is good for; absent: until it is removed */
  times?: number
  /** milliseconds */
  delay?: number
  /** The clinic does its work first: only its answer is late, lost or replaced. */
  after?: boolean
  /** absent: after the delay the clinic answers as usual; 0: the connection breaks */
  status?: number
  /** the answer's body; null for an empty one; absent: the usual error body of that status */
  body?: unknown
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
  /** the path, as in a rule, whose requests need a captcha; "" for none */
  captchaPath: '',
  captchaTokens: new Set<string>(),
})

export type DeskState = ReturnType<typeof newDeskState>
