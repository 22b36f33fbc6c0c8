import {addApiListeners, addAuthListeners} from '@/session'
import {startListening} from '@/store'

/** Effects of one action start in this order. */
export function addListeners() {
  addApiListeners(startListening)
  addAuthListeners(startListening)
}
