import type {WhenLoaded} from './whenLoaded.types'

/** A phone renders the app as soon as its code has run, so the app must have started by then. */
export const whenLoaded: WhenLoaded = start => start()
