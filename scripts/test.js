const {spawnSync} = require('node:child_process')
const fs = require('node:fs')
const path = require('node:path')
const {findBrowser} = require('./browser')
const {root, buildPhoneIfNeeded, buildWebIfNeeded} = require('./build')
const {routeSchemes} = require('./withRouteApps')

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

/** All that the app may ask a phone for. */
const PERMISSIONS = [
  'CAMERA',
  'INTERNET',
  'READ_CALENDAR',
  'READ_EXTERNAL_STORAGE',
  'READ_MEDIA_IMAGES',
  'READ_MEDIA_VIDEO',
  'READ_MEDIA_VISUAL_USER_SELECTED',
  'RECORD_AUDIO',
  'USE_BIOMETRIC',
  'USE_FINGERPRINT',
  'VIBRATE',
  'WRITE_CALENDAR',
  'WRITE_EXTERNAL_STORAGE',
]

/** The generated native project must bear the brand's identifier and the build's number, and ask for no more than it needs. */
function checkNativeProject(brand) {
  const settings = {BRAND: brand, BUILD_NUMBER: '7', CI: '1'}
  run('npx expo prebuild --platform android --no-install --clean', settings)
  const read = file => fs.readFileSync(path.join(root, 'android/app', file), 'utf8')

  const gradle = read('build.gradle')
  const {app_identifier} = require(`../brands/${brand}/build.json`)
  for (const line of [`applicationId '${app_identifier}'`, 'versionCode 7']) {
    if (!gradle.includes(line)) throw new Error(`The native project has no ${line}`)
  }

  const manifest = read('src/main/AndroidManifest.xml')
  for (const scheme of routeSchemes) {
    if (!manifest.includes(`android:scheme="${scheme}"`)) {
      throw new Error(`The phone won't tell whether it has an app for ${scheme} links`)
    }
  }

  const asked = manifest.matchAll(
    /<uses-permission android:name="android\.permission\.(\w+)"(?!.*"remove")/g,
  )
  const unknown = Array.from(asked, ([, name]) => name).filter(name => !PERMISSIONS.includes(name))
  if (unknown.length) throw new Error(`The app asks for ${unknown.join(', ')}, and nobody said why`)
}

const steps = {
  'lint and format': () => run('npx biome ci .'),
  'types, phone': () => run('npx tsc --noEmit'),
  'types, browser': () => run('npx tsc --noEmit -p tsconfig.web.json'),
  'unit tests': () => run('npx jest'),
  'Android bundle of the product': () =>
    run('npm run build:android', {BRAND: 'ru.brelvant.vistule'}),
  'native project of the product': () => checkNativeProject('ru.brelvant.vistule'),
  'flows on a played phone': () => {
    buildPhoneIfNeeded()
    run('npx playwright test --config tests/phone')
  },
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
