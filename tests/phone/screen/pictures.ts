import fs from 'node:fs'
import path from 'node:path'

const root = path.join(__dirname, '../../..')
const folders = ['src', 'brands', 'node_modules/@react-navigation/elements/lib/module/assets']

/** The name that the Android build gives to a picture of the app. */
const resourceName = (file: string) =>
  file
    .replace(/(@[\d.]+x)?\.\w+$/, '')
    .toLowerCase()
    .replace(/\//g, '_')
    .replace(/[^a-z0-9_]/g, '')
    .replace(/^assets_/, '')

const resources = new Map(
  folders.flatMap(folder =>
    fs
      .readdirSync(path.join(root, folder), {recursive: true, encoding: 'utf8'})
      .filter(file => /\.(png|jpe?g|webp|gif)$/.test(file))
      .map(file => path.join(folder, file))
      .map(file => [resourceName(file), path.join(root, file)]),
  ),
)

/** A photo of the simulated phone's own has no picture in it: a plain tile stands for it. */
const PHOTO = Buffer.from(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 3 2"><path fill="#9bd" d="M0 0h3v2H0z"/><path fill="#586" d="M0 2 1 .8l.7.7.4-.3L3 2z"/></svg>',
)

/** What the phone shows there: a picture of the app's own, of the clinic's or of the phone's. */
export async function readPicture(uri: string, headers: Record<string, string>) {
  if (/^https?:/.test(uri)) {
    const answer = await fetch(uri, {headers})
    return {
      bytes: Buffer.from(await answer.arrayBuffer()),
      type: answer.headers.get('content-type'),
    }
  }
  const file = resources.get(uri)
  return file
    ? {bytes: fs.readFileSync(file), type: `image/${path.extname(file).slice(1)}`}
    : {bytes: PHOTO, type: 'image/svg+xml'}
}
