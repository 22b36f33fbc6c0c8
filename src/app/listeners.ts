import {addStoryMiddlewareListeners} from '@/screens/stories'
import {addTelemedListeners} from '@/screens/telemed'
import {addApiListeners, addAuthListeners} from '@/session'
import {startListening} from '@/store'
import {tidyCalendarAfterPin} from './push/cancelledVisits'

/** Effects of one action start in this order. */
export function addListeners() {
  addStoryMiddlewareListeners(startListening)
  addApiListeners(startListening)
  addAuthListeners(startListening)
  addTelemedListeners(startListening)
  tidyCalendarAfterPin(startListening)
}
