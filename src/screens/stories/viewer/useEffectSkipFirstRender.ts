import {type DependencyList, useEffect, useRef} from 'react'

/** Runs the action after each render that changed it or one of the values, except after the first one. */
export function useEffectSkipFirstRender(action: () => unknown, values: DependencyList) {
  const isFirstRender = useRef(true)

  useEffect(() => {
    if (isFirstRender.current) isFirstRender.current = false
    else action()
  }, [action, ...values])
}
