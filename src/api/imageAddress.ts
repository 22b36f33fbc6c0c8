import {useState} from 'react'
import {selectReloginProcess, selectTokens, useAppSelector} from '@/store'
import devSettingsRegistry, {useDevSettings} from '@/store/devSettingsRegistry'

/** A text, or `true` for the current time, makes the address a new one, so that it is loaded afresh. */
type CacheKey = string | boolean

/**
 * The address of a server file. With a token in it, it opens the patient's own pictures to anybody:
 * it must never reach a log or a report.
 */
export function buildApiImageUri(
  path: string,
  apiPath: string,
  appCode?: string,
  token?: string | null,
  cacheKey: CacheKey = false,
) {
  const [address, ownQuery] = `${apiPath}${path.startsWith('/') ? '' : '/'}${path}`.split(/\?(.*)/)
  const query = new URLSearchParams(ownQuery)
  if (appCode) query.set('appCode', appCode)
  if (token) query.set('token', token)
  if (cacheKey) query.set('cacheKey', cacheKey === true ? String(Date.now()) : cacheKey)
  const text = query.toString()
  return text ? `${address}?${text}` : `${address}`
}

export function makeApiImageUri(
  path: string | null | undefined,
  token?: string | null,
  withAppCode = true,
  cacheKey?: CacheKey,
) {
  if (!path) return undefined
  const {apiPath, appCode} = devSettingsRegistry.getSelectedDevSetting()
  return buildApiImageUri(path, apiPath, withAppCode ? appCode.code : undefined, token, cacheKey)
}

/** The address of a server file for a screen. It stays the same from one rendering to the next. */
export function useMakeApiImageUri(
  path: string | null | undefined,
  withToken = false,
  withAppCode = true,
  cacheKey?: CacheKey,
) {
  const {selectedDevSetting} = useDevSettings()
  const {isInProcess, oldAuth} = useAppSelector(selectReloginProcess)
  // Most pictures need no token, and a new one is no reason to render them again.
  const authToken = useAppSelector(state => (withToken ? selectTokens(state).authToken : null))
  const [openedAt] = useState(() => String(Date.now()))

  if (!path || !selectedDevSetting) return undefined
  // While the session moves to another app code, the old one's pictures are still on the screen.
  const source = isInProcess ? oldAuth : {authToken, appCode: selectedDevSetting.appCode.code}
  return buildApiImageUri(
    path,
    selectedDevSetting.apiPath,
    withAppCode ? source?.appCode : undefined,
    withToken ? source?.authToken : undefined,
    cacheKey === true ? openedAt : cacheKey,
  )
}
