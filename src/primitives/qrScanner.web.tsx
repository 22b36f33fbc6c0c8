import {useEffect, useEffectEvent, useRef} from 'react'
import {View} from 'react-native'
import type {QrCamera, QrScannerProps, ScannedCode} from './qrScanner.types'

const LOOK_INTERVAL = 200

const openCamera = () =>
  navigator.mediaDevices.getUserMedia({video: {facingMode: {ideal: 'environment'}}})

const loadDetector = async () => {
  const {BarcodeDetector} = await import('qr/decode.js')
  return new BarcodeDetector()
}

const closeCamera = (stream: MediaStream) => {
  for (const track of stream.getTracks()) track.stop()
}

export const qrCamera: QrCamera = {
  // A page served without encryption has no such devices. Any camera will do here.
  isPresent: async () => {
    const devices = (await navigator.mediaDevices?.enumerateDevices()) ?? []
    return devices.some(({kind}) => kind === 'videoinput')
  },
  requestAccess: async () => {
    try {
      closeCamera(await openCamera())
      return true
    } catch {
      return false
    }
  },
}

/** Expo's own scanner loads its reader from another site and mistakes where codes are. */
export function QrScanner({onScan, style}: QrScannerProps) {
  const video = useRef<HTMLVideoElement>(null)
  const tell = useEffectEvent(onScan)

  useEffect(() => {
    const player = video.current
    if (!player) return
    const stream = openCamera()
    stream.then(picture => {
      player.srcObject = picture
    })
    const detector = loadDetector()
    const timer = setInterval(async () => {
      if (player.readyState < player.HAVE_CURRENT_DATA) return
      const [code] = await (await detector).detect(player)
      if (code) tell({text: code.rawValue, bounds: toPlace(code.boundingBox, player)})
    }, LOOK_INTERVAL)

    return () => {
      clearInterval(timer)
      stream.then(closeCamera)
    }
  }, [])

  return (
    <View style={style}>
      <video ref={video} autoPlay muted playsInline style={filling} />
    </View>
  )
}

const filling = {width: '100%', height: '100%', objectFit: 'cover'} as const

/** The picture covers the whole player, so that two of its edges may lie outside. */
function toPlace(box: DOMRectReadOnly, player: HTMLVideoElement): ScannedCode['bounds'] {
  const {videoWidth, videoHeight, clientWidth, clientHeight} = player
  const scale = Math.max(clientWidth / videoWidth, clientHeight / videoHeight)
  return {
    x: (clientWidth - videoWidth * scale) / 2 + box.x * scale,
    y: (clientHeight - videoHeight * scale) / 2 + box.y * scale,
    width: box.width * scale,
    height: box.height * scale,
  }
}
