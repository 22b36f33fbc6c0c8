import type {VideoCallView as View} from './videoCall.types'

/**
 * The place of the video service; none is built in yet. Whoever exports its view here, by `lazily`
 * so that its code comes with the first call, has built it in: the app does the rest.
 */
export const VideoCallView: View = undefined
