import {deleteFolder} from '@/platform/files'
import {makeObservable} from '@/utils/observable'
import {openedFolder, unsentFolder} from './folders'
import {emptyChatStorages} from './storages'

// The app loads this file at its start: it must never bring along the chat itself.

/** A chat that was opened before the count changed is over. */
export const forgettings = makeObservable(0)

/** Leaves nothing of the patient's chats: not on the screen, not in memory and not on the device. */
export async function forgetChat() {
  forgettings.set(forgettings.get() + 1)
  // The open chat closes first, for it keeps its rooms once more then.
  await new Promise(resolve => setTimeout(resolve))
  await removeKeptChats()
}

export function removeKeptChats() {
  emptyChatStorages()
  return Promise.all([deleteFolder(unsentFolder), deleteFolder(openedFolder)])
}
