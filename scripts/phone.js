const {spawn} = require('node:child_process')
const {root, buildPhoneIfNeeded} = require('./build')

buildPhoneIfNeeded()
spawn(process.execPath, ['--import', 'tsx', 'tests/phone/screen/show.ts'], {
  cwd: root,
  stdio: 'inherit',
}).on('exit', code => process.exit(code ?? 0))
