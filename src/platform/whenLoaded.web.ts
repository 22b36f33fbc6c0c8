import type {WhenLoaded} from './whenLoaded.types'

/**
 * The toolkit's first style sheet tries rules that not every browser knows. For such an error a
 * browser reads anew each script that is just running; the whole app would take it a fifth of the start.
 */
export const whenLoaded: WhenLoaded = start => queueMicrotask(start)
