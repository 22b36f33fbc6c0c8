/** Starts the app in a context of its own, and plays there what a phone has beneath it. */
import fs from 'node:fs'
import path from 'node:path'
import vm from 'node:vm'
import {buildSync} from 'esbuild'
import {readBundle} from './bundle'
import {readExpoModules} from './kotlin'
import type {Device} from './native'
import type {Host} from './native/host'
import {fontFiles} from './screen/fonts'

const root = path.join(__dirname, '../..')
const readJson = (file: string) =>
  JSON.parse(fs.readFileSync(path.join(root, 'node_modules', file), 'utf8'))

function once<Value>(make: () => Value) {
  let made: {value: Value} | undefined
  return () => {
    made ??= {value: make()}
    return made.value
  }
}

const getBundle = once(readBundle)
const getExpoModules = once(readExpoModules)
const getNativeSide = once(() => {
  const {outputFiles} = buildSync({
    entryPoints: [path.join(__dirname, 'native/index.ts')],
    bundle: true,
    write: false,
    target: 'node20',
    sourcemap: 'inline',
  })
  return new vm.Script(outputFiles[0]?.text ?? '', {filename: 'native.js'})
})

type Given = Omit<Host, 'expoModules' | 'nitroVersion' | 'workletFlags' | 'fonts' | 'openRuntime'>

const openRuntime = () => vm.runInContext('globalThis', vm.createContext({}))

export function startApp(given: Given): Device {
  const host: Host = {
    ...given,
    expoModules: getExpoModules(),
    nitroVersion: readJson('react-native-nitro-modules/package.json').version,
    workletFlags: {
      ...readJson('react-native-worklets/src/featureFlags/staticFlags.json'),
      ...readJson('react-native-reanimated/src/featureFlags/staticFlags.json'),
    },
    fonts: fontFiles.map(({family}) => family),
    openRuntime,
  }
  const context = vm.createContext({host, TextEncoder, btoa, atob})
  getNativeSide().runInContext(context)
  process.env.TZ = context.device.world.timeZone
  getBundle().runInContext(context)
  context.device.startActivity()
  return context.device
}
