import type {WhenLoaded} from './whenLoaded.types'

/**
 * React Native's first style sheet tries rules that not every browser knows. For such an error a browser
 * parses the running script again, which would take a fifth of the start for the whole app.
 */
export const whenLoaded: WhenLoaded = start => queueMicrotask(start)
