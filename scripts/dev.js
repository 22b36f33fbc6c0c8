const {spawn} = require('node:child_process')
const os = require('node:os')
const path = require('node:path')
const {copyPdfWorker, root} = require('./build')

const clinicPort = Number(process.env.PORT || 4080)
const appPort = clinicPort + 1

const env = {
  ...process.env,
  BRAND: process.env.BRAND || 'trial',
  CLINIC: process.env.CLINIC || `http://localhost:${clinicPort}`,
  // The clinic serves the app that was last built; here it tells where the one with hot reload is.
  APP_ADDRESS: `http://localhost:${appPort}`,
  // A change in the clinic's own code starts it anew; patients stay signed in.
  KEPT_SESSIONS: path.join(os.tmpdir(), `clinic-sessions-${clinicPort}.json`),
  EXPO_NO_TELEMETRY: '1',
}

const run = (command, ...args) => spawn(command, args, {cwd: root, stdio: 'inherit', env})

copyPdfWorker()
const clinic = run(process.execPath, '--import', 'tsx', '--watch', 'server/index.ts')
run('npx', 'expo', 'start', '--web', '--port', String(appPort)).on('exit', code => {
  clinic.kill()
  process.exit(code ?? 0)
})
