module.exports = api => {
  const isWeb = api.caller(caller => caller?.platform === 'web')
  if (!isWeb) return {presets: ['babel-preset-expo']}
  return {
    presets: [['babel-preset-expo', {worklets: false, reanimated: false}]],
    // Without its options the plugin puts a copy of each animation's source text into the web app.
    plugins: [
      [
        'react-native-worklets/plugin',
        {omitNativeOnlyData: true, substituteWebPlatformChecks: true},
      ],
    ],
  }
}
