import os from 'node:os'
import {defineConfig} from '@playwright/test'
import {findBrowser} from './scripts/browser'

// Flows mostly wait, so several run at once. Each worker has a clinic of its own: they book its free
// times and switch its settings.
const workers = Math.min(4, Math.ceil(os.availableParallelism() / 2))
const firstPort = Number(process.env.FLOWS_PORT ?? 4090)
const ownPort = firstPort + Number(process.env.TEST_PARALLEL_INDEX ?? 0)

export default defineConfig({
  testDir: 'tests/flows',
  workers,
  fullyParallel: true,
  timeout: 60_000,
  expect: {timeout: 10_000},
  // A busy machine may miss a beat; what passes at the second try is reported as flaky.
  retries: process.env.CI ? 1 : 0,
  forbidOnly: !!process.env.CI,
  reporter: 'list',
  use: {
    baseURL: `http://localhost:${ownPort}`,
    viewport: {width: 390, height: 844},
    hasTouch: true,
    locale: 'ru-RU',
    timezoneId: 'Europe/Moscow',
    launchOptions: {executablePath: findBrowser()},
    screenshot: 'only-on-failure',
  },
  // They start one after the other, and the first one builds the app when it has changed.
  webServer: Array.from({length: workers}, (_, worker) => ({
    command: 'node scripts/start.js',
    env: {
      // The flows know the trial brand's clinics. A new brand's colours are looked at by the accessibility ones.
      BRAND: process.env.BRAND ?? 'trial',
      CLINIC: 'page',
      PORT: String(firstPort + worker),
      TZ: 'Europe/Moscow',
    },
    url: `http://localhost:${firstPort + worker}/desk`,
    timeout: 600_000,
    stdout: worker ? 'ignore' : 'pipe',
    reuseExistingServer: false,
  })),
})
