const fs = require('node:fs')
const path = require('node:path')

const table = fs.readFileSync(path.join(__dirname, '../src/theme/loadFonts.ts'), 'utf8')

const texts = Array.from(table.matchAll(/([\w-]+)'?: require\('(.+?)'\)/g), ([, family, file]) => [
  family,
  file.replace('@/', './src/'),
])

/** The names that the icon package gives its fonts. */
const icons = Object.entries({ionicons: 'Ionicons', material: 'MaterialIcons'}).map(
  ([family, file]) => [
    family,
    `@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/${file}.ttf`,
  ],
)

const resolve = file =>
  file.startsWith('.') ? file : path.relative(`${__dirname}/..`, require.resolve(file))

/**
 * Built into the Android app. A font that is loaded later needs space for a copy, and a full phone has none.
 * @type {{fontFamily: string, fontDefinitions: [{path: string, weight: number}]}[]}
 */
const fonts = [...texts, ...icons].map(([fontFamily, file]) => ({
  fontFamily,
  // Each family is one file, whatever its strokes. Said otherwise, Android would thicken them again.
  fontDefinitions: [{path: resolve(file), weight: 400}],
}))

module.exports = {fonts}
