const fs = require('node:fs')
const path = require('node:path')
const {BRAND: brand} = require('./settings').settings

const folder = path.join(__dirname, '..', 'brands')

if (!fs.existsSync(path.join(folder, brand, 'build.json'))) {
  throw new Error(`BRAND=${brand} is none of: ${fs.readdirSync(folder).join(', ')}`)
}

/** The brand that this build is for, and its build record. */
module.exports = {brand, build: require(path.join(folder, brand, 'build.json'))}
