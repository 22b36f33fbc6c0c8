/**
 * Settings for starting the reporter, and the two calls that the phone's version passes on and the
 * browser's version ignores.
 */
export interface AppMetricaSettings {
  apiKey: string
  statisticsSending: boolean
  /** Seconds. */
  sessionTimeout: number
  firstActivationAsUpdate: boolean
  logs: boolean
  dispatchPeriodSeconds: number
  crashReporting: boolean
  nativeCrashReporting: boolean
}

export interface AppMetricaReporter {
  activate: (settings: AppMetricaSettings) => void
  reportEvent: (name: string, attributes?: Record<string, unknown>) => void
}
