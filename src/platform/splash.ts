import {hide, preventAutoHideAsync, setOptions} from 'expo-splash-screen'

setOptions({fade: true})

/** The picture that the phone shows while the app loads. A browser has none. */
export const splash = {
  /** Keeps it until `hide`, instead of until the first rendering. */
  keep: () => {
    preventAutoHideAsync()
  },
  hide,
}
