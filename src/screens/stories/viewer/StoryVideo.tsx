/*
 * Plays one film without native controls and follows its props: pause, sound and whether its story
 * is open. The player's events go back through the callbacks, which StoryMedia uses to start the
 * play, report an error or turn the page.
 */
import {useEventListener} from 'expo'
import {useEffect} from 'react'
import {StyleSheet} from 'react-native'
import {useVideoPlayer, type VideoPlayer, VideoView} from '@/primitives/video'

interface StoryVideoProps {
  source: string
  isActive: boolean
  isPaused: boolean
  isSoundOn: boolean
  onLoad: () => void
  onError: () => void
  onEnd: () => void
}

const mute = (player: VideoPlayer, isMuted: boolean) => {
  player.muted = isMuted
}
const rewind = (player: VideoPlayer) => {
  player.currentTime = 0
}

export function StoryVideo({
  source,
  isActive,
  isPaused,
  isSoundOn,
  onLoad,
  onError,
  onEnd,
}: StoryVideoProps) {
  // Silent from the start; the effect below then sets the sound the user has chosen.
  const player = useVideoPlayer(source, created => {
    created.muted = true
  })

  useEventListener(player, 'statusChange', ({status}) => {
    if (status === 'readyToPlay') onLoad()
    if (status === 'error') onError()
  })
  useEventListener(player, 'playToEnd', () => {
    // Only the open story may turn the page.
    if (isActive) onEnd()
  })

  useEffect(() => mute(player, !isSoundOn), [player, isSoundOn])
  useEffect(() => {
    if (isPaused) player.pause()
    else player.play()
  }, [player, isPaused])
  // A story that was left half-way begins anew.
  useEffect(() => {
    // StoryMedia also passes isPaused for an inactive story, so the film waits at its beginning.
    if (!isActive) rewind(player)
  }, [player, isActive])

  return (
    <VideoView
      // The library's browser form has a player type of its own, which its hook doesn't give.
      player={player as never}
      nativeControls={false}
      contentFit="cover"
      style={styles.fill}
    />
  )
}

const styles = StyleSheet.create({fill: {width: '100%', height: '100%'}})
