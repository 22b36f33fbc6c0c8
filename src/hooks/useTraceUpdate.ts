import {useEffect, useRef} from 'react'

/** @spare For development: a breakpoint on the last line shows which properties caused a new rendering. */
export function useTraceUpdate(props: Record<string, unknown>) {
  const previous = useRef(props)

  useEffect(() => {
    const changed = Object.keys({...previous.current, ...props}).filter(
      name => previous.current[name] !== props[name],
    )
    if (changed.length > 0) previous.current = props
  })
}
