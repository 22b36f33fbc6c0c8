const fs = require('node:fs')
const path = require('node:path')

const root = path.join(__dirname, '..')
const project = 'android/app/src/main'
const manifest = `${project}/AndroidManifest.xml`
const modules = 'node_modules'
const java = 'android/src/main/java'
const core = `${modules}/expo-modules-core/${java}/expo/modules/kotlin`
const fetch = `${modules}/expo/${java}/expo/modules/fetch`
const webView = `${modules}/react-native-webview/${java}/com/reactnativecommunity/webview`

/** What would come back without a fix, the file that holds the fix, and the words that show it is there. */
const listFixes = code => [
  ['An old push message opens again at each start', `${code}/MainActivity.kt`, 'FROM_HISTORY'],
  ['Other apps can make up push messages', `${code}/MainActivity.kt`, 'forgetForgedPress(intent)'],
  ['A full phone shows no icons', `${code}/MainApplication.kt`, 'addCustomFont(this, "icomoon"'],
  ['The app asks for the advertising id', manifest, 'AD_ID" tools:node="remove"'],
  ['A package may end the build by its own supportsRtl', manifest, 'tools:replace="android:supp'],
  ['Android 8 lets the app speak http', manifest, 'usesCleartextTraffic="false"'],
  ['Stores refuse devices without a camera', manifest, 'hardware.camera" android:required="false"'],
  [
    "Some phones darken the brand's colours",
    `${project}/res/values/styles.xml`,
    'forceDarkAllowed',
  ],
  [
    'Closing a PDF closes the app',
    `${modules}/react-native-pdf/${java}/org/wonday/pdf/PdfView.java`,
    'PageDrawing.end(this)',
  ],
  [
    'Phones that write "0,5" never start the app',
    `${modules}/react-native-reanimated/${java}/com/swmansion/reanimated/NativeProxy.kt`,
    'Global.getFloat',
  ],
  ['A dead connection lasts for minutes', `${fetch}/ExpoFetchModule.kt`, 'pingInterval(30'],
  ['Answers outlive the sign-out', `${fetch}/ExpoFetchModule.kt`, 'cache(null)'],
  ['A lost answer sends a request twice', `${fetch}/NativeRequest.kt`, 'isOneShot() = true'],
  ['No photo can be picked after a change of size', `${core}/AppContext.kt`, 'wasReplaced'],
  [
    'A message that begins with a word in brackets leads nowhere',
    `${modules}/expo-notifications/${java}/expo/modules/notifications/Utils.kt`,
    'catch (objectEx: JSONException) {\n        return false',
  ],
  ['The same: the package comes built, without its patch', 'package.json', '"buildFromSource"'],
  [
    'The chat never says that a VPN may be in its way',
    `${modules}/@react-native-community/netinfo/${java}/com/reactnativecommunity/netinfo/NetworkCallbackConnectivityReceiver.java`,
    '} else if (capabilities.hasTransport(NetworkCapabilities.TRANSPORT_BLUETOOTH))',
  ],
  ['Web pages film unasked', `${webView}/RNCWebChromeClient.java`, 'request.deny()'],
  [
    'A photo stops the chat where no WebSocket gets through',
    `${modules}/engine.io-parser/build/esm/encodePacket.browser.js`,
    'toBase64(data)',
  ],
]

/** Releases that ended a fault, and what an older one would bring back. */
const LEAST_VERSIONS = [
  ['The app is closed at some starts', 'react-native-screens', '4.28.0'],
  ['Sheets are gone after a second in another app', 'react-native-reanimated', '4.5.5'],
  ['Calendars know no birthday before 1970', '@react-native-community/datetimepicker', '9.2.2'],
]

const isOlder = (name, least) =>
  require(`${name}/package.json`).version.localeCompare(least, 'en', {numeric: true}) < 0

/** What an update of a package or of the project's template has taken away unseen. */
function findLostFixes(appIdentifier) {
  const code = `${project}/java/${appIdentifier.replaceAll('.', '/')}`
  const lost = listFixes(code).filter(
    ([, file, words]) => !fs.readFileSync(path.join(root, file), 'utf8').includes(words),
  )
  return [
    ...lost.map(([fault, file, words]) => `${fault}: ${file} has no ${words}`),
    ...LEAST_VERSIONS.filter(([, name, least]) => isOlder(name, least)).map(
      ([fault, name, least]) => `${fault}: ${name} is older than ${least}`,
    ),
  ]
}

module.exports = {findLostFixes}
