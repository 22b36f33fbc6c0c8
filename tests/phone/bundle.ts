/** The production bundle as a phone gets it, but for a way into its scenes. */
import fs from 'node:fs'
import path from 'node:path'
import vm from 'node:vm'

const folder = path.join(__dirname, '../../dist/phone/_expo/static/js/android')

/** Flows open scenes with it that take long to reach. */
const NAVIGATION = 'var navigationService = {'

export function readBundle() {
  const [file] = fs.readdirSync(folder)
  const parts = fs.readFileSync(path.join(folder, file as string), 'utf8').split(NAVIGATION)
  if (parts.length !== 2) throw new Error(`The bundle has no single place "${NAVIGATION}"`)
  const code = parts.join('var navigationService = global.navigationService = {')
  return new vm.Script(code, {filename: 'bundle.js'})
}
