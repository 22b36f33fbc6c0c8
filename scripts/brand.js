const fs = require('node:fs')
const path = require('node:path')

const folder = path.join(__dirname, '..', 'brands')
const brand = process.env.BRAND || 'ru.brelvant.vistule'

if (!fs.existsSync(path.join(folder, brand, 'build.json'))) {
  throw new Error(`BRAND=${brand} is none of: ${fs.readdirSync(folder).join(', ')}`)
}

/** The brand that this build is for, and its build record. */
module.exports = {brand, build: require(path.join(folder, brand, 'build.json'))}
