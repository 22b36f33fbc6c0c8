const {spawnSync} = require('node:child_process')
const {findBrowser} = require('./browser')
const {root} = require('./build')
const {checkNativeProject} = require('./nativeProject')

const env = {...process.env, BRAND: 'trial', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1'}

async function run(command, settings = {}) {
  const {status} = spawnSync(command, {
    cwd: root,
    shell: true,
    stdio: 'inherit',
    env: {...env, ...settings},
  })
  if (status !== 0) throw new Error(`failed: ${command}`)
}

const steps = {
  // First, or a missing browser would be told only after all other steps.
  'a browser for the tests': async () => console.log(findBrowser()),
  'lint and format': () => run('npm run lint'),
  types: () => run('npm run typecheck'),
  'unit tests': () => run('npm run test:unit'),
  'Android bundle of the product': () =>
    run('npm run build:android', {BRAND: 'ru.brelvant.vistule'}),
  'native project of the product': () => checkNativeProject('ru.brelvant.vistule'),
  'end-to-end tests on a simulated phone': () => run('npm run test:phone'),
  'end-to-end tests in a browser': () => run('npm run test:web'),
}

async function runSteps(wanted) {
  const chosen = Object.entries(steps).filter(([name]) => name.includes(wanted))
  if (!chosen.length) throw new Error(`"${wanted}" is none of: ${Object.keys(steps).join(', ')}`)
  for (const [name, step] of chosen) {
    const start = Date.now()
    console.log(`\n=== ${name}`)
    await step().catch(error => {
      console.error(`\n${name}: ${error.message}`)
      process.exit(1)
    })
    console.log(`=== ${name}: ${Math.round((Date.now() - start) / 1000)} s`)
  }
}

runSteps(process.argv.slice(2).join(' '))
