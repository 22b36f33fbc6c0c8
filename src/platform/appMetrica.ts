import type {AppMetricaReporter} from './appMetrica.types'

/** Loaded when it is first used: most brands have no key for it. */
const load = (): AppMetricaReporter => require('@appmetrica/react-native-analytics').default

export const appMetrica: AppMetricaReporter = {
  activate: settings => load().activate(settings),
  reportEvent: (name, attributes) => load().reportEvent(name, attributes),
}
