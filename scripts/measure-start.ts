/**
 * How much more a start costs than that of an empty app of the same toolkit:
 * `npx tsx scripts/measure-start.ts [runs]`. Both are production builds in the same browser, its
 * processor slowed four times; what counts is the time that the page's scripts compute.
 */
import {execFileSync} from 'node:child_process'
import {mkdirSync, writeFileSync} from 'node:fs'
import path from 'node:path'
import {type Browser, type BrowserContext, chromium} from '@playwright/test'
import {startClinic} from '../server/index'

const {findBrowser} = require('./browser')
const {root, buildWebIfNeeded} = require('./build')

const EMPTY_APP = {
  'package.json': '{"name": "empty", "version": "1.0.0", "main": "index.js"}',
  'app.json': '{"expo": {"name": "empty", "slug": "empty", "platforms": ["web"]}}',
  'metro.config.js': `const config = require('expo/metro-config').getDefaultConfig(__dirname)
config.watchFolders = ['${path.join(root, 'node_modules')}']
module.exports = config`,
  'index.js': `import {registerRootComponent} from 'expo'
import {Text, View} from 'react-native'
registerRootComponent(() => <View><Text>Hello</Text></View>)`,
}

function buildEmptyApp() {
  const folder = path.join(root, 'dist/empty')
  mkdirSync(folder, {recursive: true})
  for (const [name, text] of Object.entries(EMPTY_APP)) writeFileSync(path.join(folder, name), text)
  const env = {
    ...process.env,
    EXPO_OFFLINE: '1',
    EXPO_NO_TELEMETRY: '1',
    NODE_ENV: 'production' as const,
  }
  execFileSync('npx', ['expo', 'export', '--platform', 'web'], {cwd: folder, env})
  return path.join(folder, 'dist')
}

/** Milliseconds of script until the page has come to rest. */
async function measure(context: BrowserContext, address: string) {
  const page = await context.newPage()
  const devtools = await context.newCDPSession(page)
  await devtools.send('Network.enable')
  await devtools.send('Network.setCacheDisabled', {cacheDisabled: true})
  // The processor's time, which the other programs of a busy machine don't lengthen.
  await devtools.send('Performance.enable', {timeDomain: 'threadTicks'})
  await devtools.send('Emulation.setCPUThrottlingRate', {rate: 4})
  await page.goto(address)
  const read = async () => {
    await page.waitForTimeout(1500)
    const {metrics} = await devtools.send('Performance.getMetrics')
    return 1000 * (metrics.find(({name}) => name === 'ScriptDuration')?.value ?? 0)
  }
  let [before, now] = [0, await read()]
  while (now - before > 10) [before, now] = [now, await read()]
  await page.close()
  return now
}

/** A guest who has chosen a clinic and seen the introduction: the next start leads to the home tab. */
async function openAsGuest(browser: Browser, address: string) {
  const context = await browser.newContext({viewport: {width: 390, height: 844}, locale: 'ru-RU'})
  const page = await context.newPage()
  await page.goto(address)
  await page.getByRole('button', {name: 'СЕМЕЙНАЯ'}).click()
  await page.getByRole('button', {name: 'Закрыть'}).click()
  await page.getByRole('tablist').waitFor()
  await page.waitForTimeout(2000)
  await page.close()
  return context
}

const median = (values: number[]) => values.sort((a, b) => a - b)[values.length >> 1] as number

async function compare(runs: number) {
  buildWebIfNeeded({BRAND: 'trial', CLINIC: 'page'})
  const app = await startClinic({port: 0})
  const empty = await startClinic({port: 0, webFolder: buildEmptyApp()})
  const browser = await chromium.launch({executablePath: findBrowser()})
  const guest = await openAsGuest(browser, app.address)
  const anybody = await browser.newContext()

  const times: {app: number[]; empty: number[]} = {app: [], empty: []}
  for (let run = 0; run < runs; run++) {
    times.empty.push(await measure(anybody, empty.address))
    times.app.push(await measure(guest, app.address))
  }
  const [emptyTime, appTime] = [median(times.empty), median(times.app)]
  console.log(`An empty app: ${emptyTime.toFixed()} ms. This app: ${appTime.toFixed()} ms.`)
  console.log(`${(appTime / emptyTime).toFixed(1)} times as much; it should stay below 5.`)

  await browser.close()
  await Promise.all([app.close(), empty.close()])
}

compare(Number(process.argv[2] ?? 9))
