import os from 'node:os'
import {defineConfig} from '@playwright/test'
import {findBrowser} from './scripts/browser'

// The clinics' time zone, like the page's below. In UTC, days read in the wrong zone would stay unnoticed.
process.env.TZ = 'Europe/Moscow'

export default defineConfig({
  testDir: 'tests/flows',
  globalSetup: './tests/flows/globalSetup.ts',
  // Flows mostly wait, so several run at once.
  workers: Math.min(4, Math.ceil(os.availableParallelism() / 2)),
  fullyParallel: true,
  // Each step tells soon what it misses; a busy machine only takes longer for all of them.
  timeout: 180_000,
  expect: {timeout: 15_000},
  // A busy machine may miss a beat; what passes at the second try is reported as flaky.
  retries: process.env.CI ? 1 : 0,
  forbidOnly: !!process.env.CI,
  reporter: 'list',
  use: {
    actionTimeout: 15_000,
    viewport: {width: 390, height: 844},
    hasTouch: true,
    locale: 'ru-RU',
    timezoneId: process.env.TZ,
    launchOptions: {executablePath: findBrowser()},
    screenshot: 'only-on-failure',
  },
})
