import type {AppMetricaReporter} from './appMetrica.types'

/** The library doesn't run in a browser. */
export const appMetrica: AppMetricaReporter = {
  activate() {},
  reportEvent() {},
}
