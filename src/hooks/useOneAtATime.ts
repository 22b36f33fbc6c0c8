import {useEffect, useRef} from 'react'
import {useNavigation} from '@/scenes'

/**
 * Lets one action run at a time, and only from a screen that the patient looks at. How the buttons
 * look isn't enough: a second press may come before they are rendered anew, or while the next scene
 * already slides in.
 */
export function useOneAtATime() {
  const navigation = useNavigation()
  const isRunning = useRef(false)
  const isMounted = useRef(false)

  useEffect(() => {
    isMounted.current = true
    return () => {
      isMounted.current = false
    }
  }, [])

  const run = async (action: () => Promise<unknown>) => {
    if (isRunning.current || !navigation.isFocused()) return
    isRunning.current = true
    await action().finally(() => {
      isRunning.current = false
    })
  }

  return {
    run,
    /** False once the screen has gone, or has begun anew for another owner. */
    isStillHere: () => isMounted.current,
  }
}
