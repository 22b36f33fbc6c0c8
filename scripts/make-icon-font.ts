/**
 * Draws the app's icon font from open outlines: `npx tsx scripts/make-icon-font.ts`.
 * Not part of the build; the font is committed.
 */
import {readFileSync, writeFileSync} from 'node:fs'
import {Readable} from 'node:stream'
import {text} from 'node:stream/consumers'
import {type IconName, iconGlyphs} from '../src/theme/iconGlyphs'

const SVGIcons2SVGFontStream = require('svgicons2svgfont')
const svg2ttf = require('svg2ttf')

/** A drawing of the open set, enlarged about the middle of its field of 24 by 24. */
function open(name: string, scale: number) {
  const file = readFileSync(require.resolve(`@mdi/svg/svg/${name}.svg`), 'utf8')
  const outline = / d="([^"]+)"/.exec(file)?.[1]
  return `<path transform="translate(12 12) scale(${scale}) translate(-12 -12)" d="${outline}"/>`
}

/** The set leaves a margin around things; here they fill the field. */
const thing = (name: string, scale = 1.1) => open(name, scale)
/** The set draws signs smaller than things, but screens show them in small sizes. */
const sign = (name: string, scale = 1.4) => open(name, scale)

const chevron = (turn: number, scale = 1) =>
  `<path transform="rotate(${turn} 12 12) translate(12 12) scale(${scale}) translate(-12 -12)"
    d="M6.6 19.2 13.7 12 6.6 4.8 8.4 3l9 9-9 9Z"/>`

const FORK = {
  width: 7,
  path: 'M0 2h1.6v6h1.1V2h1.6v6h1.1V2H7v6.5c0 1.8-1 3-2.4 3.4V22H2.4V11.9C1 11.5 0 10.3 0 8.5Z',
}
const KNIFE = {width: 4, path: 'M4 2v20H1.8v-7.5H0V7c0-2.8 1.6-5 4-5Z'}
const PILL = {
  width: 5.6,
  path: 'M2.8 6.5a2.8 2.8 0 0 1 2.8 2.8v5.4a2.8 2.8 0 0 1-5.6 0V9.3a2.8 2.8 0 0 1 2.8-2.8ZM1.5 12v2.7a1.3 1.3 0 0 0 2.6 0V12Z',
}

/** A pill before, between or after fork and knife. */
function meal(...parts: (typeof FORK)[]) {
  const gap = 1.8
  let x = (24 - parts.reduce((sum, part) => sum + part.width + gap, -gap)) / 2
  return parts
    .map(({width, path}) => {
      const placed = `<path transform="translate(${x} 0)" d="${path}"/>`
      x += width + gap
      return placed
    })
    .join('')
}

const drawings: Record<IconName, string> = {
  arrowDown: sign('arrow-down', 1.3),
  add: sign('plus'),
  appointment: thing('clipboard-pulse-outline'),
  appStoreDownload: thing('tray-arrow-down'),
  'arrow-circle': thing('arrow-right-circle-outline'),
  arrowDownSharp: chevron(90),
  arrowDownSmall: chevron(90, 0.65),
  arrowLeftSharp: chevron(180),
  arrowRightSharp: chevron(0),
  'back-arrow': sign('arrow-left', 1.3),
  bell: thing('bell-outline', 1.05),
  calendar: thing('calendar-month-outline'),
  'chat-attachment': thing('paperclip'),
  'chat-download-arrow-down': sign('arrow-down', 1.3),
  'chat-message-not-sent-claim-mark': sign('exclamation-thick', 1.15),
  'chat-send-arrow-up': sign('arrow-up', 1.3),
  'check-circle': thing('check-circle'),
  check: sign('check', 1.25),
  'clock-circle': thing('clock'),
  clock: thing('clock-outline'),
  'close-circle': thing('close-circle'),
  close: sign('close'),
  'credit-card': thing('credit-card-outline'),
  docPhoto: thing('doctor'),
  'exclamation-circle': thing('alert-circle-outline'),
  faceid: thing('face-recognition', 1),
  filter: thing('tune-variant'),
  filter2: thing('filter-outline'),
  folder: thing('folder-outline'),
  'food-link-after': meal(FORK, KNIFE, PILL),
  'food-link-before': meal(PILL, FORK, KNIFE),
  'food-link-during': meal(FORK, PILL, KNIFE),
  heart: thing('heart'),
  home: thing('home-outline'),
  info: thing('information-outline'),
  info_square: thing('information-box-outline'),
  'list-search': thing('text-search'),
  'map-with-placeholder': thing('map-marker-radius-outline'),
  'message-check': thing('message-check-outline'),
  metro: thing('subway-variant'),
  minus: sign('minus'),
  online: thing('video-outline'),
  'pencil-edit': thing('pencil-outline'),
  phone: thing('phone-outline'),
  pill: thing('pill'),
  pin: thing('map-marker-outline'),
  plus: sign('plus'),
  'online-visit': thing('video'),
  plusSquared: thing('plus-box-outline'),
  profile: thing('account-outline'),
  'profile-head-edit-user': thing('account-edit-outline'),
  'profile-head-qr': thing('qrcode'),
  record_add: thing('text-box-plus-outline'),
  repair: thing('wrench-outline'),
  'sort-asc': thing('sort-ascending'),
  'sort-desc': thing('sort-descending'),
  star: thing('star-outline'),
  'star-filled': thing('star'),
  'status-warning': thing('alert-outline'),
  telemed: thing('video-plus-outline'),
  'tm-audio-muted': thing('volume-off'),
  'tm-camera': thing('video-outline'),
  'tm-chat': thing('message-text-outline'),
  'tm-hangup': thing('phone-hangup', 1),
  'tm-mic-muted': thing('microphone-off'),
  touchid: thing('fingerprint'),
  'volume-off': thing('volume-off'),
  'volume-on': thing('volume-high'),
}

async function makeFont() {
  const font = new SVGIcons2SVGFontStream({
    fontName: 'icomoon',
    fontHeight: 1024,
    descent: 64,
    normalize: true,
    log: () => {},
  })
  for (const [name, drawing] of Object.entries(drawings)) {
    const svg = `<svg viewBox="0 0 24 24" width="24" height="24">${drawing}</svg>`
    const unicode = [String.fromCodePoint(iconGlyphs[name as IconName])]
    font.write(Object.assign(Readable.from([svg]), {metadata: {name, unicode}}))
  }
  font.end()
  // A fixed date: the same drawings give the same file.
  const ttf = svg2ttf(await text(font), {ts: 0})
  writeFileSync('src/assets/fonts/icomoon.ttf', ttf.buffer)
}

makeFont()
