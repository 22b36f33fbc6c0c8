const {spawn} = require('node:child_process')
const {root, buildWebIfNeeded} = require('./build')

// "page": the app talks to the server that it was loaded from, so any brand comes to the mock server.
const settings = {BRAND: process.env.BRAND || 'trial', CLINIC: process.env.CLINIC || 'page'}

buildWebIfNeeded(settings)
spawn(process.execPath, ['--import', 'tsx', 'server/index.ts'], {
  cwd: root,
  stdio: 'inherit',
  env: {...process.env, ...settings},
}).on('exit', code => process.exit(code ?? 0))
