/*
 * Builds pictures as SVG text from an icon name, and for the coloured ones a seed. Each exported
 * function sets a canvas size and stacks layers in painting order: background, icon, then any
 * words. Nothing is kept between calls, and the icon file is read again for each picture.
 */
import {readFileSync} from 'node:fs'

const COLORS = [
  ['#3E7CB1', '#81C3D7'],
  ['#3C8D7D', '#A7D7B8'],
  ['#7A6BB5', '#C9B8E8'],
  ['#C7656B', '#F2B5A0'],
  ['#C98A3A', '#F3D08B'],
  ['#4A5F7E', '#9DB4C9'],
] as const

const svg = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}">${content}</svg>`

/** One of the icon set's drawings, centred at a point. */
function icon(name: string, x: number, y: number, size: number, color: string) {
  // The space before d in the pattern keeps an id attribute from matching. Icons are drawn on a
  // 24-unit grid: size 56 at 48, 48 gives corner 20 20 and scale 56 / 24.
  const file = readFileSync(require.resolve(`@mdi/svg/svg/${name}.svg`), 'utf8')
  const path = / d="([^"]+)"/.exec(file)?.[1]
  const corner = `${x - size / 2} ${y - size / 2}`
  return `<path transform="translate(${corner}) scale(${size / 24})" fill="${color}" d="${path}"/>`
}

const background = (seed: number, width: number, height: number) => {
  // With six pairs, seed 8 takes index 2. A negative seed may find no pair and then gets the
  // first.
  const [from, to] = COLORS[seed % COLORS.length] ?? COLORS[0]
  return `<defs><linearGradient id="g" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs>
  <rect width="${width}" height="${height}" fill="url(#g)"/>
  <g fill="#fff" opacity=".12"><circle cx="${width * 0.9}" cy="${height * 0.12}" r="${width * 0.35}"/><circle cx="${width * 0.05}" cy="${height * 0.95}" r="${width * 0.3}"/></g>`
}

export const specialityIcon = (name: string) =>
  svg(96, 96, `<rect width="96" height="96" fill="#EAF6F4"/>${icon(name, 48, 48, 56, '#08746D')}`)

export const specialityCard = (name: string, seed: number) =>
  svg(400, 400, background(seed, 400, 400) + icon(name, 200, 200, 230, '#FFFFFF'))

export const promoPicture = (name: string, seed: number) =>
  svg(1200, 640, background(seed, 1200, 640) + icon(name, 820, 330, 420, '#FFFFFF'))

export type StoryPage = {icon: string; title: string; text: string}

export const storyPreview = (name: string, seed: number) =>
  svg(200, 200, background(seed, 200, 200) + icon(name, 100, 100, 110, '#FFFFFF'))

export function storyPicture({icon: name, title, text}: StoryPage, seed: number) {
  const lines = (words: string, length: number, size: number, top: number, weight: number) =>
    wrap(words, length)
      .map(
        (line, index) =>
          `<text x="150" y="${top + index * size * 1.3}" font-family="Montserrat" font-size="${size}" font-weight="${weight}" fill="#fff">${line}</text>`,
      )
      .join('')
  // Must use the same 15 as the title drawn below. Each title line takes about 120 (92 * 1.3), so
  // after two lines the text starts at 1080 + 240 + 30 = 1350.
  const titleLines = wrap(title, 15).length
  return svg(
    1080,
    1920,
    background(seed, 1080, 1920) +
      icon(name, 540, 620, 520, '#FFFFFF') +
      lines(title, 15, 92, 1080, 700) +
      lines(text, 27, 50, 1080 + titleLines * 120 + 30, 500),
  )
}

/**
 * Breaks at spaces only, so a word over the limit stays whole. Empty text still gives one line.
 */
function wrap(text: string, length: number) {
  const lines: string[] = ['']
  for (const word of text.split(' ')) {
    const longer = `${lines.at(-1)} ${word}`.trim()
    if (longer.length > length) lines.push(word)
    else lines[lines.length - 1] = longer
  }
  return lines
}
