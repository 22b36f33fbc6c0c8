const {spawn} = require('node:child_process')
const {copyPdfWorker, root} = require('./build')

const env = {
  ...process.env,
  BRAND: process.env.BRAND || 'trial',
  CLINIC: process.env.CLINIC || 'http://localhost:4080',
  EXPO_NO_TELEMETRY: '1',
}

const run = (command, ...args) => spawn(command, args, {cwd: root, stdio: 'inherit', env})

copyPdfWorker()
const clinic = run(process.execPath, '--import', 'tsx', '--watch', 'server/index.ts')
run('npx', 'expo', 'start', '--web').on('exit', code => {
  clinic.kill()
  process.exit(code ?? 0)
})
