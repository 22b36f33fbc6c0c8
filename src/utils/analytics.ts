/*
 * Chooses once, at import, between reporting to AppMetrica and doing nothing, depending on the
 * brand's key. Callers use `analytics` the same way in both cases and needn't ask whether a key
 * exists.
 */
import brandConfig from '@/config/brandConfig'
import {appMetrica} from '@/platform/appMetrica'

export const AnalyticEventName = {
  FastDecision: 'Fast Decision',
  Stories: 'Stories',
  Promo: 'Promo',
  AddVisit: 'AddVisit',
  Navigation: 'Navigation',
} as const

export interface AnalyticsEvent {
  name: string
  attributes?: Record<string, unknown>
}

export interface Analytics {
  init: () => void
  reportEvent: (event: AnalyticsEvent) => void
}

export const yandexMetricaFactory = (apiKey: string): Analytics => ({
  init: () =>
    appMetrica.activate({
      apiKey,
      statisticsSending: true,
      sessionTimeout: 120,
      firstActivationAsUpdate: false,
      logs: false,
      dispatchPeriodSeconds: 10,
      crashReporting: false,
      nativeCrashReporting: false,
    }),
  reportEvent: ({name, attributes}) => appMetrica.reportEvent(name, attributes),
})

const silent: Analytics = {init() {}, reportEvent() {}}

/**
 * A brand without an `analytics` section gives undefined here, which leads to the silent version.
 */
const apiKey = brandConfig.analytics?.yandex_metrica_key

/** Events are dropped unless the brand has a key. */
export const analytics = apiKey ? yandexMetricaFactory(apiKey) : silent

// Runs while the module loads, so whoever imports `analytics` can report without calling `init`
// first.
analytics.init()
