import {useEffect, useRef} from 'react'
import BUILD_FLAGS from '@/config/constants'
import {onHardwareBack} from '@/platform/back'

/** Answers true when it has taken the press. */
type BackPress = () => boolean | undefined

/** At most one registration for each screen, made only when the screen asks for it. */
export function useBackHandler({onPressBack}: {onPressBack?: BackPress} = {}) {
  const latestOnPressBack = useRef(onPressBack)
  const stopListening = useRef<() => void>(undefined)

  useEffect(() => {
    latestOnPressBack.current = onPressBack
  })

  const tryRemoveBackHandler = () => {
    stopListening.current?.()
    stopListening.current = undefined
  }

  const trySetBackHandler = (handler?: BackPress) => {
    if (!BUILD_FLAGS.IS_ANDROID) return
    tryRemoveBackHandler()
    stopListening.current = onHardwareBack(
      () => (handler ? handler() : latestOnPressBack.current?.()) ?? false,
    )
  }

  useEffect(() => () => stopListening.current?.(), [])

  return {trySetBackHandler, tryRemoveBackHandler}
}
