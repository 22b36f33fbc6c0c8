import os from 'node:os'
import {defineConfig} from '@playwright/test'
import './day'

// Not UTC, where a day that is read in the wrong time zone would stay unnoticed.
process.env.TZ = 'Europe/Moscow'

export default defineConfig({
  testDir: 'flows',
  globalSetup: './globalSetup.ts',
  workers: Math.min(4, Math.ceil(os.availableParallelism() / 2)),
  fullyParallel: true,
  // The phone's own clock sets the limits that matter; a busy machine only takes longer.
  timeout: 180_000,
  forbidOnly: !!process.env.CI,
  reporter: 'list',
})
