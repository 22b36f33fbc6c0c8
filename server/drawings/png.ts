import {readFileSync} from 'node:fs'
import {initWasm, Resvg} from '@resvg/resvg-wasm'

const font = (file: string) =>
  readFileSync(require.resolve(`@expo-google-fonts/montserrat/${file}`))

let ready: Promise<Uint8Array[]> | undefined

/** The app's own font, so that the drawn texts look the same on every machine. */
const prepare = () => {
  ready ??= initWasm(readFileSync(require.resolve('@resvg/resvg-wasm/index_bg.wasm'))).then(() => [
    font('500Medium/Montserrat_500Medium.ttf'),
    font('700Bold/Montserrat_700Bold.ttf'),
  ])
  return ready
}

/** For what must be a picture of dots: photos in base64, story pages, scanned documents. */
export async function toPixels(svg: string, width: number) {
  const fontBuffers = await prepare()
  return new Resvg(svg, {
    fitTo: {mode: 'width', value: width},
    font: {fontBuffers, defaultFontFamily: 'Montserrat'},
  }).render()
}

const drawn = new Map<string, Promise<Uint8Array<ArrayBuffer>>>()

/** Drawn once for each drawing and width. */
export function toPng(svg: string, width: number) {
  const key = `${width} ${svg}`
  const png =
    drawn.get(key) ?? toPixels(svg, width).then(picture => new Uint8Array(picture.asPng()))
  drawn.set(key, png)
  return png
}
