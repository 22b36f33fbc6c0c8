import {useEffect, useRef, useState} from 'react'
import {useChatReads} from '../connection/RestProvider'
import {getActiveRoomIds} from '../store/activeRoom'
import {useChatStore, useChatStoreApi} from '../store/ChatStoreContext'
import type {WireMessage} from '../wire'

const TYPING_PAUSE = 300

const nothingFound = {results: [] as WireMessage[], index: 0, hasFailed: false}

/** The search in the open room. What it finds stays out of the room's own messages. */
export function useChatSearch() {
  const store = useChatStoreApi()
  const {searchMessages} = useChatReads()
  const roomKey = useChatStore(state => state.activeRoomKey)

  const [isSearchVisible, setIsSearchVisible] = useState(false)
  const [searchQuery, setSearchQuery] = useState('')
  const [isSearching, setIsSearching] = useState(false)
  const [found, setFound] = useState(nothingFound)

  /** An answer counts only while its text is still in the search field. */
  const search = useRef({timer: undefined as ReturnType<typeof setTimeout> | undefined, number: 0})
  const dropSearch = () => {
    clearTimeout(search.current.timer)
    search.current.number++
    setIsSearching(false)
  }

  async function findMessages(text: string) {
    const number = search.current.number
    const answer = await searchMessages({...getActiveRoomIds(store.getState()), search: text})
    if (number !== search.current.number) return
    const results = answer?.messages ?? []
    setFound({results, index: results.length ? 0 : -1, hasFailed: !answer})
    setIsSearching(false)
  }

  const handleSearch = (text: string) => {
    dropSearch()
    setIsSearchVisible(true)
    setSearchQuery(text)
    if (!text.trim()) return setFound(nothingFound)
    // Also during the typing pause, or "nothing found" would show before anything was searched.
    setIsSearching(true)
    search.current.timer = setTimeout(() => findMessages(text), TYPING_PAUSE)
  }

  const handleCloseSearch = () => {
    dropSearch()
    setIsSearchVisible(false)
    setSearchQuery('')
    setFound(nothingFound)
  }

  const handleSearchNavigate = (direction: 'prev' | 'next') =>
    setFound(found => {
      const index = direction === 'prev' ? found.index - 1 : found.index + 1
      return found.results[index] ? {...found, index} : found
    })

  /** Shows a result that the patient deletes as deleted. */
  const handleDeleted = ({_id}: Pick<WireMessage, '_id'>) =>
    setFound(found => ({
      ...found,
      results: found.results.map(result =>
        result._id === _id ? {...result, isRevoke: true} : result,
      ),
    }))

  useEffect(() => handleCloseSearch, [roomKey])

  return {
    isSearchVisible,
    setIsSearchVisible,
    /** The results lie over the conversation. */
    isCovering: isSearchVisible && !!searchQuery.trim(),
    searchQuery,
    searchResults: found.results,
    currentSearchIndex: found.index,
    isSearching,
    hasSearchFailed: found.hasFailed,
    handleSearch,
    handleCloseSearch,
    handleSearchNavigate,
    handleDeleted,
  }
}
