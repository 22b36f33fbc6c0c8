import {useEffect, useEffectEvent, useRef, useState} from 'react'
import {photoLibrary} from '@/platform/photoLibrary'
import type {LibraryItem} from '@/platform/photoLibrary.types'

const PAGE_SIZE = 9

/** The pictures of the device, page by page. */
export function useLibrary(kind?: 'photo' | 'video') {
  const [isAllowed, setIsAllowed] = useState<boolean>()
  const [items, setItems] = useState<LibraryItem[]>()
  const [hasFailed, setHasFailed] = useState(false)
  const place = useRef({
    isReading: false,
    isComplete: false,
    after: undefined as string | undefined,
  })

  const readMore = async () => {
    const {isReading, isComplete, after} = place.current
    if (isReading || isComplete) return
    place.current.isReading = true
    setHasFailed(false)
    try {
      const page = await photoLibrary.readPage({count: PAGE_SIZE, after, kind})
      place.current.after = page.next
      place.current.isComplete = !page.next
      setItems((held = []) => [...held, ...page.items])
    } catch {
      setHasFailed(true)
    }
    place.current.isReading = false
  }

  const open = useEffectEvent(async () => {
    const isGranted = await photoLibrary.requestAccess().catch(() => false)
    setIsAllowed(isGranted)
    if (isGranted) await readMore()
  })
  useEffect(() => {
    open()
  }, [])

  return {isAllowed, items, hasFailed, readMore}
}
