import {useState} from 'react'
import {createLookup} from '../store/messages'
import type {ChatMessage} from '../store/records'

type Visible = {viewableItems: {item: Pick<ChatMessage, '_id'>}[]}

/** Counts the new messages of the open room that come while the user reads older ones. */
export function useUnreadTracking(messages: ChatMessage[], isScrolledUp: boolean) {
  /** the newest message when the user scrolled up */
  const [lastSeen, setLastSeen] = useState<ChatMessage>()
  const [seenIds, setSeenIds] = useState<ReadonlySet<string>>(new Set())

  const place = isScrolledUp && lastSeen ? messages.findIndex(createLookup([lastSeen])) : 0
  const newer = messages.slice(0, Math.max(place, 0))

  const reset = () => {
    setLastSeen(undefined)
    setSeenIds(new Set())
  }

  return {
    unreadInViewCount: newer.filter(({_id}) => !seenIds.has(_id)).length,
    /** Before it the room draws a line. */
    firstUnreadMessageId: newer.at(-1)?._id,
    onScrolledUp: () => setLastSeen(messages[0]),
    onScrolledToBottom: reset,
    /** For the list's news of what can be seen. */
    onViewableItemsChanged: ({viewableItems}: Visible) =>
      setSeenIds(seen => {
        const unseen = viewableItems.map(({item}) => item._id).filter(id => !seen.has(id))
        return unseen.length ? new Set([...seen, ...unseen]) : seen
      }),
    reset,
  }
}
