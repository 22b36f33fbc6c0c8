const {spawn} = require('node:child_process')
const {root, buildPhoneIfNeeded} = require('./build')

buildPhoneIfNeeded()
spawn(process.execPath, ['--import', 'tsx', 'tests/phone/screen/show.ts'], {
  cwd: root,
  stdio: 'inherit',
  // The clinics' own. The app works with the time zone in which it runs.
  env: {TZ: 'Europe/Moscow', ...process.env},
}).on('exit', code => process.exit(code ?? 0))
