import {deleteFolder} from '@/platform/files'
import {openedFolder, unsentFolder} from './folders'
import {emptyChatStorages} from './storages'

// The app loads this file at its start: it must never bring along the chat itself.

const listeners = new Set<() => void>()
let count = 0

/** A chat that was opened before the count changed is over. */
export const forgettings = {
  getCount: () => count,
  subscribe(listener: () => void) {
    listeners.add(listener)
    return () => {
      listeners.delete(listener)
    }
  },
}

/** Leaves nothing of the patient's chats: not on the screen, not in memory and not on the device. */
export async function forgetChat() {
  count++
  for (const listener of listeners) listener()
  // The open chat closes first, for it keeps its rooms once more then.
  await new Promise(resolve => setTimeout(resolve))
  await removeKeptChats()
}

export function removeKeptChats() {
  emptyChatStorages()
  return Promise.all([deleteFolder(unsentFolder), deleteFolder(openedFolder)])
}
