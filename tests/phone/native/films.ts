/** Films. A player that was released must not be used again; on a phone that ends the app. */

import {playExpoModule, SharedObject} from './expoModules'
import {hasFile} from './files'
import {request} from './network'
import {refusal} from './world'

type Source = {uri?: string; headers?: Record<string, string>} | null
const LENGTH = 4

class VideoPlayer extends SharedObject {
  playing = false
  status = 'idle'
  currentTime = 0
  duration = 0
  muted = false
  loop = false
  #isReleased = false

  constructor(source: Source) {
    super()
    this.replace(source)
  }
  replace(source: Source) {
    this.#mustLive()
    if (source?.uri) this.#load(source).catch(error => this.#turn('error', {message: `${error}`}))
  }
  async replaceAsync(source: Source) {
    this.replace(source)
  }
  async #load(source: NonNullable<Source>) {
    const {uri = '', headers} = source
    this.#turn('loading')
    const isThere = /^https?:/.test(uri)
      ? (await request(uri, {headers})).status < 300
      : hasFile(uri)
    if (!isThere) throw new Error('A playback exception has occurred: Source error')
    this.duration = LENGTH
    this.#turn('readyToPlay')
    this.emit('sourceLoad', {duration: LENGTH, videoSource: source, availableVideoTracks: []})
  }
  #turn(status: string, error?: object) {
    if (this.#isReleased) return
    const oldStatus = this.status
    this.status = status
    this.emit('statusChange', {status, oldStatus, error})
  }
  #mustLive() {
    if (!this.#isReleased) return
    throw refusal('ERR_USING_RELEASED_SHARED_OBJECT', 'The player was already released')
  }
  #setPlaying(isPlaying: boolean) {
    this.#mustLive()
    if (this.playing === isPlaying) return
    this.playing = isPlaying
    this.emit('playingChange', {isPlaying, oldIsPlaying: !isPlaying})
  }
  play() {
    this.#setPlaying(true)
  }
  pause() {
    this.#setPlaying(false)
  }
  seekBy() {}
  replay() {}
  release() {
    this.#isReleased = true
  }
}

playExpoModule('ExpoVideo', {
  VideoPlayer,
  isPictureInPictureSupported: () => false,
})
