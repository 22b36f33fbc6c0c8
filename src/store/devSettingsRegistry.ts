import {useSyncExternalStore} from 'react'
import brandConfig from '@/config/brandConfig'
import {storage} from '@/storage/storage'
import {applicationStore} from './applicationStore'
import {reLogin} from './auth'
import {
  DEV_SETTINGS_SLICE_TOKEN,
  type DevSetting,
  findSelectedDevSetting,
  loadDevSettings,
  selectDevSetting,
  selectDevSettings,
  selectIsDevSettingsLoaded,
  selectSelectedDevSetting,
} from './devSettings'
import {selectIsAuthorized} from './profile'

export const DEV_SETTINGS_KEY = 'DEV_SETTINGS_KEY'

/** A stored list that can't be read counts as no choice: throwing here would end every start. */
function readChosenCode(): string | undefined {
  try {
    const stored: DevSetting[] = JSON.parse(storage.getString(DEV_SETTINGS_KEY) ?? '[]')
    return stored.find(({isSelected}) => isSelected)?.appCode.code
  } catch {
    return undefined
  }
}

/** Only the choice comes from storage, so that the addresses always follow the build. */
function readDevSettings(): DevSetting[] {
  const {app_codes, protocol, domain, path, version = '2'} = brandConfig.api
  const chosenCode = readChosenCode()
  return app_codes.map(appCode => ({
    appCode,
    apiPath: `${protocol}://${domain}${path}`,
    apiVersion: version,
    isSelected: appCode.code === chosenCode,
  }))
}

function initializeDevSettings() {
  const state = applicationStore.getState()
  if (selectIsDevSettingsLoaded(state)) return

  const items = readDevSettings()
  const [first] = items
  // Without a choice, a session that has begun runs under the first.
  if (first && selectIsAuthorized(state) && !items.some(({isSelected}) => isSelected)) {
    first.isSelected = true
  }
  applicationStore.dispatch(loadDevSettings(items))
}

function getDevSettings() {
  initializeDevSettings()
  return selectDevSettings(applicationStore.getState())
}

function getSelectedDevSetting() {
  initializeDevSettings()
  // Every brand has at least one app code.
  return selectSelectedDevSetting(applicationStore.getState()) as DevSetting
}

/** What the server knows the chosen app code by. */
export const getAppCode = () => getSelectedDevSetting().appCode.code

/** Whether the build, or the chosen app code, is that of one of these brands. */
export const isBrand = (identifiers: string | string[]): boolean =>
  [identifiers]
    .flat()
    .some(
      identifier =>
        identifier === brandConfig.appIdentifier ||
        getAppCode().toLowerCase().endsWith(identifier.toLowerCase()),
    )

/** Also moves the session of a signed-in patient over, or signs them out. */
function selectDevSettingByCode(code: string) {
  const prevAppCode = getAppCode()
  applicationStore.dispatch(selectDevSetting(code))
  storage.set(DEV_SETTINGS_KEY, JSON.stringify(getDevSettings()))
  applicationStore.dispatch(reLogin({prevAppCode}))
}

/** The app codes that the brand offers, and which of them the patient has chosen. */
const devSettingsRegistry = {
  getDevSettings,
  getSelectedDevSetting,
  getAppCode,
  isBrand,
  selectDevSettingByCode,
}

export default devSettingsRegistry

const getSettingsState = () => applicationStore.getState()[DEV_SETTINGS_SLICE_TOKEN]

/** Needs no store provider above it: texts, which have variants for app codes, are wanted there too. */
export function useDevSettings() {
  initializeDevSettings()
  const {isLoaded, items} = useSyncExternalStore(applicationStore.subscribe, getSettingsState)
  return {isLoaded, items, selectedDevSetting: findSelectedDevSetting(items)}
}
