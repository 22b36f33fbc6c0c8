import Constants from 'expo-constants'
import type {Device} from './device.types'

const app = Constants.expoConfig
const version = app?.version ?? ''
const build = String(app?.android?.versionCode ?? 1)

/** The browser stands for the device: "Chrome", "Linux x86_64". */
export const device: Device = {
  brand: navigator.vendor,
  model: Constants.deviceName ?? '',
  systemName: navigator.platform,
  systemVersion: '',
  appName: app?.name ?? '',
  appVersion: version,
  appReadableVersion: `${version}.${build}`,
  appBuildNumber: build,
  appBundle: app?.android?.package ?? '',
  hasNotch: false,
  isTablet: false,
  getUserAgent: async () => navigator.userAgent,
  getInstaller: async () => '',
}
