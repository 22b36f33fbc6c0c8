import {useVideoPlayer, VideoView} from 'expo-video'
import {useState} from 'react'
import {StyleSheet, useWindowDimensions, View} from 'react-native'
import type {ChatMessage} from '../../store/records'
import {useChatTranslation} from '../../texts/ChatLanguageProvider'
import {chatRem} from '../../theme/chatStyles'
import {ChatIcon} from '../parts/ChatIcon'
import {ChatTouchable} from '../parts/ChatTouchable'
import {MediaViewer} from './MediaViewer'

interface MessageVideoProps {
  message: ChatMessage
  onLongPress?: () => void
}

/** A film that somebody has sent, or the recording of a consultation. */
export function MessageVideo({message: {video, messageType}, onLongPress}: MessageVideoProps) {
  const {t} = useChatTranslation()
  const {width} = useWindowDimensions()
  const [isOpen, setIsOpen] = useState(false)
  const isRecording = messageType === 'video_conference'

  return (
    <>
      <ChatTouchable
        accessibilityLabel={t(isRecording ? 'MESSAGE.TYPE.VIDEO_CONFERENCE' : 'MESSAGE.TYPE.VIDEO')}
        onPress={() => setIsOpen(true)}
        onLongPress={onLongPress}
        style={[styles.preview, {width: Math.min(0.7 * width, 400)}]}
      >
        <ChatIcon name="play" size={chatRem(64)} color="#fff" />
      </ChatTouchable>
      <MediaViewer isVisible={isOpen} onClose={() => setIsOpen(false)}>
        {!!video && <Player address={video} />}
      </MediaViewer>
    </>
  )
}

/** Plays at once, with the device's own controls. */
export function Player({address}: {address: string}) {
  const player = useVideoPlayer(address, created => created.play())
  return (
    <View style={styles.player}>
      {/* The library's browser form has a player type of its own, which its hook doesn't give. */}
      <VideoView
        player={player as never}
        nativeControls
        contentFit="contain"
        style={styles.player}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  preview: {
    height: chatRem(160),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: chatRem(16),
    backgroundColor: '#3C4250',
  },
  player: {width: '100%', height: '100%'},
})
