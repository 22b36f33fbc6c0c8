import {type KeyValueStore, openKeyValueStore} from '@/platform/keyValue'
import {readJson} from '../utils/readJson'

const IDS = {
  drafts: 'zel-chat-drafts',
  unsent: 'zel-chat-failed-messages',
  rooms: 'zel-chat-state',
} as const
type Name = keyof typeof IDS

const opened: Partial<Record<Name, KeyValueStore>> = {}

/** What the chat keeps on the device. When the device is full, the chat goes on without. */
export function chatStorage(name: Name): KeyValueStore {
  opened[name] ??= openKeyValueStore(IDS[name])
  return opened[name]
}

export const emptyChatStorages = () => {
  for (const name of Object.keys(IDS) as Name[]) chatStorage(name).clearAll()
}

/** Nothing when the key is missing or its text can't be read. */
export const readStored = <Data extends object>(name: Name, key: string) =>
  readJson<Data>(chatStorage(name).getString(key) ?? '')
