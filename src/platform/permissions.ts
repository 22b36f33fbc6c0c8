/*
 * Asks the phone for camera or microphone access and turns its answer into one status; a request
 * that throws becomes "unavailable".
 */
import {Camera} from 'expo-camera'
import type {TryRequestPermissions} from './permissions.types'

const requests = {
  CAMERA: Camera.requestCameraPermissionsAsync,
  MICROPHONE: Camera.requestMicrophonePermissionsAsync,
}

export const tryRequestPermissions: TryRequestPermissions = async kind => {
  try {
    const {granted, canAskAgain} = await requests[kind]()
    if (granted) return 'granted'
    return canAskAgain ? 'denied' : 'blocked'
  } catch {
    return 'unavailable'
  }
}
