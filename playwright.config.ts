import {defineConfig} from '@playwright/test'

const port = Number(process.env.FLOWS_PORT ?? 4090)

export default defineConfig({
  testDir: 'tests/flows',
  // The flows share one clinic and book its free times, so they go one after another.
  workers: 1,
  timeout: 60_000,
  forbidOnly: !!process.env.CI,
  reporter: 'list',
  use: {
    baseURL: `http://localhost:${port}`,
    viewport: {width: 390, height: 844},
    hasTouch: true,
    locale: 'ru-RU',
    timezoneId: 'Europe/Moscow',
    launchOptions: {executablePath: process.env.CHROMIUM},
    screenshot: 'only-on-failure',
  },
  webServer: {
    command: 'node --import tsx server/index.ts',
    env: {PORT: String(port), TZ: 'Europe/Moscow'},
    url: `http://localhost:${port}/desk`,
    reuseExistingServer: false,
  },
})
