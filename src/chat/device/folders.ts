import {cacheFolder, keptFolder} from '@/platform/files'

export const unsentFolder = `${keptFolder}chat/`
/** Documents of the server lie here while they are looked at, and longer when the app ends before. */
export const openedFolder = `${cacheFolder}chat/`
