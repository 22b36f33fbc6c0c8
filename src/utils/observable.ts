export type Observable<Value> = ReturnType<typeof makeObservable<Value>>

/** One value that any code may set. Listeners hear of changes only. For `useSyncExternalStore`. */
export function makeObservable<Value>(value: Value) {
  const listeners = new Set<(value: Value) => void>()
  return {
    get: () => value,
    set(next: Value) {
      if (next === value) return
      value = next
      for (const listener of listeners) listener(value)
    },
    /** Returns a function that ends the listening. */
    subscribe(listener: (value: Value) => void) {
      listeners.add(listener)
      return () => {
        listeners.delete(listener)
      }
    },
  }
}
