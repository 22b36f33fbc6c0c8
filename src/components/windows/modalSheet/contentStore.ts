import {type ReactNode, useSyncExternalStore} from 'react'
import {makeObservable} from '@/utils/observable'

/**
 * Contents that components hand over to be rendered at the root. A change renders only the content
 * again, never the component that handed it over.
 */
export function createContentStore() {
  const contents = makeObservable<ReadonlyMap<string, ReactNode>>(new Map())
  const ids = makeObservable<readonly string[]>([])

  return {
    set(id: string, content: ReactNode) {
      contents.set(new Map(contents.get()).set(id, content))
      if (!ids.get().includes(id)) ids.set([...ids.get(), id])
    },
    delete(id: string) {
      const others = new Map(contents.get())
      if (!others.delete(id)) return
      contents.set(others)
      ids.set([...others.keys()])
    },
    useIds: () => useSyncExternalStore(ids.subscribe, ids.get),
    useContent: (id: string) =>
      useSyncExternalStore(contents.subscribe, () => contents.get().get(id)),
  }
}
