const {execFileSync} = require('node:child_process')
const fs = require('node:fs')
const path = require('node:path')
const {AndroidConfig} = require('expo/config-plugins')
const {root} = require('./build')
const {findLostFixes} = require('./fixes')
const {HANDLED_CHANGES} = require('./withPhoneSettings')
const {routeSchemes} = require('./withRouteApps')

/** All that the app may ask a phone for, whether it or a package within it says so. */
const PERMISSIONS = [
  'ACCESS_NETWORK_STATE',
  'ACCESS_WIFI_STATE',
  'CAMERA',
  'INTERNET',
  'POST_NOTIFICATIONS',
  'READ_CALENDAR',
  'READ_EXTERNAL_STORAGE',
  'RECEIVE_BOOT_COMPLETED',
  'RECORD_AUDIO',
  'USE_BIOMETRIC',
  'USE_FINGERPRINT',
  'VIBRATE',
  'WAKE_LOCK',
  'WRITE_CALENDAR',
  'WRITE_EXTERNAL_STORAGE',
]

/** What Gradle 9 no longer knows: one such line in one package ends the build of the whole project. */
const GONE_FROM_GRADLE = [
  /\bjcenter\(\)/,
  /apply plugin: ['"]maven['"]/,
  /^\s*(?:test|androidTest)?[cC]ompile\b[ (]['"]/m,
  /(?<!\.)\b(?:java)?exec\s*\{/,
]

/** React Native's own minimum Android version, for a project that sets none. */
const DEFAULT_LEAST_SDK = 24

const run = (command, args, env = {}) =>
  execFileSync(command, args, {
    cwd: root,
    encoding: 'utf8',
    stdio: 'pipe',
    maxBuffer: 2 ** 26,
    env: {...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', ...env},
  })

const readIfThere = file => (fs.existsSync(file) ? fs.readFileSync(file, 'utf8') : '')

/** The Android folders of the packages that a build includes, found as the build itself finds them. */
function findLinkedPackages() {
  const ask = question =>
    JSON.parse(
      run('npx', ['expo-modules-autolinking', question, '--platform', 'android', '--json']),
    )
  const reactNativePackages = Object.values(ask('react-native-config').dependencies)
  const expoPackages = ask('resolve').modules
  const folders = [
    ...reactNativePackages.map(({platforms}) => platforms.android?.sourceDir),
    ...expoPackages.flatMap(({projects}) => projects.map(({sourceDir}) => sourceDir)),
  ]
  return [...new Set(folders.filter(Boolean))].map(folder => {
    const gradle =
      readIfThere(`${folder}/build.gradle`) || readIfThere(`${folder}/build.gradle.kts`)
    return {
      name: path.relative(path.join(root, 'node_modules'), path.dirname(folder)),
      folder,
      gradle: gradle.replace(/\/\*[\s\S]*?\*\/|(?<!:)\/\/.*/g, ''),
    }
  })
}

/** The minimum Android version that a package was written for. It stands in its settings or its build file. */
function findLeastSdk({folder, gradle}) {
  const own = /minSdkVersion=(\d+)/.exec(readIfThere(`${folder}/gradle.properties`))
  const unlessSet = /minSdk(?:Version)?["'\]]*, (\d+)/.exec(gradle)
  return Number((own ?? unlessSet)?.[1] ?? 0)
}

/** What a manifest asks for, and what it refuses to the packages. Not every package has one. */
async function findPermissions(file) {
  if (!fs.existsSync(file)) return {wanted: [], refused: []}
  const {manifest} = await AndroidConfig.Manifest.readAndroidManifestAsync(file)
  const asked = manifest['uses-permission'] ?? []
  const getNames = isRefused =>
    asked
      .filter(({$}) => ($['tools:node'] === 'remove') === isRefused)
      .map(({$}) => $['android:name'])
  return {wanted: getNames(false), refused: getNames(true)}
}

/** Permissions that the app ends up with: its own and its packages', but for those that it refuses. */
async function findMergedPermissions(manifest, packages) {
  const own = await findPermissions(manifest)
  const others = await Promise.all(
    packages.map(({folder, gradle}) => {
      const file = /manifest\.srcFile ["'](.+?)["']/.exec(gradle)?.[1]
      return findPermissions(path.join(folder, file ?? 'src/main/AndroidManifest.xml'))
    }),
  )
  return [...own.wanted, ...others.flatMap(({wanted}) => wanted)].filter(
    name => !own.refused.includes(name),
  )
}

/** Whether a picture, a colour or a style of this name is in one of the folders. */
function hasResource(folders, kind, name) {
  const isDefinedIn = folder =>
    fs.existsSync(folder) &&
    fs
      .readdirSync(folder)
      .some(
        group =>
          (group.split('-')[0] === kind &&
            fs.readdirSync(`${folder}/${group}`).some(file => path.parse(file).name === name)) ||
          (group.startsWith('values') &&
            fs
              .readdirSync(`${folder}/${group}`)
              .some(file => readIfThere(`${folder}/${group}/${file}`).includes(`name="${name}"`))),
      )
  return folders.some(isDefinedIn)
}

/** Runs React Native's code generator over all linked packages, as a build does before anything else. */
function generateNativeCode() {
  const generator = 'node_modules/react-native/scripts/generate-codegen-artifacts.js'
  try {
    run(process.execPath, [generator, '-p', '.', '-t', 'android', '-o', 'dist/codegen'])
  } catch ({stdout, stderr}) {
    throw new Error(`${stdout}${stderr}`.trim().split('\n').slice(-8).join('\n'))
  }
}

/**
 * Makes the native project of a brand, and finds what would end its build or surprise a patient, as far
 * as the project's and the packages' own files tell. Only a build on a machine with the Android SDK
 * tells the rest.
 */
async function checkNativeProject(brand) {
  generateNativeCode()

  const faults = []
  const settings = {BRAND: brand, BUILD_NUMBER: '7', CI: '1'}
  run('npx', ['expo', 'prebuild', '--platform', 'android', '--no-install', '--clean'], settings)
  const main = path.join(root, 'android/app/src/main')
  const read = file => fs.readFileSync(path.join(root, 'android', file), 'utf8')

  const gradle = read('app/build.gradle')
  const {app_identifier} = require(`../brands/${brand}/build.json`)
  for (const line of [`applicationId '${app_identifier}'`, 'versionCode 7']) {
    if (!gradle.includes(line)) faults.push(`The native project has no ${line}`)
  }

  const manifest = read('app/src/main/AndroidManifest.xml')
  for (const scheme of routeSchemes) {
    if (!manifest.includes(`android:scheme="${scheme}"`)) {
      faults.push(`The phone won't tell whether it has an app for ${scheme} links`)
    }
  }

  const handled = /configChanges="(.*?)"/.exec(manifest)?.[1].split('|') ?? []
  for (const change of HANDLED_CHANGES.filter(name => !handled.includes(name))) {
    faults.push(`What is typed gets lost when the phone's ${change} changes`)
  }

  const packages = findLinkedPackages()
  const leastSdk = Number(
    /^android\.minSdkVersion=(\d+)/m.exec(read('gradle.properties'))?.[1] ?? DEFAULT_LEAST_SDK,
  )
  for (const linked of packages) {
    const gone = GONE_FROM_GRADLE.map(line => line.exec(linked.gradle)?.[0].trim()).find(Boolean)
    if (gone) faults.push(`${linked.name} uses "${gone}", which Gradle no longer supports`)
    if (!(findLeastSdk(linked) <= leastSdk)) {
      faults.push(
        `${linked.name} needs minSdkVersion ${findLeastSdk(linked)}, the app has ${leastSdk}`,
      )
    }
  }

  const resources = [main, ...packages.map(({folder}) => `${folder}/src/main`)].map(
    folder => `${folder}/res`,
  )
  const styles = read('app/src/main/res/values/styles.xml')
  // The template brings one of its own, which newer phones don't show.
  if (!styles.includes('windowSplashScreenAnimatedIcon'))
    faults.push('The splash screen has no picture')
  const named = `${manifest}${styles}`.matchAll(/"?@(\w+)\/([\w.]+)/g)
  for (const [, kind, name] of named) {
    if (!hasResource(resources, kind, name)) faults.push(`There is no ${kind} ${name}`)
  }

  const permissions = await findMergedPermissions(`${main}/AndroidManifest.xml`, packages)
  for (const name of new Set(permissions)) {
    if (!PERMISSIONS.includes(name.replace('android.permission.', ''))) {
      faults.push(`The app asks for ${name}, which isn't among the PERMISSIONS in this script`)
    }
  }

  faults.push(...findLostFixes(app_identifier))

  if (faults.length) throw new Error(faults.join('\n'))
}

module.exports = {checkNativeProject}
