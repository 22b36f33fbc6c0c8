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
    /** The room shows a divider before it. */
    firstUnreadMessageId: newer.at(-1)?._id,
    onScrolledUp: () => setPlace({lastSeen: messages[0], seenIds: new Set()}),
    onScrolledToBottom: reset,
    /** The list calls this when other messages come into view. */
    onViewableItemsChanged: ({viewableItems}: Visible) =>
      setPlace(place => {
        const {lastSeen, seenIds} = place
        // Older messages, which the user scrolls past, don't count and cause no rendering.
        const ids = viewableItems
          .filter(({item}) => lastSeen && item.createdAt >= lastSeen.createdAt)
          .map(({item}) => item._id)
        if (ids.every(id => seenIds.has(id))) return place
        return {lastSeen, seenIds: new Set([...seenIds, ...ids])}
      }),
    reset,
  }
}
