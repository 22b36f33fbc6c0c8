/*
 * Keeps the screen on and controls its rotation; rejections are swallowed, so callers needn't
 * catch them.
 */
import {activateKeepAwakeAsync, deactivateKeepAwake} from 'expo-keep-awake'
import {lockAsync, OrientationLock, unlockAsync} from 'expo-screen-orientation'

const ignore = () => {}

/** Does nothing where the device can't do it. */
export const keepScreenAwake = () => {
  // Releasing goes by tag, so both calls must use the same one.
  const tag = 'call'
  activateKeepAwakeAsync(tag).catch(ignore)
  return () => {
    deactivateKeepAwake(tag).catch(ignore)
  }
}

export const lockPortrait = () => lockAsync(OrientationLock.PORTRAIT_UP).catch(ignore)
export const unlockOrientation = () => unlockAsync().catch(ignore)
