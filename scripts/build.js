const {execFileSync} = require('node:child_process')
const crypto = require('node:crypto')
const fs = require('node:fs')
const path = require('node:path')
const {readSettings} = require('./settings')

const root = path.join(__dirname, '..')
const sources = [
  'src',
  'brands',
  'patches',
  'app.config.js',
  'metro.config.js',
  'babel.config.js',
  'package.json',
  'package-lock.json',
]

const filesIn = name =>
  fs.statSync(name).isDirectory()
    ? fs
        .readdirSync(name)
        .sort()
        .flatMap(entry => filesIn(path.join(name, entry)))
    : [name]

/** Changes whenever a build would come out differently. */
function fingerprint(settings) {
  const hash = crypto
    .createHash('sha256')
    .update(JSON.stringify(readSettings({...process.env, ...settings})))
  for (const file of sources.flatMap(source => filesIn(path.join(root, source)))) {
    if (!file.includes('.test.'))
      hash.update(path.relative(root, file)).update(fs.readFileSync(file))
  }
  return hash.digest('hex')
}

/** The reader of PDFs works beside the page; its code is loaded by address, with the first PDF. */
function copyPdfWorker() {
  const worker = require.resolve('pdfjs-dist/build/pdf.worker.min.mjs')
  fs.mkdirSync(path.join(root, 'public'), {recursive: true})
  fs.copyFileSync(worker, path.join(root, 'public', path.basename(worker)))
}

/** What Expo makes of each target. The simulated phone gets the Android app as code that can be read. */
const targets = {
  web: ['--platform', 'web'],
  android: ['--platform', 'android'],
  phone: ['--platform', 'android', '--no-bytecode', '--no-minify'],
}

function build(target, settings) {
  if (target === 'web') copyPdfWorker()
  execFileSync('npx', ['expo', 'export', ...targets[target], '--output-dir', `dist/${target}`], {
    cwd: root,
    stdio: 'inherit',
    env: {
      ...process.env,
      EXPO_OFFLINE: '1',
      EXPO_NO_TELEMETRY: '1',
      NODE_ENV: 'production',
      ...settings,
    },
  })
}

/** Builds into dist/(target), unless what lies there is what would come out. */
function buildIfNeeded(target, settings) {
  const stamp = path.join(root, `dist/${target}.stamp`)
  const wanted = fingerprint(settings)
  if (fs.existsSync(stamp) && fs.readFileSync(stamp, 'utf8') === wanted) return
  fs.rmSync(stamp, {force: true})
  build(target, settings)
  fs.writeFileSync(stamp, wanted)
}

const buildWebIfNeeded = settings => buildIfNeeded('web', settings)

/** The trial brand for the simulated phone, whose network leads this address to the mock server. */
const buildPhoneIfNeeded = () =>
  buildIfNeeded('phone', {BRAND: 'trial', CLINIC: 'http://clinic.example'})

module.exports = {root, build, buildWebIfNeeded, buildPhoneIfNeeded, copyPdfWorker}

if (require.main === module) {
  const target = process.argv[2]
  // What lies in dist/web afterwards isn't what "npm start" built there.
  if (target === 'web') fs.rmSync(path.join(root, 'dist/web.stamp'), {force: true})
  build(target, {})
}
