/** Without these options the plugin puts a copy of each animation's source text into the web app. */
const workletOptions = {omitNativeOnlyData: true, substituteWebPlatformChecks: true}

// The plugin makes this option longer with every file. Kept as it is after the first one and out of
// sight, it no longer changes the keys of the test runner's cache.
let importForwarding
Object.defineProperty(workletOptions, 'importForwarding', {
  get: () => importForwarding,
  set: value => {
    importForwarding ??= value
  },
})

/** The test runner has no code that is loaded later. */
const loadAtOnce = ({template}) => ({
  visitor: {
    Import: ({parentPath}) =>
      parentPath.replaceWith(
        template.expression
          .ast`Promise.resolve().then(() => require(${parentPath.node.arguments[0]}))`,
      ),
  },
})

/** Otherwise the compiler would skip what it doesn't understand, and tell nobody. */
const compilerOptions = {'react-compiler': {panicThreshold: 'all_errors'}}

module.exports = api => {
  const isWeb = api.caller(caller => caller?.platform === 'web')
  if (!isWeb) return {presets: [['babel-preset-expo', compilerOptions]]}

  const isTest = api.env('test')
  const webOptions = {
    ...compilerOptions,
    worklets: false,
    reanimated: false,
    // Left to the bundler, whose imports all wait for their first use (`inlineRequires` in `metro.config.js`).
    disableImportExportTransform: !isTest,
  }
  return {
    presets: [['babel-preset-expo', webOptions]],
    plugins: [['react-native-worklets/plugin', workletOptions], ...(isTest ? [loadAtOnce] : [])],
  }
}
