import {getCurrentLanguage} from '@/i18n'
import {
  applicationStore,
  getAppCode,
  selectIsAuthorized,
  selectIsSignInUnfinished,
  selectTokens,
} from '@/store'
import {getUserAgentString} from '../identity'
import type {ApiRequest} from './exchange'

const {getState} = applicationStore

/** The session's tokens; none for a guest. */
export function getTokens() {
  const state = getState()
  return selectIsAuthorized(state) ? selectTokens(state) : {authToken: null, refreshToken: null}
}

export const bearer = (authToken: string) => `Bearer ${authToken}`

export async function setCommonHeaders({url, headers}: ApiRequest) {
  headers.set('User-Agent', await getUserAgentString())
  headers.set('app-code', getAppCode())
  headers.set('lang-code', getCurrentLanguage())
  const {authToken} = getTokens()
  // Half a sign-in opens nothing but its other half. Everywhere else this is still a guest.
  const isGuest = selectIsSignInUnfinished(getState()) && !url.includes('/auth/')
  if (authToken && !isGuest) headers.set('authorization', bearer(authToken))
}
