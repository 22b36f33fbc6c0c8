/*
 * Learns the answer by opening a real media stream for the wanted device.
 */
import type {TryRequestPermissions} from './permissions.types'

const constraints = {CAMERA: {video: true}, MICROPHONE: {audio: true}}

export const tryRequestPermissions: TryRequestPermissions = async kind => {
  try {
    const stream = await navigator.mediaDevices.getUserMedia(constraints[kind])
    // Only the answer was wanted; a running track would keep the device in use.
    for (const track of stream.getTracks()) track.stop()
    return 'granted'
  } catch (error) {
    return error instanceof DOMException && error.name === 'NotAllowedError'
      ? 'denied'
      : 'unavailable'
  }
}
