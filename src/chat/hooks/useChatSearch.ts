import {useEffect, useRef, useState} from 'react'
import {useChatReads} from '../connection/RestProvider'
import {getActiveRoomIds} from '../store/activeRoom'
import {useChatStore, useChatStoreApi} from '../store/ChatStoreContext'
import type {WireMessage} from '../wire'

const TYPING_PAUSE = 300

const nothingFound = {results: [] as WireMessage[], index: 0}

/** The search in the open room. What it finds stays out of the room's own messages. */
export function useChatSearch() {
  const store = useChatStoreApi()
  const {searchMessages} = useChatReads()
  const roomKey = useChatStore(state => state.activeRoomKey)

  const [isSearchVisible, setIsSearchVisible] = useState(false)
  const [searchQuery, setSearchQuery] = useState('')
  const [isSearching, setIsSearching] = useState(false)
  const [found, setFound] = useState(nothingFound)

  /** An answer counts only for the text that stands there when it comes. */
  const search = useRef({timer: undefined as ReturnType<typeof setTimeout> | undefined, number: 0})
  const dropSearch = () => {
    clearTimeout(search.current.timer)
    search.current.number++
    setIsSearching(false)
  }

  async function findMessages(text: string) {
    const number = search.current.number
    const ids = getActiveRoomIds(store.getState())
    if (!ids) return
    setIsSearching(true)
    const answer = await searchMessages({...ids, search: text})
    if (number !== search.current.number) return
    const results = answer?.messages ?? []
    setFound({results, index: results.length ? 0 : -1})
    setIsSearching(false)
  }

  const handleSearch = (text: string) => {
    dropSearch()
    setIsSearchVisible(true)
    setSearchQuery(text)
    if (text.trim()) search.current.timer = setTimeout(() => findMessages(text), TYPING_PAUSE)
    else setFound(nothingFound)
  }

  const handleCloseSearch = () => {
    dropSearch()
    setIsSearchVisible(false)
    setSearchQuery('')
    setFound(nothingFound)
  }

  const handleSearchNavigate = (direction: 'prev' | 'next') =>
    setFound(({results, index}) => {
      const next = direction === 'prev' ? index - 1 : index + 1
      return results[next] ? {results, index: next} : {results, index}
    })

  useEffect(() => handleCloseSearch, [roomKey])

  return {
    isSearchVisible,
    setIsSearchVisible,
    searchQuery,
    searchResults: found.results,
    currentSearchIndex: found.index,
    isSearching,
    handleSearch,
    handleCloseSearch,
    handleSearchNavigate,
  }
}
