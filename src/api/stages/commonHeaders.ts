import {getCurrentLanguage} from '@/i18n'
import {applicationStore, getAppCode, selectTokens} from '@/store'
import {getUserAgentString} from '../identity'
import type {ApiRequest} from './exchange'

const {getState} = applicationStore

/** The session's tokens; none for a guest. */
export const getTokens = () => selectTokens(getState())

export const bearer = (authToken: string) => `Bearer ${authToken}`

export async function setCommonHeaders({headers}: ApiRequest) {
  headers.set('User-Agent', await getUserAgentString())
  headers.set('app-code', getAppCode())
  headers.set('lang-code', getCurrentLanguage())
  const {authToken} = getTokens()
  if (authToken) headers.set('authorization', bearer(authToken))
}
