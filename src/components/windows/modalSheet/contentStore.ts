import {type ReactNode, useSyncExternalStore} from 'react'

/**
 * What components hand over to be drawn at the root. A change redraws only the place that draws it,
 * never the component that handed it over.
 */
export function createContentStore() {
  const contents = new Map<string, ReactNode>()
  const listeners = new Set<() => void>()
  let ids: readonly string[] = []

  const subscribe = (listener: () => void) => {
    listeners.add(listener)
    return () => {
      listeners.delete(listener)
    }
  }
  const tell = () => {
    for (const listener of listeners) listener()
  }

  return {
    set(id: string, content: ReactNode) {
      if (!contents.has(id)) ids = [...ids, id]
      contents.set(id, content)
      tell()
    },
    delete(id: string) {
      if (!contents.delete(id)) return
      ids = ids.filter(other => other !== id)
      tell()
    },
    useIds: () => useSyncExternalStore(subscribe, () => ids),
    useContent: (id: string) => useSyncExternalStore(subscribe, () => contents.get(id)),
  }
}
