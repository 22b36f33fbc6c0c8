export interface Container<State> {
  getState: () => State
  /** Returns what ends the listening. */
  subscribe: (listener: () => void) => () => void
}

/** Holds one immutable record. Listeners hear of a new record only. */
export function createContainer<State>(initial: State) {
  const listeners = new Set<() => void>()
  let state = initial

  const container: Container<State> = {
    getState: () => state,
    subscribe(listener) {
      listeners.add(listener)
      return () => {
        listeners.delete(listener)
      }
    },
  }
  const setState = (next: State) => {
    if (next === state) return
    state = next
    for (const listener of listeners) listener()
  }
  return {container, setState}
}
