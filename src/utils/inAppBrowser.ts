import {makeObservable} from './observable'

const address = makeObservable<string | undefined>(undefined)

/** The page of the web that lies over the app. `InAppBrowser` renders it. */
export const inAppBrowser = {
  open: (next: string) => address.set(next),
  close: () => address.set(undefined),
  getAddress: address.get,
  subscribe: address.subscribe,
}
