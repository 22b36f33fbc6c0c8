/*
 * Shows the image of a message as a thumbnail and opens it in FileViewer when pressed. The
 * message's image goes through useFileSource, and the result feeds both the thumbnail and the
 * viewer. During an upload an overlay with a bar and a percentage lies over the thumbnail, which
 * is disabled until the upload ends or fails.
 */
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {useFileSource} from '@/platform/files'
import {Image} from '@/primitives/image'
import type {ChatMessage} from '../../store/records'
import {useChatTranslation} from '../../texts/ChatLanguageProvider'
import {chatRem} from '../../theme/chatStyles'
import {ChatIcon} from '../parts/ChatIcon'
import {ChatText} from '../parts/ChatText'
import {ChatTouchable} from '../parts/ChatTouchable'
import {FileViewer} from './FileViewer'
import {UploadBar} from './UploadBar'

interface MessageImageProps {
  message: ChatMessage
  /** Offers what can be done with the message. */
  onLongPress?: () => void
}

export function MessageImage({message, onLongPress}: MessageImageProps) {
  const {t} = useChatTranslation()
  const {image, pending, isSendError, uploadProgress, fileSizeBytes} = message
  const source = useFileSource(image)
  // The viewer needs a source as well as this flag, so a press made before there is a source opens
  // it once one arrives.
  const [isOpen, setIsOpen] = useState(false)
  // Compared with undefined so that a progress of 0 already counts as uploading. A send error ends
  // it even if the message is still pending, which makes the thumbnail pressable again. The
  // progress is a fraction: 0.256 is shown as "26%".
  const isUploading = pending && !isSendError && uploadProgress !== undefined

  return (
    <>
      <ChatTouchable
        accessibilityLabel={t('MESSAGE.TYPE.IMAGE')}
        enabled={!isUploading}
        onPress={() => setIsOpen(true)}
        onLongPress={onLongPress}
        style={styles.thumbnail}
      >
        {/* Shows until the picture has loaded, and when it can't be loaded. */}
        <ChatIcon name="image-outline" size={chatRem(32)} color="#fff" />
        <Image source={{uri: source}} contentFit="cover" transition={200} style={styles.picture} />
        {isUploading && (
          <View style={styles.overlay}>
            <View style={styles.bar}>
              <UploadBar uploadProgress={uploadProgress} fileSizeBytes={fileSizeBytes} />
            </View>
            <ChatText style={styles.percent}>{`${Math.round(uploadProgress * 100)}%`}</ChatText>
          </View>
        )}
      </ChatTouchable>
      {isOpen && !!source && (
        <FileViewer kind="image" address={source} onClose={() => setIsOpen(false)} />
      )}
    </>
  )
}

const styles = StyleSheet.create({
  thumbnail: {
    width: chatRem(150),
    height: chatRem(100),
    alignItems: 'center',
    justifyContent: 'center',
    margin: 3,
    borderRadius: chatRem(16),
    overflow: 'hidden',
    backgroundColor: 'rgba(0, 0, 0, 0.15)',
  },
  picture: {position: 'absolute', width: '100%', height: '100%'},
  overlay: {
    position: 'absolute',
    width: '100%',
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    gap: chatRem(4),
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  bar: {width: '70%'},
  percent: {fontSize: chatRem(11), fontWeight: '600', color: '#fff'},
})
