// Plain JavaScript: the build tool can't read TypeScript configuration on every supported Node.
const fs = require('node:fs')
const {version} = require('./package.json')
const {brand, build} = require('./scripts/brand')
const {settings} = require('./scripts/settings')
const {fonts} = require('./scripts/fonts')

// Stores and the clinic's server tell builds of one version apart by it.
const buildNumber = Number(settings.BUILD_NUMBER)
if (!Number.isInteger(buildNumber) || buildNumber < 1) {
  throw new Error(`BUILD_NUMBER must count from 1: ${settings.BUILD_NUMBER}`)
}

const pictures = `./brands/${brand}/assets/img`
const icon = `${pictures}/icon.png`

const brandColors = fs.readFileSync(`${__dirname}/brands/${brand}/styles/colors.ts`, 'utf8')
const getColor = name => new RegExp(`\\b${name}: '(#\\w+)'`).exec(brandColors)?.[1]

/** Only a brand with a dark theme has this colour. */
const darkBackground = getColor('white_darkTheme')

/** How the phone marks the brand's messages. */
const notifications = {icon: `${pictures}/notification.png`, color: getColor('basedBlue')}

/** What the phone shows while the app loads: the logo, as large as on the start screen. */
const startPicture = {
  image: `${pictures}/logo_start.png`,
  imageWidth: 150,
  backgroundColor: getColor('white') ?? '#FFFFFF',
  dark: {backgroundColor: darkBackground},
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
  userInterfaceStyle: darkBackground ? 'automatic' : 'light',
  platforms: ['android', 'web'],
  android: {
    package: build.app_identifier,
    versionCode: buildNumber,
    ...(hasPushKey && {googleServicesFile}),
    adaptiveIcon: {foregroundImage: icon, backgroundColor: '#FFFFFF'},
    ...(settings.GOOGLE_MAPS_KEY && {
      config: {googleMaps: {apiKey: settings.GOOGLE_MAPS_KEY}},
    }),
    // Packages ask for them, some only in what the build downloads, and nothing here needs them.
    blockedPermissions: [
      'android.permission.DOWNLOAD_WITHOUT_NOTIFICATION',
      'android.permission.READ_MEDIA_AUDIO',
      // Until a screen opens the app's own gallery: the phone's own picker asks for none of them.
      'android.permission.READ_MEDIA_IMAGES',
      'android.permission.READ_MEDIA_VIDEO',
      'android.permission.READ_MEDIA_VISUAL_USER_SELECTED',
      'android.permission.SYSTEM_ALERT_WINDOW',
      'com.google.android.gms.permission.AD_ID',
    ],
  },
  web: {bundler: 'metro', output: 'single', favicon: icon},
  plugins: [
    ['expo-font', {android: {fonts}}],
    'expo-secure-store',
    'expo-localization',
    'expo-calendar',
    'expo-camera',
    ['expo-notifications', notifications],
    ['expo-splash-screen', startPicture],
    './scripts/withPhoneSettings',
    './scripts/withRouteApps',
    './scripts/withTruePresses',
  ],
  experiments: {reactCompiler: true, tsconfigPaths: false},
}
