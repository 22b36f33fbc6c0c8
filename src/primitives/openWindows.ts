import {useEffectEvent, useLayoutEffect} from 'react'
import {noteOtherButtons} from './secondTap'

const closers = new Set<() => void>()

/** For a window that lies above the whole app. */
export function useOpenWindow(isVisible: boolean, onBack: () => void) {
  const close = useEffectEvent(onBack)
  // Before all effects: in one of them, a message that has waited for the PIN closes the windows.
  useLayoutEffect(() => {
    if (!isVisible) return
    const closeThis = () => close()
    closers.add(closeThis)
    return () => {
      closers.delete(closeThis)
      // What the window has covered comes to the finger.
      noteOtherButtons()
    }
  }, [isVisible])
}

/** Closes them all as the phone's Back button would, the newest first. */
export function closeWindows() {
  for (const close of [...closers].reverse()) close()
}
