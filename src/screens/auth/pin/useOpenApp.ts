import {useState} from 'react'
import {useAfterPassPin} from '@/session'

/** Passes the lock. It goes by itself as soon as everything behind it is ready. */
export function useOpenApp() {
  const afterPassPin = useAfterPassPin()
  const [isOpening, setIsOpening] = useState(false)

  const openApp = async () => {
    setIsOpening(true)
    await afterPassPin()
    setIsOpening(false)
  }

  return {isOpening, openApp}
}
