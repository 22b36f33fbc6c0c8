const {execFileSync, spawnSync} = require('node:child_process')

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable']

const onPath = name => {
  const {status, stdout} = spawnSync('sh', ['-c', `command -v ${name}`], {encoding: 'utf8'})
  return status === 0 ? stdout.trim() : undefined
}

const find = () => process.env.CHROMIUM || names.map(onPath).find(Boolean)

const canInstall = () => process.getuid?.() === 0 && onPath('apt-get')

/** Where the browser for the tests is. Debian's own is installed when that is allowed. */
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
    'The browser flows need Chromium or Chrome. Install one, or name it: CHROMIUM=/path/to/it',
  )
}
