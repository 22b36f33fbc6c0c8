import {setStringAsync} from 'expo-clipboard'

/** Nothing happens when a browser doesn't allow it. */
export const copyText = (text: string) => setStringAsync(text).catch(() => false)
