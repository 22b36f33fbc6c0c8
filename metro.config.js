const path = require('node:path')
const {getDefaultConfig} = require('expo/metro-config')
const {brand, build} = require('./scripts/brand')
const {settings} = require('./scripts/settings')

const config = getDefaultConfig(__dirname)

// "@/" is the app's own source, "@brand/" the folder of the brand that is being built.
const aliases = {
  '@/': path.join(__dirname, 'src'),
  '@brand/': path.join(__dirname, 'brands', brand),
}

config.resolver.resolveRequest = (context, name, platform) => {
  const alias = Object.keys(aliases).find(prefix => name.startsWith(prefix))
  const target = alias ? path.join(aliases[alias], name.slice(alias.length)) : name
  // The store's toolkit asks for `immer` in two ways, and would get two copies.
  const isESMImport = context.isESMImport || name === 'immer'
  return context.resolveRequest({...context, isESMImport}, target, platform)
}

// Build settings are written into the code, so each set of them needs a cache of its own.
Object.assign(process.env, {
  EXPO_PUBLIC_APP_IDENTIFIER: build.app_identifier,
  EXPO_PUBLIC_BUILD_NUMBER: settings.BUILD_NUMBER,
  EXPO_PUBLIC_CLINIC: settings.CLINIC,
  EXPO_PUBLIC_BUILD_BRANCH: settings.BUILD_BRANCH,
  EXPO_PUBLIC_MAP_TILES: settings.MAP_TILES,
  EXPO_PUBLIC_HAS_GOOGLE_MAPS: String(!!settings.GOOGLE_MAPS_KEY),
})
config.cacheVersion = JSON.stringify(settings)

// A module runs when it is first used, not when the app starts. That shortens the start by a quarter.
config.transformer.getTransformOptions = async () => ({
  transform: {experimentalImportSupport: true, inlineRequires: true},
})

module.exports = config
