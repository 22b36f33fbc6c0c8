const {spawnSync} = require('node:child_process')
const fs = require('node:fs')
const path = require('node:path')
const {findBrowser} = require('./browser')
const {root, buildWebIfNeeded} = require('./build')

const env = {...process.env, BRAND: 'trial', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1'}

function run(command, settings = {}) {
  const {status} = spawnSync(command, {
    cwd: root,
    shell: true,
    stdio: 'inherit',
    env: {...env, ...settings},
  })
  if (status !== 0) throw new Error(`failed: ${command}`)
}

/** The generated native project must bear the brand's identifier. */
function checkNativeProject(brand) {
  run('npx expo prebuild --platform android --no-install --clean', {BRAND: brand, CI: '1'})
  const gradle = fs.readFileSync(path.join(root, 'android/app/build.gradle'), 'utf8')
  const {app_identifier} = require(`../brands/${brand}/build.json`)
  if (!gradle.includes(`applicationId '${app_identifier}'`)) {
    throw new Error(`The native project isn't ${app_identifier}`)
  }
}

const steps = {
  'lint and format': () => run('npx biome ci .'),
  'types, phone': () => run('npx tsc --noEmit'),
  'types, browser': () => run('npx tsc --noEmit -p tsconfig.web.json'),
  'unit tests': () => run('npx jest'),
  'Android bundle of the product': () =>
    run('npm run build:android', {BRAND: 'ru.brelvant.vistule'}),
  'native project of the product': () => checkNativeProject('ru.brelvant.vistule'),
  'flows in a browser': () => {
    const browser = findBrowser()
    buildWebIfNeeded({BRAND: 'trial', CLINIC: 'page'})
    run('npx playwright test', {CHROMIUM: browser})
  },
}

const wanted = process.argv.slice(2).join(' ')
for (const [name, step] of Object.entries(steps)) {
  if (!name.includes(wanted)) continue
  const start = Date.now()
  console.log(`\n=== ${name}`)
  try {
    step()
  } catch (error) {
    console.error(`\n${name}: ${error.message}`)
    process.exit(1)
  }
  console.log(`=== ${name}: ${Math.round((Date.now() - start) / 1000)} s`)
}
