import type {AppMetricaReporter} from './appMetrica.types'

/** It has no form for browsers. */
export const appMetrica: AppMetricaReporter = {
  activate() {},
  reportEvent() {},
}
