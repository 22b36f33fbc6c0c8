export interface Device {
  /** The device's maker. */
  brand: string
  model: string
  systemName: string
  systemVersion: string
  appName: string
  appVersion: string
  /** The version with its build number: "1.2.0.345". */
  appReadableVersion: string
  appBuildNumber: string
  appBundle: string
  isTablet: boolean
  /** How the system introduces itself to web servers. */
  getUserAgent: () => Promise<string>
  /** The package name of the shop that the app was installed from, "" when there was none. */
  getInstaller: () => Promise<string>
}
