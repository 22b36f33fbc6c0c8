import {getCurrentLanguage} from '@/i18n'
import {getAppCode, getStore, selectIsAuthorized, selectTokens} from '@/store'
import {getUserAgentString} from '../identity'
import type {ApiRequest} from './exchange'

/** The session's tokens; none for a guest. */
export function getTokens() {
  const state = getStore().getState()
  return selectIsAuthorized(state) ? selectTokens(state) : {authToken: null, refreshToken: null}
}

export const bearer = (authToken: string) => `Bearer ${authToken}`

export async function setCommonHeaders({headers}: ApiRequest) {
  headers.set('User-Agent', await getUserAgentString())
  headers.set('app-code', getAppCode())
  headers.set('lang-code', getCurrentLanguage())
  const {authToken} = getTokens()
  if (authToken) headers.set('authorization', bearer(authToken))
}
