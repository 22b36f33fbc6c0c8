import fs from 'node:fs'
import path from 'node:path'

/** The folders of `src`, the lowest layer first. A folder may import from its own layer and lower ones. */
const layers = [
  ['config', 'assets'],
  ['platform'],
  ['primitives'],
  ['utils'],
  ['storage'],
  ['scenes'],
  ['store'],
  ['i18n'],
  ['api'],
  ['chat'],
  ['session'],
  ['theme', 'hooks', 'components'],
  ['screens'],
  ['navigation'],
  ['app'],
]

const src = path.join(__dirname, '../../src')
const layerOf = (folder: string) => layers.findIndex(folders => folders.includes(folder))

const sourceFiles = fs
  .readdirSync(src, {recursive: true, encoding: 'utf8'})
  .filter(file => /\.tsx?$/.test(file) && !/\.test\.tsx?$/.test(file))

/** Types cost nothing at run time and may come from anywhere. What is loaded later counts. */
const IMPORT =
  /(?:^(?:import|export)(?! type)[^'"]*? from |^import |(?<!typeof )\bimport\()'([^']+)'/gm

const importedFolders = (file: string) =>
  Array.from(fs.readFileSync(path.join(src, file), 'utf8').matchAll(IMPORT), match => {
    const name = match[1] as string
    const target = name.startsWith('.') ? path.join(path.dirname(file), name) : name
    return target.replace(/^@\//, '').split('/')[0] as string
  })

test('imports point downwards only', () => {
  const upwards = sourceFiles.flatMap(file => {
    const layer = layerOf(file.split('/')[0] as string)
    return importedFolders(file)
      .filter(folder => layerOf(folder) > layer)
      .map(folder => `${file} uses ${folder}`)
  })
  expect(upwards).toEqual([])
})

test('the chat package knows nothing of the app around it but plain functions', () => {
  const outside = sourceFiles
    .filter(file => file.startsWith('chat/'))
    .flatMap(importedFolders)
    .filter(folder => folder !== 'chat' && layerOf(folder) > layerOf('utils'))
  expect(outside).toEqual([])
})
