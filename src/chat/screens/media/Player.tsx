import {useEventListener} from 'expo'
import {useEffect, useState} from 'react'
import {StyleSheet} from 'react-native'
import {useVideoPlayer, VideoView} from '@/primitives/video'
import {useChatTranslation} from '../../texts/ChatLanguageProvider'
import {ChatText} from '../parts/ChatText'

interface PlayerProps {
  address: string
  onLeaveFullScreen: () => void
}

/** Plays at once, with the device's own controls. */
export function Player({address, onLeaveFullScreen}: PlayerProps) {
  const {t} = useChatTranslation()
  const player = useVideoPlayer(address)
  const [hasFailed, setHasFailed] = useState(false)
  useEventListener(player, 'statusChange', ({status}) => setHasFailed(status === 'error'))
  // In a browser nothing plays before it is rendered.
  useEffect(() => player.play(), [player])

  if (hasFailed) {
    return (
      <ChatText role="alert" style={styles.error}>
        {t('fileError')}
      </ChatText>
    )
  }
  return (
    <VideoView
      // The library's browser form has a player type of its own, which its hook doesn't give.
      player={player as never}
      nativeControls
      contentFit="contain"
      onFullscreenExit={onLeaveFullScreen}
      style={styles.video}
    />
  )
}

const styles = StyleSheet.create({
  video: {width: '100%', height: '100%'},
  error: {color: '#fff'},
})
