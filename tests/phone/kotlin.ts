/**
 * What the installed Expo packages' native modules have, read from their Kotlin. The simulated phone answers
 * to these names only, so that a call which a phone would refuse is refused here too.
 */
import fs from 'node:fs'
import path from 'node:path'

type ViewDefinition = {props: string[]; events: string[]; functions: string[]}
/** How many arguments a function takes: [at least, at most]. */
type Arguments = [number, number]
export type ModuleDefinition = {
  functions: Record<string, Arguments>
  classes: string[]
  /** by name; a module's first view has none */
  views: Record<string, ViewDefinition>
}

const nodeModules = path.join(__dirname, '../../node_modules')

function kotlinIn(folder: string): string[] {
  if (!fs.existsSync(folder)) return []
  return fs
    .readdirSync(folder, {recursive: true, encoding: 'utf8'})
    .filter(file => file.endsWith('.kt'))
    .map(file => fs.readFileSync(path.join(folder, file), 'utf8'))
}

/** The text between the brace that ends at `start` and its partner. */
function blockAt(source: string, start: number) {
  let depth = 1
  let end = start
  while (depth && end < source.length) {
    if (source[end] === '{') depth++
    if (source[end] === '}') depth--
    end++
  }
  return source.slice(start, end - 1)
}

const blocks = (source: string, opening: RegExp) =>
  [...source.matchAll(opening)].map(match => ({
    match,
    body: blockAt(source, match.index + match[0].length),
  }))

const allNames = (source: string, pattern: RegExp) =>
  [...source.matchAll(pattern)].map(([, name]) => name as string)

/** From "url: Uri, options: Options?, promise: Promise"; the promise is Expo's own. */
function countArguments(parameters: string): Arguments {
  const types = parameters
    .split(/,?\s*\b\w+\s*:(?!:)/)
    .slice(1)
    .map(type => type.trim())
    .filter(type => type !== 'Promise')
  return [types.findLastIndex(type => !type.endsWith('?')) + 1, types.length]
}

/** The body follows in braces, or is named: `AsyncFunction("share", this::share)`. */
const FUNCTION =
  /\b(?:Async)?Function(?:WithoutArgs)?(?:<[^(]*>)?\("(\w+)"(?:\)(?:\s*Coroutine)?\s*\{(?:([^{}]*?)->)?|[^)]*::(\w+)\))/g

function readFunctions(source: string, packageSource: string) {
  const parametersOf = (name: string) =>
    new RegExp(`fun ${name}\\(([^)]*)\\)`).exec(packageSource)?.[1] ?? ''
  return Object.fromEntries(
    [...source.matchAll(FUNCTION)].map(([, name, parameters = '', reference]) => [
      name as string,
      countArguments(reference ? parametersOf(reference) : parameters),
    ]),
  )
}

function readView(source: string, packageSource: string): ViewDefinition {
  // The film's two views share a definition that stands elsewhere.
  const shared = /\b(\w+Component)<\w+>\(\)/.exec(source)?.[1]
  const whole = shared
    ? (blocks(packageSource, new RegExp(`\\.${shared}\\(\\) \\{`, 'g'))[0]?.body ?? '')
    : source
  // Names of events may stand in a list of their own.
  const lists = allNames(whole, /\bEvents\(\s*(\w+)\s*\)/g).flatMap(
    list => new RegExp(`val ${list} = arrayOf\\(([^)]*)\\)`).exec(packageSource)?.[1] ?? [],
  )
  const events = [...allNames(whole, /\bEvents\(([^)]*)\)/g), ...lists]
  return {
    props: allNames(whole, /\bProp(?:Group)?(?:<[^(]*>)?\(\s*"(\w+)"/g),
    events: events.flatMap(list => allNames(list, /"(\w+)"/g)),
    functions: allNames(whole, /\bAsyncFunction(?:<[^(]*>)?\("(\w+)"/g),
  }
}

function readModule(source: string, packageSource: string): ModuleDefinition {
  const classes = blocks(source, /\bClass(?:<(\w+)>)?\((?:"(\w+)"|(\w+)::class)?[^{]*\{/g)
  const views = blocks(source, /\bView\((\w+)::class[^{]*\{/g)
  const own = [...classes, ...views].reduce((rest, {body}) => rest.replace(body, ''), source)
  return {
    functions: readFunctions(own, packageSource),
    classes: classes.map(({match}) => (match[2] ?? match[3] ?? match[1]) as string),
    views: Object.fromEntries(
      views.map(({match, body}, index) => [
        /\bName\("(\w+)"\)/.exec(body)?.[1] ?? (index ? match[1] : ''),
        readView(body, packageSource),
      ]),
    ),
  }
}

export function readExpoModules() {
  const packages = fs.readdirSync(nodeModules).filter(name => name.startsWith('expo'))
  const modules: Record<string, ModuleDefinition> = {}
  for (const name of packages) {
    const files = kotlinIn(path.join(nodeModules, name, 'android/src/main'))
    const packageSource = files.join('\n')
    for (const {body} of files.flatMap(file => blocks(file, /\bModuleDefinition\s*\{/g))) {
      const given = /\bName\((?:"(\w+)"|(\w+))\)/.exec(body)
      const constant =
        given?.[2] && new RegExp(`val ${given[2]}\\b.*= "(\\w+)"`).exec(packageSource)
      const moduleName = given?.[1] ?? (constant ? constant[1] : undefined)
      if (moduleName) modules[moduleName] = readModule(body, packageSource)
    }
  }
  return modules
}
