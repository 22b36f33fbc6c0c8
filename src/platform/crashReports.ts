export interface CrashReport {
  severity: 'error' | 'warning'
  /** Where it happened. Never a name, a token or what the patient typed. */
  context: string
}

export const crashReports = {
  start() {},
  report(_error: Error, _report: CrashReport) {},
  recordError(_error: Error, _context: string) {},
}
