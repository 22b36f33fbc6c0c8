import type {WhenLoaded} from './whenLoaded.types'

/** A phone draws the app as soon as its code has run, so everything must be there by then. */
export const whenLoaded: WhenLoaded = start => start()
