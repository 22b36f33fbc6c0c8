import {chatStorage, readStored} from './storages'

/** Texts by room, and when each was last saved. */
const TEXTS = 'drafts'
const TIMES = 'draftTimestamps'

const read = <Value>(key: string) => readStored<Record<string, Value>>('drafts', key) ?? {}

export const getDraft = (roomKey?: string | null) => read<string>(TEXTS)[roomKey ?? ''] ?? ''

/** 0 without a draft. */
export const getDraftTimestamp = (roomKey?: string | null) =>
  read<number>(TIMES)[roomKey ?? ''] ?? 0

/** A blank text removes the draft. */
export function setDraft(roomKey: string, text: string) {
  const isBlank = !text.trim()
  if (isBlank && !getDraft(roomKey)) return
  const save = (key: string, value: string | number) =>
    chatStorage('drafts').set(
      key,
      JSON.stringify({...read(key), [roomKey]: isBlank ? undefined : value}),
    )
  save(TEXTS, text)
  save(TIMES, Date.now())
}
