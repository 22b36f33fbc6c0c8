/** One value that the app's root draws and any code may set. For `useSyncExternalStore`. */
export function makeObservable<Value>() {
  let value: Value | undefined
  const listeners = new Set<() => void>()
  return {
    get: () => value,
    set: (next: Value | undefined) => {
      value = next
      for (const listener of listeners) listener()
    },
    subscribe: (listener: () => void) => {
      listeners.add(listener)
      return () => {
        listeners.delete(listener)
      }
    },
  }
}
