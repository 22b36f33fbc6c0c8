/**
 * Renders the pictures that must be bitmaps, such as logos, from the drawings beside them:
 * `npx tsx scripts/make-pictures.ts`. Not part of the build; the bitmaps are committed.
 */
import {readdirSync, readFileSync, writeFileSync} from 'node:fs'
import {toPng} from '../server/drawings/png'

const folders = [
  'src/assets/bitmaps',
  'src/assets/img',
  ...readdirSync('brands').map(brand => `brands/${brand}/assets/img`),
]

async function makePictures() {
  for (const folder of folders) {
    for (const file of readdirSync(folder).filter(name => name.endsWith('.svg'))) {
      const svg = readFileSync(`${folder}/${file}`, 'utf8')
      const width = Number(/ width="(\d+)"/.exec(svg)?.[1])
      writeFileSync(`${folder}/${file.replace('.svg', '.png')}`, await toPng(svg, width))
    }
  }
}

makePictures()
