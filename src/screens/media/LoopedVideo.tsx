import {useEffect} from 'react'
import {useVideoPlayer, VideoView} from '@/primitives/video'

/** Shows what was recorded, over and over. */
export default function LoopedVideo({uri}: {uri: string}) {
  const player = useVideoPlayer(uri, created => {
    created.loop = true
  })
  // In a browser nothing plays before it is rendered.
  useEffect(() => player.play(), [player])
  // The library's browser form has a player type of its own, which its hook doesn't give.
  return <VideoView player={player as never} nativeControls={false} style={{flex: 1}} />
}
