import type {KeyValueStore} from '@/platform/keyValue'

/** A list of texts, each of them once, that outlives the run. */
export function persistedUniqueListFactory(store: KeyValueStore, key: string) {
  const list = (): string[] => {
    try {
      return JSON.parse(store.getString(key) ?? '[]')
    } catch {
      return []
    }
  }
  const save = (texts: string[]) => store.set(key, JSON.stringify(texts))

  return {
    list,
    add: (text: string) => save([...new Set(list()).add(text)]),
    remove: (text: string) => save(list().filter(kept => kept !== text)),
    /** drops the whole list */
    dispose: () => store.remove(key),
  }
}
