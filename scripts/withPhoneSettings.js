const {AndroidConfig, withAndroidManifest, withGradleProperties} = require('expo/config-plugins')

/** Android 8: what the clinics' map asks for. */
const LEAST_SDK = '26'

const withLeastSdk = config =>
  withGradleProperties(config, mod => {
    mod.modResults.push({type: 'property', key: 'android.minSdkVersion', value: LEAST_SDK})
    return mod
  })

/** The texts all run from left to right, also on a phone that is set to Arabic. */
const withoutMirroring = config =>
  withAndroidManifest(config, mod => {
    AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults).$['android:supportsRtl'] =
      'false'
    return mod
  })

module.exports = config => withoutMirroring(withLeastSdk(config))
