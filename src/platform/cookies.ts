import {Networking} from 'react-native'

// React Native has it, but not in its types.
declare module 'react-native' {
  const Networking: {clearCookies: (done: (hadSome: boolean) => void) => void}
}

/** The cookies of the app's requests and of the pages that it shows: the phone keeps one jar for both. */
export const clearCookies = () => new Promise<void>(done => Networking.clearCookies(() => done()))
