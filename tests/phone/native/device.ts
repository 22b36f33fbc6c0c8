/** The phone itself: its make, its screen, its languages, and what it says of the app. */

import {DENSITY, type View} from '../screen/tree'
import {playExpoModule} from './expoModules'
import {tellApp} from './globals'
import {host, setTimer} from './host'
import {constants, playModule} from './modules'
import {domModule, findViews, fire, whenRendered} from './tree'
import {world} from './world'

const {width, height, fontScale} = host.window
const screen = {width, height, scale: DENSITY, fontScale}
const pixels = {
  width: width * DENSITY,
  height: height * DENSITY,
  scale: DENSITY,
  fontScale,
  densityDpi: DENSITY * 160,
}
const getMetrics = () => ({
  insets: {top: world.statusBar, left: 0, right: 0, bottom: world.buttons},
  frame: {x: 0, y: 0, width, height},
})

playModule('PlatformConstants', {
  forceTouchAvailable: false,
  ...constants({
    isTesting: false,
    isDisableAnimations: false,
    reactNativeVersion: {major: 0, minor: 86, patch: 3},
    Version: 35,
    Release: '15',
    Serial: '',
    Fingerprint: '',
    Model: 'Phone',
    ServerHost: '',
    uiMode: 'normal',
    Brand: 'Phone',
    Manufacturer: 'Phone',
  }),
})
playModule(
  'DeviceInfo',
  constants({
    isEdgeToEdge: true,
    Dimensions: {
      window: screen,
      screen,
      windowPhysicalPixels: pixels,
      screenPhysicalPixels: pixels,
    },
  }),
)
playModule('SourceCode', constants({scriptURL: 'assets://index.android.bundle'}))
playModule('I18nManager', {
  ...constants({isRTL: false, doLeftAndRightSwapInRTL: true, localeIdentifier: 'ru_RU'}),
  allowRTL() {},
  forceRTL() {},
})
playModule('StatusBarManager', {
  ...constants({HEIGHT: world.statusBar, DEFAULT_BACKGROUND_COLOR: 0}),
  setColor() {},
  setStyle() {},
  setTranslucent() {},
  setHidden() {},
})
playModule('RNCSafeAreaContext', constants({initialWindowMetrics: getMetrics()}))
const tellInsets = (view: View) => fire(view, 'topInsetsChange', getMetrics())
whenRendered(/^RNCSafeAreaProvider$/, tellInsets)

/** The patient changes from gestures to the three buttons, or back. */
export function setButtons(height: number) {
  world.buttons = height
  findViews(/^RNCSafeAreaProvider$/).forEach(tellInsets)
}

playModule('Appearance', {
  getColorScheme: () => world.colorScheme,
  setColorScheme(colorScheme: string) {
    if (colorScheme === world.colorScheme || colorScheme === 'unspecified') return
    world.colorScheme = colorScheme as typeof world.colorScheme
    setTimer(() => tellApp('appearanceChanged', {colorScheme}), 5)
  },
})

playModule('ExceptionsManager', {
  // An error that isn't fatal is a line of the log, too.
  reportException() {},
  reportFatalException: (message: string) => host.fault(`The app was closed: ${message}`),
})
playModule('AccessibilityInfo', {
  isReduceMotionEnabled: (tell: (is: boolean) => void) => tell(!world.hasAnimations),
  isInvertColorsEnabled: (tell: (is: boolean) => void) => tell(false),
  isHighTextContrastEnabled: (tell: (is: boolean) => void) => tell(false),
  isTouchExplorationEnabled: (tell: (is: boolean) => void) => tell(false),
  isAccessibilityServiceEnabled: (tell: (is: boolean) => void) => tell(false),
  isGrayscaleEnabled: (tell: (is: boolean) => void) => tell(false),
  getRecommendedTimeoutMillis: (time: number, tell: (time: number) => void) => tell(time),
  announceForAccessibility: (text: string) => host.note('announced', text),
  setAccessibilityFocus() {},
})
// React Native leaves out a view that shows nothing, and the screen reader doesn't hear of its changes.
whenRendered(/^RCTView$/, ({props}) => {
  const isKept = props.collapsable === false || props.nativeID || props.accessible
  if (props.accessibilityLiveRegion && !isKept)
    host.fault('The screen reader won’t hear of a change: aria-live needs collapsable={false}')
})
playModule('SoundManager', {playTouchSound() {}})
playModule('Vibration', {vibrate() {}, vibrateByPattern() {}, cancel() {}})

// --- React Native's parts in C++
playModule('NativeMicrotasksCxx', {
  queueMicrotask: (work: () => void) => void Promise.resolve().then(work),
})
playModule('NativeIdleCallbacksCxx', {
  requestIdleCallback: (work: (deadline: object) => void) =>
    setTimer(() => work({didTimeout: false, timeRemaining: () => 50}), 1),
  cancelIdleCallback: host.clock.clearTimer,
})
// Each flag is a function that says whether it is on.
playModule(
  'NativeReactNativeFeatureFlagsCxx',
  new Proxy({}, {has: () => true, get: () => () => false}),
)
playModule('NativeDOMCxx', domModule)

playModule('RNSModule', {})

// --- what only a developer's build has, another system, or a package that isn't installed
for (const name of [
  'AccessibilityManager',
  'DevSettings',
  'DevLoadingView',
  'DevMenu',
  'FrameRateLogger',
  'FuseboxClientDevToolsModule',
  'JSCHeapCapture',
  'LinkingManager',
  'LogBox',
  'ModalManager',
  'NativePerformanceCxx',
  'NativePerformanceObserverCxx',
  'NativeReactDevToolsRuntimeSettingsModule',
  'NativeReactDevToolsSettingsManager',
  'RNEdgeToEdge',
  'RNVectorIconsManager',
  'RNVectorIconsModule',
  'RedBox',
  'ReactDevToolsRuntimeSettingsModule',
  'ReactDevToolsSettingsManager',
]) {
  playModule(name, null)
}

playExpoModule('ExpoLocalization', {
  getLocales: () => [
    {languageTag: 'ru-RU', languageCode: 'ru', regionCode: 'RU', textDirection: 'ltr'},
  ],
  getCalendars: () => [
    {calendar: 'gregory', timeZone: world.timeZone, uses24hourClock: true, firstWeekday: 2},
  ],
})
playExpoModule('ExponentConstants', {
  appOwnership: null,
  executionEnvironment: 'bare',
  deviceName: 'Phone',
  manifest: {},
  sessionId: 'session',
  statusBarHeight: world.statusBar,
  systemFonts: [],
  platform: {android: {}},
})
playExpoModule('ExpoDevice', {
  isDevice: true,
  brand: 'Phone',
  modelName: 'Phone',
  osName: 'Android',
  osVersion: '15',
  hasPlatformFeatureAsync: async () => true,
})
playExpoModule('ExpoFontLoader', {
  getLoadedFonts: () => host.fonts,
  loadAsync: async (family: string) => {
    throw new Error(`A full phone has no space for the font ${family}`)
  },
})
playExpoModule('ExpoAsset', {downloadAsync: async (address: string) => address})
playExpoModule('ExpoHaptics', {impactAsync: async () => {}, performHapticsAsync: async () => {}})
playExpoModule('ExpoKeepAwake', {activate: async () => {}, deactivate: async () => {}})
playExpoModule('ExpoScreenOrientation', {
  lockAsync: async () => {},
  getOrientationAsync: async () => 1,
})
playExpoModule('ExpoSystemUI', {setBackgroundColorAsync: async () => {}})
playExpoModule('ExpoSplashScreen', {
  preventAutoHideAsync: async () => true,
  internalPreventAutoHideAsync: async () => true,
  internalMaybeHideAsync: async () => {},
  setOptions() {},
  hide: () => host.note('start picture hidden'),
  hideAsync: async () => host.note('start picture hidden'),
})
playExpoModule('ExpoCrypto', {
  getRandomValues(bytes: Uint8Array) {
    for (const index of bytes.keys()) bytes[index] = Math.random() * 256
  },
})
// A module of the older kind: its constants are members.
playModule('RNDeviceInfo', {
  appName: 'Clinic',
  appVersion: '1.0.0',
  buildNumber: '1',
  bundleId: 'clinic.trial',
  brand: 'Phone',
  deviceId: 'phone',
  model: 'Phone',
  systemName: 'Android',
  systemVersion: '15',
  deviceType: 'Handset',
  isTablet: false,
  isLowRamDevice: false,
  getUserAgent: async () => world.userAgent,
  getInstallerPackageName: async () => 'com.android.vending',
})
