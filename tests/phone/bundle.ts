/** The production bundle as a phone gets it, but for a few places that a test needs. */
import fs from 'node:fs'
import path from 'node:path'
import vm from 'node:vm'

const folder = path.join(__dirname, '../../dist/phone/_expo/static/js/android')

type Change = {why: string; from: string; to: string}

const CHANGES: Change[] = [
  {
    why: 'A flow opens scenes that take long to reach.',
    from: 'var navigationService = {',
    to: 'var navigationService = global.navigationService = {',
  },
]

/** A change that finds no place any more would leave checks behind that can't fail. */
function apply(code: string, {why, from, to}: Change) {
  if (code.split(from).length !== 2) {
    throw new Error(`The bundle has no single place "${from}" any more, and needs one: ${why}`)
  }
  return code.replace(from, () => to)
}

export function readBundle() {
  const [file] = fs.readdirSync(folder)
  const code = fs.readFileSync(path.join(folder, file as string), 'utf8')
  return new vm.Script(CHANGES.reduce(apply, code), {filename: 'bundle.js'})
}
