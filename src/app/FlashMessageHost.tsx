import {useSyncExternalStore} from 'react'
import {Guard} from '@/components'
import {flashMessages} from '@/utils/flashMessage'
import {FlashMessage} from './FlashMessage'

/** Draws the flash messages over the whole app. A press puts one away. */
export function FlashMessageHost() {
  const message = useSyncExternalStore(flashMessages.subscribe, flashMessages.getShown)
  return (
    message && (
      <Guard of={message}>
        <FlashMessage message={message} />
      </Guard>
    )
  )
}
