const fs = require('node:fs')
const path = require('node:path')
const {withAndroidManifest} = require('expo/config-plugins')

const table = path.join(__dirname, '../src/screens/clinics/map/routeApps.ts')

/** How the apps are called that may show the way to a clinic. */
const routeSchemes = Array.from(
  fs.readFileSync(table, 'utf8').matchAll(/prefix: ['`]([a-z]+):\/\//g),
  ([, scheme]) => scheme,
).filter(scheme => scheme !== 'https')

/** A phone tells whether it has an app only to those who have named it in their manifest. */
module.exports = config =>
  withAndroidManifest(config, ({modResults, ...mod}) => {
    const {manifest} = modResults
    manifest.queries ??= []
    manifest.queries.push({
      intent: routeSchemes.map(scheme => ({
        action: [{$: {'android:name': 'android.intent.action.VIEW'}}],
        data: [{$: {'android:scheme': scheme}}],
      })),
    })
    return {...mod, modResults}
  })

module.exports.routeSchemes = routeSchemes
