/** Pictures that are shown, and pictures that are made smaller. */
import type {View} from '../screen/tree'
import {playExpoModule, SharedObject, SharedRef} from './expoModules'
import {CACHE, hasFile, putFile} from './files'
import {host} from './host'
import {playModule} from './modules'
import {request} from './network'
import {boxOf, findViews, fire, viewOf, whenRendered} from './tree'
import {needSpace, refusal} from './world'

const JPEG = [0xff, 0xd8, 0xff, 0xe0]
const ORIGINAL = {width: 900, height: 600}

type Source = {uri?: string; headers?: Record<string, string>}
const sourceOf = ({props}: View) => [props.source ?? []].flat()[0] as Source | undefined

/** Fetched already; a second picture of the same address needs no connection. */
const cache = new Set<string>()

async function load({uri = '', headers}: Source) {
  if (uri.startsWith('file:') && !hasFile(uri)) throw new Error('FileNotFoundException')
  if (!/^https?:/.test(uri) || cache.has(uri)) return
  const {status} = await request(uri, {headers})
  if (status > 299) throw new Error(`Unexpected code ${status}`)
  cache.add(uri)
}

async function show(view: View) {
  const source = sourceOf(view) as Source
  const tell = (event: string, body?: object) => fire(viewOf(view.tag), event, body)
  tell('topLoadStart')
  try {
    await load(source)
    const details = {...ORIGINAL, url: source.uri, mediaType: 'image/jpeg', isAnimated: false}
    tell('topLoad', {cacheType: 'none', source: details})
    tell('topDisplay')
  } catch (error) {
    host.note('picture failed', `${source.uri}: ${error}`)
    tell('topError', {error: String(error)})
  }
}

// As on a phone, a picture without a size is never loaded.
whenRendered(/^ViewManagerAdapter_ExpoImage$/, show, view => {
  const {width, height} = boxOf(view)
  return width > 0 && height > 0 && sourceOf(view)?.uri ? sourceOf(view) : undefined
})

/** The addresses of the pictures that are on the screen and have been fetched. */
export const shownPictures = () =>
  findViews(/^ViewManagerAdapter_ExpoImage$/)
    .filter(view => boxOf(view).height > 0)
    .map(view => sourceOf(view)?.uri ?? '')
    .filter(uri => cache.has(uri))

const clear = async () => {
  cache.clear()
  return true
}
playExpoModule('ExpoImage', {
  Image: SharedRef,
  prefetch: (addresses: string | string[], _policy: string, headers?: Source['headers']) =>
    Promise.all([addresses].flat().map(uri => load({uri, headers}))).then(
      () => true,
      () => false,
    ),
  clearMemoryCache: clear,
  clearDiskCache: clear,
})
playModule('ImageLoader', {
  getSize: async () => [ORIGINAL.width, ORIGINAL.height],
  getSizeWithHeaders: async () => ORIGINAL,
  prefetchImage: async () => true,
  queryCache: async () => ({}),
  abortRequest() {},
})

class Image extends SharedRef {
  constructor(
    readonly width = ORIGINAL.width,
    readonly height = ORIGINAL.height,
  ) {
    super()
  }
  async saveAsync({format = 'jpeg'}: {format?: string} = {}) {
    needSpace()
    const name = Math.random().toString(36).slice(2)
    const uri = `${CACHE}ImageManipulator/${name}.${format === 'jpeg' ? 'jpg' : format}`
    putFile(uri, JPEG)
    return {uri, width: this.width, height: this.height}
  }
}

class Context extends SharedObject {
  #width = ORIGINAL.width
  constructor(readonly source: string | Image) {
    super()
  }
  resize({width}: {width?: number}) {
    this.#width = width ?? this.#width
    return this
  }
  rotate() {
    return this
  }
  crop() {
    return this
  }
  async renderAsync() {
    if (typeof this.source === 'string' && !hasFile(this.source)) {
      throw refusal('ERR_IMAGE_LOADING_FAILED', `Could not load the image: ${this.source}`)
    }
    return new Image(this.#width, Math.round((this.#width * ORIGINAL.height) / ORIGINAL.width))
  }
}
playExpoModule('ExpoImageManipulator', {
  Context,
  Image,
  manipulate: (source: string | Image) => new Context(source),
})
