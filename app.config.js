// Plain JavaScript: the build tool can't read TypeScript configuration on every supported Node.
const fs = require('node:fs')
const {version} = require('./package.json')
const {brand, build} = require('./scripts/brand')

// Stores and the clinic's server tell builds of one version apart by it.
const buildNumber = Number(process.env.BUILD_NUMBER || 1)
if (!Number.isInteger(buildNumber) || buildNumber < 1) {
  throw new Error(`BUILD_NUMBER must count from 1: ${process.env.BUILD_NUMBER}`)
}

const icon = `./brands/${brand}/assets/img/icon.png`

/** How the phone marks the brand's messages; the colour is the one of its screens. */
const notifications = {
  icon: `./brands/${brand}/assets/img/notification.png`,
  color: /\bbasedBlue: '(#\w+)'/.exec(
    fs.readFileSync(`${__dirname}/brands/${brand}/styles/colors.ts`, 'utf8'),
  )?.[1],
}

// The brand's key to the push service. Without it the app works, but gets no messages.
const googleServicesFile = `./brands/${brand}/google-services.json`
const hasPushKey = fs.existsSync(`${__dirname}/${googleServicesFile}`)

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
    versionCode: buildNumber,
    ...(hasPushKey && {googleServicesFile}),
    adaptiveIcon: {foregroundImage: icon, backgroundColor: '#FFFFFF'},
    ...(process.env.GOOGLE_MAPS_KEY && {
      config: {googleMaps: {apiKey: process.env.GOOGLE_MAPS_KEY}},
    }),
    // Packages ask for them, and nothing here needs them.
    blockedPermissions: ['READ_MEDIA_AUDIO', 'SYSTEM_ALERT_WINDOW'].map(
      name => `android.permission.${name}`,
    ),
  },
  web: {bundler: 'metro', output: 'single', favicon: icon},
  plugins: [
    'expo-font',
    'expo-secure-store',
    'expo-localization',
    'expo-calendar',
    'expo-camera',
    ['expo-notifications', notifications],
    './scripts/withRouteApps',
  ],
  experiments: {reactCompiler: true, tsconfigPaths: false},
}
