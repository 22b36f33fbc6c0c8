import {useSyncExternalStore} from 'react'
import {Guard} from '@/components'
import {flashMessages} from '@/utils/flashMessage'
import {FlashMessage} from './FlashMessage'

/** Renders the flash messages over the whole app. A press closes the message. */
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
