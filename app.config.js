// Plain JavaScript: the build tool can't read TypeScript configuration on every supported Node.
const {version} = require('./package.json')
const {brand, build} = require('./scripts/brand')

const icon = `./brands/${brand}/assets/img/icon.png`

/** @type {import('expo/config').ExpoConfig} */
module.exports = {
  name: build.display_name,
  slug: 'clinic-app',
  scheme: 'vistule',
  version,
  orientation: 'portrait',
  icon,
  userInterfaceStyle: 'automatic',
  platforms: ['android', 'web'],
  android: {
    package: build.app_identifier,
    versionCode: 1,
    adaptiveIcon: {foregroundImage: icon, backgroundColor: '#FFFFFF'},
  },
  web: {bundler: 'metro', output: 'single', favicon: icon},
  plugins: [
    'expo-font',
    'expo-secure-store',
    'expo-localization',
    'expo-calendar',
    ['expo-camera', {recordAudioAndroid: false}],
  ],
  experiments: {reactCompiler: true, tsconfigPaths: false},
}
