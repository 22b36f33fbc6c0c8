/*
 * Shows a video message as a play icon over two halves, the other side's picture on the left and
 * the user's own on the right. A press sets isOpen, which mounts FileViewer with the address of
 * the film, and its onClose clears the flag again. The pictures come from the store and not from
 * the message, so two films in the same room have the same preview.
 */
import {useState} from 'react'
import {StyleSheet, useWindowDimensions, View} from 'react-native'
import {Image} from '@/primitives/image'
import {selectActiveRoom} from '../../store/activeRoom'
import {useChatStore} from '../../store/ChatStoreContext'
import type {ChatMessage} from '../../store/records'
import {useChatTranslation} from '../../texts/ChatLanguageProvider'
import {chatRem} from '../../theme/chatStyles'
import {findPicture} from '../../utils/rooms'
import {ChatIcon} from '../parts/ChatIcon'
import {ChatTouchable} from '../parts/ChatTouchable'
import {FileViewer} from './FileViewer'

interface MessageVideoProps {
  message: ChatMessage
  onLongPress?: () => void
}

/** A film that somebody has sent, or the recording of a consultation. */
export function MessageVideo({message: {video, messageType}, onLongPress}: MessageVideoProps) {
  const {t} = useChatTranslation()
  // The preview takes 0.7 of the window and at most 400: a window of 390 gives 273, and one of 800
  // gives 400 rather than 560.
  const {width} = useWindowDimensions()
  const [isOpen, setIsOpen] = useState(false)
  // Changes only the label that is read out; a recording looks and opens like any other film.
  const isRecording = messageType === 'video_conference'

  return (
    <>
      <ChatTouchable
        accessibilityLabel={t(isRecording ? 'MESSAGE.TYPE.VIDEO_CONFERENCE' : 'MESSAGE.TYPE.VIDEO')}
        onPress={() => setIsOpen(true)}
        onLongPress={onLongPress}
        style={[styles.preview, {width: Math.min(0.7 * width, 400)}]}
      >
        <BothSides />
        <ChatIcon name="play" size={chatRem(64)} color="#fff" />
      </ChatTouchable>
      {isOpen && !!video && (
        <FileViewer kind="video" address={video} onClose={() => setIsOpen(false)} />
      )}
    </>
  )
}

/** The pictures of both people, since there is none of the film itself. */
function BothSides() {
  const room = useChatStore(selectActiveRoom)
  const own = useChatStore(({userGather, user}) => userGather[user.userId])
  // With either one missing, both halves are left out and the play icon stands on the preview's
  // plain background.
  if (!own || !room) return null
  return (
    <View style={styles.sides}>
      <Side picture={findPicture(room)} style={styles.left} />
      <Side picture={own.avatar} style={styles.right} />
    </View>
  )
}

/**
 * The person icon lies under the picture and shows when there is none. The style passed in is the
 * tint that tells the two halves apart.
 */
function Side({picture, style}: {picture?: string; style: object}) {
  const baseAddress = useChatStore(state => state.baseURLApi)
  return (
    <View style={[styles.side, style]}>
      <View style={styles.circle}>
        <ChatIcon name="person" size={chatRem(40)} color="#fff" />
        {!!picture && (
          <Image
            source={{uri: `${baseAddress}${picture}`}}
            contentFit="cover"
            style={styles.picture}
          />
        )}
      </View>
    </View>
  )
}

/**
 * The sides and the picture are positioned absolutely, which takes them out of the layout. That
 * way the play icon is centred as if it were alone, and the picture covers the person icon instead
 * of standing next to it.
 */
const styles = StyleSheet.create({
  preview: {
    maxWidth: '100%',
    height: chatRem(200),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: chatRem(16),
    overflow: 'hidden',
    backgroundColor: '#3C4250',
  },
  sides: {position: 'absolute', width: '100%', height: '100%', flexDirection: 'row'},
  side: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  left: {backgroundColor: 'rgba(255, 255, 255, 0.25)'},
  right: {backgroundColor: 'rgba(255, 255, 255, 0.1)'},
  circle: {
    width: chatRem(80),
    height: chatRem(80),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: chatRem(40),
    overflow: 'hidden',
    backgroundColor: '#B2B6C2',
  },
  picture: {position: 'absolute', width: '100%', height: '100%'},
})
