/**
 * The mock server in a process of its own, for a process has one time zone: the phone may be in another
 * one than the clinic.
 */
import {fork} from 'node:child_process'
import {once} from 'node:events'
import {startClinic} from '../../server'

type Options = {port?: number /** modules that it loads first */; imports?: string[]}

export async function openClinic({port = 0, imports = []}: Options = {}) {
  const clinic = fork(__filename, [String(port)], {
    execArgv: ['tsx', ...imports].flatMap(name => ['--import', name]),
    env: {...process.env, TZ: 'Europe/Moscow'},
  })
  const [address] = await Promise.race([
    once(clinic, 'message'),
    once(clinic, 'exit').then(() => Promise.reject(new Error('The mock server didn’t start'))),
  ])
  return {address: String(address), close: () => clinic.disconnect()}
}

if (require.main === module) {
  // The process ends with the one that has started it.
  process.on('disconnect', () => process.exit())
  startClinic({port: Number(process.argv[2]), webFolder: 'no-web-app'}).then(({address}) =>
    process.send?.(address),
  )
}
