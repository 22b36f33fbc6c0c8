import type {VideoCallView as View} from './videoCall.types'

/** The place of the video service. None is built in yet. */
export const VideoCallView: View = undefined
