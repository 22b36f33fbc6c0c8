import {type ComponentType, type ReactNode, useEffect, useState} from 'react'

interface LateProps {
  /** Stands in its place while the code comes. */
  fallback?: ReactNode
  /** Without a connection a browser can't get the code. Without this function nothing is rendered then. */
  renderFailure?: (retry: () => void) => ReactNode
}

/**
 * A part of the app whose code is loaded when it is first rendered. With React's own `lazy` the whole app
 * disappears when loading fails.
 */
export function lazily<Props extends object>(
  load: () => Promise<{default: ComponentType<Props>}>,
): ComponentType<Props & LateProps> {
  let loaded: ComponentType<Props> | undefined

  // biome-ignore lint/correctness/noComponentHookFactories: called once for each part, like `lazy`.
  return function Late({fallback = null, renderFailure, ...props}: Props & LateProps) {
    const [Part, setPart] = useState(() => loaded)
    const [hasFailed, setHasFailed] = useState(false)

    const read = async () => {
      setHasFailed(false)
      try {
        loaded = (await load()).default
        setPart(() => loaded)
      } catch {
        setHasFailed(true)
      }
    }
    useEffect(() => {
      if (!Part) read()
    }, [])

    if (hasFailed) return renderFailure?.(read) ?? null
    return Part ? <Part {...(props as unknown as Props)} /> : fallback
  }
}
