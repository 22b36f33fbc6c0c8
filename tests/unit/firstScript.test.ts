import fs from 'node:fs'
import path from 'node:path'

/** Together as large as all code of the start. The code that needs one of them loads it with `import()`. */
const HEAVY = [
  '@ronradtke/react-native-markdown-display',
  'expo-video',
  'leaflet',
  'pdfjs-dist',
  'react-native-blob-util',
  'react-native-maps',
  'react-native-pdf',
  'react-native-yamap-plus',
  'socket.io-client',
  'supercluster',
  '@/chat/connection',
]

const root = path.join(__dirname, '../..')
const IMPORT =
  /^(?:import|export)(?! type\b)(?:[^'"]*?\sfrom)?\s*['"]([^'"]+)['"]|\brequire\(['"]([^'"]+)['"]\)/gm

const importsOf = (file: string) =>
  Array.from(fs.readFileSync(file, 'utf8').matchAll(IMPORT), ([, name, required]) =>
    String(name ?? required),
  )

/** The file that a bundler would take for this platform; undefined for packages and pictures. */
function toFile(name: string, importer: string, endings: string[]) {
  if (!/^(@\/|\.)/.test(name)) return undefined
  const place = name.startsWith('.')
    ? path.join(path.dirname(importer), name)
    : path.join(root, 'src', name.slice(2))
  return endings
    .flatMap(ending => [place + ending, path.join(place, `index${ending}`)])
    .find(file => fs.existsSync(file))
}

/** Each heavy thing that is loaded with the start, and the way that leads there. */
function findHeavy(endings: string[]) {
  const seen = new Set<string>()
  const ways: string[] = []
  const walk = (file: string, way: string[]) => {
    if (seen.has(file)) return
    seen.add(file)
    const here = [...way, path.relative(root, file)]
    for (const name of importsOf(file)) {
      const isHeavy = HEAVY.some(heavy => name === heavy || name.startsWith(`${heavy}/`))
      const next = toFile(name, file, endings)
      if (isHeavy) ways.push([...here.slice(-4), name].join(' > '))
      else if (next) walk(next, here)
    }
  }
  walk(path.join(root, 'src/app/index.ts'), [])
  expect(seen.size).toBeGreaterThan(200)
  return ways
}

test.each([
  ['browser', ['.web.tsx', '.web.ts', '.tsx', '.ts']],
  ['phone', ['.tsx', '.ts']],
])('nothing heavy is loaded with the start: %s', (_, endings) => {
  expect(findHeavy(endings)).toEqual([])
})
