import {useState} from 'react'
import {useAfterPassPin} from '@/session'

/** Opens the app after the PIN. The lock screen goes by itself as soon as the app behind it is ready. */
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
