import {crashReports} from '@/platform/crashReports'

/**
 * Reports what nobody has caught. It isn't passed on to the phone's own handler, so the app goes on
 * running, whatever has failed.
 */
export function reportUncaughtErrors() {
  // A browser has no such handler, and goes on running anyway.
  if (typeof ErrorUtils === 'undefined') return

  ErrorUtils.setGlobalHandler((error: Error, isFatal) => {
    const context = isFatal ? 'Fatal JS error' : 'Non-fatal JS error'
    crashReports.recordError(error, context)
    crashReports.report(error, {severity: isFatal ? 'error' : 'warning', context})
  })
}
