import {SharedObject} from 'expo'

export {useVideoPlayer, type VideoPlayer, VideoView} from 'expo-video'

// In a browser the library's player is built on this class, but leaves it to others to load it.
void SharedObject
