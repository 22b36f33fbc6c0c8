import type Bugsnag from '@birchill/bugsnag-zero'
import brandConfig from '@/config/brandConfig'
import {device} from './device'

export interface CrashReport {
  severity: 'error' | 'warning'
  /** Where it happened. Never a name, a token or what the patient typed. */
  context: string
}

const apiKey = brandConfig.crash_reports?.bugsnag_key

let client: ReturnType<typeof Bugsnag.start> | undefined

/** Silent unless the brand has a key. */
export const crashReports = {
  start() {
    if (!apiKey) return
    // Loaded here because most brands never need it.
    const bugsnag: typeof Bugsnag = require('@birchill/bugsnag-zero').default
    client = bugsnag.start({apiKey, appType: 'android', appVersion: device.appVersion})
  },

  report(error: Error, {severity, context}: CrashReport) {
    client
      ?.notify(error, event => {
        event.severity = severity
        event.context = context
      })
      .catch(() => {})
  },

  /**
   * For the phone maker's own service. It works only in a build with that service's key file and
   * native packages; no brand has them yet.
   */
  recordError(_error: Error, _context: string) {},
}
