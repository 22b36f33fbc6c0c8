import {getCurrentLocale} from '@/i18n'
import {device} from '@/platform/device'

/** "vistule zel (Linux; Android 14; ...) AppBuild/345" */
export async function getUserAgentString() {
  const [, system = ''] = (await device.getUserAgent()).match(/ (.*)/) ?? []
  const described = system.replace(/^\(iPhone;/, `(${device.model};`)
  // A phone sends no header with other letters, and some makers' names have them.
  return `vistule zel ${described} AppBuild/${device.appBuildNumber}`.replace(/[^ -~]/g, '?')
}

/** For screens and reports that name the app's version and the device. */
export const getDeviceAndAppInfo = () => ({
  brand: device.brand,
  model: device.model,
  systemName: device.systemName,
  systemVersion: device.systemVersion,
  appName: device.appName,
  appVersion: device.appVersion,
  appReadableVersion: device.appReadableVersion,
  appBundle: device.appBundle,
  appBuildNumber: device.appBuildNumber,
})
export type DeviceAndAppInfo = ReturnType<typeof getDeviceAndAppInfo>

const languageCodes: Record<string, string> = {ru: 'rus', en: 'eng', fr: 'fra'}

export const getApiLang = () => languageCodes[getCurrentLocale()] ?? 'eng'
