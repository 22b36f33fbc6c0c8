import fs from 'node:fs'
import path from 'node:path'

/** From the ground up: a room may use what stands below it or on its own floor, never what stands above. */
const floors = [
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
const floorOf = (room: string) => floors.findIndex(rooms => rooms.includes(room))

const sourceFiles = fs
  .readdirSync(src, {recursive: true, encoding: 'utf8'})
  .filter(file => /\.tsx?$/.test(file) && !/\.test\.tsx?$/.test(file))

/** Types cost nothing at run time and may come from anywhere. What is loaded later counts. */
const IMPORT =
  /(?:^(?:import|export)(?! type)[^'"]*? from |^import |(?<!typeof )\bimport\()'([^']+)'/gm

const importedRooms = (file: string) =>
  Array.from(fs.readFileSync(path.join(src, file), 'utf8').matchAll(IMPORT), match => {
    const name = match[1] as string
    const target = name.startsWith('.') ? path.join(path.dirname(file), name) : name
    return target.replace(/^@\//, '').split('/')[0] as string
  })

test('imports point downwards only', () => {
  const upwards = sourceFiles.flatMap(file => {
    const floor = floorOf(file.split('/')[0] as string)
    return importedRooms(file)
      .filter(room => floorOf(room) > floor)
      .map(room => `${file} uses ${room}`)
  })
  expect(upwards).toEqual([])
})

test('the chat package knows nothing of the app around it but plain functions', () => {
  const outside = sourceFiles
    .filter(file => file.startsWith('chat/'))
    .flatMap(importedRooms)
    .filter(room => room !== 'chat' && floorOf(room) > floorOf('utils'))
  expect(outside).toEqual([])
})
