import {getCurrentLanguage} from '@/i18n'
import {setCredentialsTokens} from '@/storage/session'
import {applicationStore, logOut, selectReloginProcess, setTokens} from '@/store'
import devSettingsRegistry, {getAppCode} from '@/store/devSettingsRegistry'
import {NETWORK_FAILURE} from '../errors'
import type {SessionTokens} from '../schema'
import {bearer, getTokens} from './commonHeaders'
import {type ApiAnswer, type ApiRequest, exchange, isSuccess} from './exchange'

const REFRESH_TOKEN_PATH = '/auth/refreshToken'

const {dispatch, getState} = applicationStore

/**
 * Gets a new token pair for an old one, or nothing when the server refuses. Throws when the server can't be
 * reached or is in trouble, for the session may still be good.
 */
export async function requestNewTokens(
  tokens: SessionTokens,
  headers: {'app-code': string; 'lang-code'?: string},
): Promise<SessionTokens | undefined> {
  const answer = await exchange({
    url: devSettingsRegistry.getSelectedDevSetting().apiPath + REFRESH_TOKEN_PATH,
    method: 'POST',
    headers: new Headers({'Content-Type': 'application/json', ...headers}),
    body: JSON.stringify(tokens),
  })
  if (answer.status >= 500) throw new TypeError(NETWORK_FAILURE)
  if (!isSuccess(answer)) return undefined
  const {authToken, refreshToken} = (answer.body ?? {}) as SessionTokens
  return authToken ? {authToken, refreshToken} : undefined
}

/** The session's new token, or nothing when the session has ended. */
async function refreshSession(): Promise<string | undefined> {
  const appCode = getAppCode()
  const {authToken, refreshToken} = getTokens()
  const headers = {'app-code': appCode, 'lang-code': getCurrentLanguage()}
  const tokens =
    authToken && refreshToken
      ? await requestNewTokens({authToken, refreshToken}, headers)
      : undefined
  // Signed out or moved to another app code meanwhile: the answer is about a session that is over.
  const isOver = getAppCode() !== appCode || getTokens().authToken !== authToken
  if (!isOver) dispatch(tokens ? setTokens(tokens) : logOut())
  // Kept in any case: a patient who comes back to that app code couldn't use the old pair any more.
  if (tokens) await setCredentialsTokens(appCode, tokens.authToken, tokens.refreshToken)
  return isOver ? undefined : tokens?.authToken
}

/** One refresh serves all the requests that the expired token has failed. */
let runningRefresh: Promise<string | undefined> | undefined

const getNewToken = () => {
  runningRefresh ??= refreshSession().finally(() => {
    runningRefresh = undefined
  })
  return runningRefresh
}

/** To be awaited before a stored pair is used: a refresh may just be renewing it. */
export const whenTokensAreSettled = () => runningRefresh?.catch(() => {})

/** Whether the request was made for the session that is held now. */
function isOfThisSession({headers}: ApiRequest) {
  // While the app code changes, the tokens in the store are still the former one's.
  return headers.get('app-code') === getAppCode() && !selectReloginProcess(getState()).isInProcess
}

/** A signed-in patient's 401 means an expired token: the request goes out again with a new one. */
export async function resendWithNewToken(request: ApiRequest, answer: ApiAnswer) {
  const {authToken} = getTokens()
  if (answer.status !== 401 || !authToken || !isOfThisSession(request)) return answer
  if (request.url.endsWith('/auth/logout')) {
    dispatch(logOut())
    return answer
  }
  // The new token may have come while this request was still under way with the old one.
  const isTokenOld = request.headers.get('authorization') !== bearer(authToken)
  const newToken = isTokenOld ? authToken : await getNewToken()
  if (!newToken) return answer
  request.headers.set('authorization', bearer(newToken))
  return exchange(request)
}
