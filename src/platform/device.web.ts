import type {Device} from './device.types'

// The build writes name and version of `app.config.js` in here. `expo-constants` reads the same, but runs 27 modules for it.
const app = JSON.parse(process.env.APP_MANIFEST ?? '{}')
const version = app.version ?? ''
const build = process.env.EXPO_PUBLIC_BUILD_NUMBER ?? ''

/** The browser stands for the device: "Chrome", "Linux x86_64". */
export const device: Device = {
  brand: navigator.vendor,
  model: /Firefox|Chrome|Safari/.exec(navigator.userAgent)?.[0] ?? '',
  systemName: navigator.platform,
  systemVersion: '',
  appName: app.name ?? '',
  appVersion: version,
  appReadableVersion: `${version}.${build}`,
  appBuildNumber: build,
  appBundle: process.env.EXPO_PUBLIC_APP_IDENTIFIER ?? '',
  isTablet: false,
  getUserAgent: async () => navigator.userAgent,
  getInstaller: async () => '',
}
