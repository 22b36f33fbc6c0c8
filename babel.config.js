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

const WAITING_IMPORTS = {
  ImportDefaultSpecifier: '_$$_IMPORT_DEFAULT',
  ImportNamespaceSpecifier: '_$$_IMPORT_ALL',
}

/**
 * The toolkit runs a module at once when its default export or all of it is imported, however late that
 * is used, and copies "all" for each module that asks. Written the bundler's own way, such an import
 * waits like all others (`inlineRequires` in `metro.config.js`), and there is one copy.
 */
const waitForAllImports = ({template}) => ({
  visitor: {
    Program: {
      exit: program => {
        for (const statement of program.get('body')) {
          if (!statement.isImportDeclaration()) continue
          const {source, specifiers, loc} = statement.node
          const waiting = specifiers.filter(({type}) => type in WAITING_IMPORTS)
          if (waiting.length === 0) continue
          statement.node.specifiers = specifiers.filter(({type}) => !(type in WAITING_IMPORTS))
          for (const {type, local} of waiting) {
            const call = template.statement.ast`var ${local} = ${WAITING_IMPORTS[type]}(${source})`
            // Packages tell an import from a require by its place.
            statement.insertAfter({...call, loc})
          }
          if (waiting.length === specifiers.length) statement.remove()
        }
      },
    },
  },
})

module.exports = api => {
  const isWeb = api.caller(caller => caller?.platform === 'web')
  if (!isWeb) return {presets: ['babel-preset-expo']}
  return {
    presets: [['babel-preset-expo', {worklets: false, reanimated: false}]],
    plugins: [
      ['react-native-worklets/plugin', workletOptions],
      api.env('test') ? loadAtOnce : waitForAllImports,
    ],
  }
}
