import {useState} from 'react'
import {createLookup} from '../store/messages'
import type {ChatMessage} from '../store/records'

type Visible = {viewableItems: {item: Pick<ChatMessage, '_id' | 'createdAt'>}[]}

interface ReadingPlace {
  /** the newest message when the user scrolled up; absent at the newest end */
  lastSeen?: ChatMessage
  /** what has come into view since */
  seenIds: ReadonlySet<string>
}
const newestEnd: ReadingPlace = {seenIds: new Set()}

/** Counts the new messages of the open room that come while the user reads older ones. */
export function useUnreadTracking(messages: ChatMessage[], isScrolledUp: boolean) {
  const [{lastSeen, seenIds}, setPlace] = useState(newestEnd)

  const index = isScrolledUp && lastSeen ? messages.findIndex(createLookup([lastSeen])) : 0
  const newer = messages.slice(0, Math.max(index, 0))
  const reset = () => setPlace(newestEnd)

  return {
    unreadInViewCount: newer.filter(({_id}) => !seenIds.has(_id)).length,
    /** Before it the room draws a line. */
    firstUnreadMessageId: newer.at(-1)?._id,
    onScrolledUp: () => setPlace({lastSeen: messages[0], seenIds: new Set()}),
    onScrolledToBottom: reset,
    /** For the list's news of what can be seen. */
    onViewableItemsChanged: ({viewableItems}: Visible) =>
      setPlace(place => {
        const {lastSeen, seenIds} = place
        // The older ones, which go by while the user reads, don't count and draw nothing anew.
        const ids = viewableItems
          .filter(({item}) => lastSeen && item.createdAt >= lastSeen.createdAt)
          .map(({item}) => item._id)
        if (ids.every(id => seenIds.has(id))) return place
        return {lastSeen, seenIds: new Set([...seenIds, ...ids])}
      }),
    reset,
  }
}
