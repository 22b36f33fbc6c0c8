import {getCurrentLanguage} from '@/i18n'
import {applicationStore, getAppCode, selectIsAuthorized, selectTokens} from '@/store'
import {getUserAgentString} from '../identity'
import type {ApiRequest} from './exchange'

const {getState} = applicationStore

/** The session's tokens, or those of half a sign-in; none for a guest. */
export const getTokens = () => selectTokens(getState())

export const bearer = (authToken: string) => `Bearer ${authToken}`

export async function setCommonHeaders({url, headers}: ApiRequest) {
  headers.set('User-Agent', await getUserAgentString())
  headers.set('app-code', getAppCode())
  headers.set('lang-code', getCurrentLanguage())
  const {authToken} = getTokens()
  // Half a sign-in opens nothing but its other half. Everywhere else this is still a guest.
  const isOpen = selectIsAuthorized(getState()) || url.includes('/auth/')
  if (authToken && isOpen) headers.set('authorization', bearer(authToken))
}
