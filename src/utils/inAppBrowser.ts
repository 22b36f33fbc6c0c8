let address: string | undefined
const listeners = new Set<() => void>()

function show(next: string | undefined) {
  address = next
  for (const listener of listeners) listener()
}

/** The page of the web that lies over the app. `InAppBrowser` draws it. */
export const inAppBrowser = {
  open: (next: string) => show(next),
  close: () => show(undefined),
  getAddress: () => address,
  subscribe: (listener: () => void) => {
    listeners.add(listener)
    return () => {
      listeners.delete(listener)
    }
  },
}
