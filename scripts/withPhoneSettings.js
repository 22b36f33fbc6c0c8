const {
  AndroidConfig,
  withAndroidManifest,
  withAndroidStyles,
  withGradleProperties,
  withPlugins,
} = require('expo/config-plugins')

/** Android 8: what the clinics' map asks for. */
const LEAST_SDK = '26'

const withLeastSdk = config =>
  withGradleProperties(config, mod => {
    mod.modResults.push({type: 'property', key: 'android.minSdkVersion', value: LEAST_SDK})
    return mod
  })

const APPLICATION = {
  // The texts all run from left to right, also on a phone that is set to Arabic.
  'android:supportsRtl': 'false',
  // Android 8 would allow it. Debug builds have a word of their own, for the mock server.
  'android:usesCleartextTraffic': 'false',
}

/** A package that says otherwise would end the build, unless it is overruled. */
const withApplicationSettings = config =>
  withAndroidManifest(config, mod => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults)
    Object.assign(application.$, APPLICATION, {'tools:replace': Object.keys(APPLICATION).join()})
    return mod
  })

/** To Android their permissions say that the app needs them, and the store would hide it from tablets without. */
const OPTIONAL_HARDWARE = ['camera', 'camera.autofocus', 'microphone']

const withOptionalHardware = config =>
  withAndroidManifest(config, mod => {
    mod.modResults.manifest['uses-feature'] = OPTIONAL_HARDWARE.map(name => ({
      $: {'android:name': `android.hardware.${name}`, 'android:required': 'false'},
    }))
    return mod
  })

/** Some makers' phones darken each light app by themselves, and with it the brand's colours. */
const withOwnColors = config =>
  withAndroidStyles(config, mod => {
    mod.modResults = AndroidConfig.Styles.assignStylesValue(mod.modResults, {
      add: true,
      parent: AndroidConfig.Styles.getAppThemeGroup(),
      name: 'android:forceDarkAllowed',
      value: 'false',
      targetApi: '29',
    })
    return mod
  })

/**
 * The app stays as it is through these, and what is typed with it. After any other change Android makes the
 * activity anew. The density isn't among them: texts on the screen would keep their size.
 */
const HANDLED_CHANGES = [
  'fontScale',
  'fontWeightAdjustment',
  'colorMode',
  'navigation',
  'touchscreen',
]

const withHandledChanges = config =>
  withAndroidManifest(config, mod => {
    const {$: activity} = AndroidConfig.Manifest.getMainActivityOrThrow(mod.modResults)
    const changes = activity['android:configChanges'].split('|')
    activity['android:configChanges'] = [...new Set([...changes, ...HANDLED_CHANGES])].join('|')
    return mod
  })

/** Checking a release of so many packages needs more memory than the template gives it. */
const withGradleMemory = config =>
  withGradleProperties(config, mod => {
    mod.modResults.find(({key}) => key === 'org.gradle.jvmargs').value =
      '-Xmx3g -XX:MaxMetaspaceSize=1g'
    return mod
  })

module.exports = config =>
  withPlugins(config, [
    withLeastSdk,
    withApplicationSettings,
    withOptionalHardware,
    withOwnColors,
    withHandledChanges,
    withGradleMemory,
  ])

module.exports.HANDLED_CHANGES = HANDLED_CHANGES
