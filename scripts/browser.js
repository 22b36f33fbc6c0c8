const {execFileSync, spawnSync} = require('node:child_process')

const names = [
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
  // On a Mac
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
]

const onPath = name => {
  const {status, stdout} = spawnSync('sh', ['-c', `command -v '${name}'`], {encoding: 'utf8'})
  return status === 0 ? stdout.trim() : undefined
}

const find = () => process.env.CHROMIUM || names.map(onPath).find(Boolean)

/** Root works in a container or on a machine for checks. Nobody's own machine gets a package unasked. */
const canInstall = () => process.getuid?.() === 0 && onPath('apt-get')

/** Where the browser for the tests is. A fresh container gets its distribution's own. */
module.exports.findBrowser = () => {
  const browser = find()
  if (browser) return browser
  if (canInstall()) {
    console.log('No browser found: installing chromium')
    const options = {stdio: 'inherit', env: {...process.env, DEBIAN_FRONTEND: 'noninteractive'}}
    execFileSync('apt-get', ['update', '-qq'], options)
    execFileSync(
      'apt-get',
      ['install', '-y', '-qq', '--no-install-recommends', 'chromium'],
      options,
    )
    const installed = find()
    if (installed) return installed
  }
  throw new Error(
    'The tests need Chromium or Chrome. Install it (sudo apt install chromium), or name it: CHROMIUM=/path/to/it',
  )
}
