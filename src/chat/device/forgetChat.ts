import {deleteFolder} from '@/platform/files'
import {makeObservable} from '@/utils/observable'
import {openedFolder, unsentFolder} from './folders'
import {emptyChatStorages} from './storages'

// The app loads this file at its start: it must never import the chat itself.

/** Counts how often the chats were forgotten. An open chat closes when it changes. */
export const forgettings = makeObservable(0)

/** Leaves nothing of the patient's chats: not on the screen, not in memory and not on the device. */
export async function forgetChat() {
  forgettings.set(forgettings.get() + 1)
  // The open chat must close first, since it saves its rooms when it closes.
  await new Promise(resolve => setTimeout(resolve))
  await removeKeptChats()
}

export function removeKeptChats() {
  emptyChatStorages()
  return Promise.all([deleteFolder(unsentFolder), deleteFolder(openedFolder)])
}
