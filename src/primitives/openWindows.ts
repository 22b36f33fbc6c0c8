import {useEffectEvent, useLayoutEffect} from 'react'
import {noteOtherButtons, noteWindow} from './secondTap'

const closers = new Set<() => void>()

/** Registers a window that lies above the whole app, so that `closeWindows` can close it. */
export function useOpenWindow(isVisible: boolean, onBack: () => void) {
  const close = useEffectEvent(onBack)
  // Before all effects: in one of them, a message that has waited for the PIN closes the windows.
  useLayoutEffect(() => {
    if (!isVisible) return
    // Until the phone shows the window, taps still reach the buttons beneath. They mustn't let the next one
    // count in the window.
    noteWindow()
    const closeThis = () => close()
    closers.add(closeThis)
    return () => {
      closers.delete(closeThis)
      // The buttons beneath the window can be pressed now.
      noteOtherButtons()
    }
  }, [isVisible])
}

/** Closes all windows as the phone's Back button would, the newest first. */
export function closeWindows() {
  for (const close of [...closers].reverse()) close()
}
