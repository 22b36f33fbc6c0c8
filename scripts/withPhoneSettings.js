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

/**
 * With any other change of the phone's settings Android ends what is drawn, and all that is typed there. The
 * density isn't among them: texts that are drawn would keep their size.
 */
const BORNE_CHANGES = [
  'fontScale',
  'fontWeightAdjustment',
  'colorMode',
  'navigation',
  'touchscreen',
]

const withBorneChanges = config =>
  withAndroidManifest(config, mod => {
    const {$: activity} = AndroidConfig.Manifest.getMainActivityOrThrow(mod.modResults)
    const changes = activity['android:configChanges'].split('|')
    activity['android:configChanges'] = [...new Set([...changes, ...BORNE_CHANGES])].join('|')
    return mod
  })

module.exports = config => withBorneChanges(withoutMirroring(withLeastSdk(config)))

module.exports.BORNE_CHANGES = BORNE_CHANGES
