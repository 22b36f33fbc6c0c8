/*
 * Draws one chat message as a bubble with its picture, video, document, text, time and ticks. A
 * long press on the media or the content opens one shared action sheet, and a press on the content
 * opens the document, if there is one. The ending of the document's address decides whether it
 * opens in FileViewer or outside the chat. The fields pending, isSendError and uploadProgress
 * steer the rest: the upload bar, the clock or tick, and the mark beside a message that failed.
 */
import dayjs from 'dayjs'
import {useState} from 'react'
import {View} from 'react-native'
import {openOutside} from '@/utils/openAddress'
import {useBubbleActions, useFailedMessageActions} from '../../hooks'
import type {ChatMessage} from '../../store/records'
import {useChatTranslation} from '../../texts/ChatLanguageProvider'
import {useChatTheme} from '../../theme/ChatThemeProvider'
import {chatRem, createChatStylesHook} from '../../theme/chatStyles'
import {showActionSheet} from '../../utils/actionSheet'
import {FileViewer} from '../media/FileViewer'
import {MessageImage} from '../media/MessageImage'
import {MessageVideo} from '../media/MessageVideo'
import {UploadBar} from '../media/UploadBar'
import {ChatIcon} from '../parts/ChatIcon'
import {ChatText} from '../parts/ChatText'
import {ChatTouchable} from '../parts/ChatTouchable'
import {useScaledSizes} from '../textScale/TextScaleProvider'
import {LinkedText} from './LinkedText'

export interface MessageBubbleProps {
  message: ChatMessage
  isOwn: boolean
  onMessageDelete: (message: ChatMessage) => void
  onMessageRetry: (message: ChatMessage) => void
  onMessageCancel: (message: ChatMessage) => void
}

export function MessageBubble({message, isOwn, ...actions}: MessageBubbleProps) {
  const {t} = useChatTranslation()
  const styles = useStyles()
  const sizes = useScaledSizes()
  const {isRevoke, document, image, video, isSendError} = message
  // A revoked message shows a fixed notice instead of its own text. A missing text becomes an
  // empty one, and then no LinkedText is drawn.
  const text = isRevoke ? t('MESSAGE.REVOKED') : (message.text ?? '')
  const [isDocumentOpen, setIsDocumentOpen] = useState(false)

  const {actions: menu} = useBubbleActions({
    text,
    isRevoke,
    currentMessage: message,
    position: isOwn ? 'right' : 'left',
    onMessageDelete: actions.onMessageDelete,
  })
  // Stays undefined when the message has no actions, so a long press doesn't bring up a sheet with
  // nothing but Cancel.
  const showMenu = menu.length
    ? () =>
        showActionSheet({
          options: [
            ...menu.map(({title, destructive, onPress}) => ({
              text: title,
              isDestructive: destructive,
              onPress,
            })),
            {text: t('messageActions.cancel')},
          ],
        })
    : undefined

  const kind = getDocumentKind(document)
  // Runs only when there is a kind, and so an address. The fallback to an empty string is there
  // for the type alone.
  const openDocument = () => {
    if (kind === 'other') openOutside(document ?? '')
    else setIsDocumentOpen(true)
  }

  // The content is pressable as a whole only for a document that is no longer pending. It takes
  // hasLinks because the text inside may hold links with presses of their own. FileViewer is
  // mounted only while it is open.
  return (
    <View style={[styles.row, isOwn && styles.ownRow]}>
      {isOwn && isSendError && <FailedMessageIndicator message={message} {...actions} />}
      <View style={[styles.bubble, isOwn ? styles.own : styles.others]}>
        {!!image && <MessageImage message={message} onLongPress={showMenu} />}
        {!!video && <MessageVideo message={message} onLongPress={showMenu} />}
        <ChatTouchable
          hasLinks
          accessibilityRole={kind ? 'button' : 'none'}
          onPress={kind && !message.pending ? openDocument : undefined}
          onLongPress={showMenu}
          style={styles.content}
        >
          <DocumentCard message={message} isOwn={isOwn} />
          {!!text && (
            <LinkedText
              text={text}
              withAddresses={!document}
              style={[sizes.message, isOwn && styles.ownText, isRevoke && styles.revoked]}
            />
          )}
          <View style={styles.foot}>
            <ChatText style={[sizes.time, isOwn ? styles.ownTime : styles.time]}>
              {dayjs(message.createdAt).format('HH:mm')}
            </ChatText>
            {isOwn && !isRevoke && <Ticks message={message} />}
          </View>
        </ChatTouchable>
      </View>
      {isDocumentOpen && !!document && kind && kind !== 'other' && (
        <FileViewer kind={kind} address={document} onClose={() => setIsDocumentOpen(false)} />
      )}
    </View>
  )
}

/**
 * Goes by the ending alone, in capitals or not: "Report.PDF" gives 'pdf', "scan.jpeg" 'image',
 * "clip.mov" 'video' and "notes.docx" 'other'. Undefined means that there is no document, whereas
 * 'other' means one without a viewer here.
 */
function getDocumentKind(address?: string) {
  if (!address) return undefined
  if (/\.pdf$/i.test(address)) return 'pdf'
  if (/\.(jpe?g|png|gif)$/i.test(address)) return 'image'
  return /\.(mov|mpeg)$/i.test(address) ? 'video' : 'other'
}

/** Above the file's name: what it is, and how far it has been sent. */
function DocumentCard({message, isOwn}: Pick<MessageBubbleProps, 'message' | 'isOwn'>) {
  const {colors} = useChatTheme()
  const styles = useStyles()
  const {text, document, image, pending, isSendError, uploadProgress, fileSizeBytes} = message
  // Compared with undefined because a progress of 0 is already an upload. A failed message loses
  // its bar even if it is still pending.
  const isUploading = !!pending && !isSendError && uploadProgress !== undefined
  // A document that couldn't be sent still shows as one.
  const unsent = pending && message.messageType === 'file' ? text : undefined
  // Until there is an address, the file name in the text decides: a pending "result.pdf" already
  // has its PDF label.
  const isPdf = getDocumentKind(document || unsent) === 'pdf'
  // Plain messages get no card. Without a document or an unsent file, only a running upload that
  // has no image goes on, to show its bar.
  if (!document && !unsent && (!isUploading || !!image)) return null
  const color = isOwn ? '#fff' : colors.basedBlue
  return (
    <View style={styles.document}>
      <View style={styles.documentHead}>
        <ChatIcon name="document-text" size={chatRem(24)} color={color} />
        {isPdf && <ChatText style={[styles.documentLabel, {color}]}>PDF</ChatText>}
      </View>
      {isUploading && <UploadBar uploadProgress={uploadProgress} fileSizeBytes={fileSizeBytes} />}
    </View>
  )
}

/** A clock while it waits, one tick when the server has it, two when it was read. */
function Ticks({message: {pending, isSendError, received, sent}}: {message: ChatMessage}) {
  const {colorsLightTheme} = useChatTheme()
  // The mark beside the bubble already tells of the failure.
  if (isSendError) return null
  // The order matters: pending wins over received, so a message still waiting shows the clock. One
  // that is neither pending nor sent gets no icon, even if received is set.
  const name = pending ? 'time-outline' : received ? 'checkmark-done' : 'checkmark'
  return pending || sent ? (
    <ChatIcon name={name} size={chatRem(14)} color={colorsLightTheme.extraLightBlue} />
  ) : null
}

function FailedMessageIndicator({
  message,
  onMessageRetry,
  onMessageCancel,
}: Pick<MessageBubbleProps, 'message' | 'onMessageRetry' | 'onMessageCancel'>) {
  const {t} = useChatTranslation()
  const styles = useStyles()
  // The hook makes one press handler out of the message and the two callbacks, so the choice
  // between retrying and cancelling isn't made in this component.
  const {handlePressFailedIndicator} = useFailedMessageActions({
    currentMessage: message,
    onMessageRetry,
    onMessageCancel,
  })
  return (
    <ChatTouchable
      accessibilityLabel={t('messageActions.sendError.title')}
      hitSlop={8}
      onPress={handlePressFailedIndicator}
      style={styles.failed}
    >
      <ChatIcon name="alert-outline" size={chatRem(13)} color={FAILED} />
    </ChatTouchable>
  )
}

/** The same in the light and the dark theme. */
const FAILED = '#E53935'

/**
 * Media lie in the bubble without padding, so overflow has to cut them to its round corners. Text
 * and time on an own bubble take their colours from the light theme in both themes.
 */
const useStyles = createChatStylesHook((colors, colorsLightTheme) => ({
  row: {flexDirection: 'row', alignItems: 'center', gap: chatRem(8), marginVertical: chatRem(2)},
  ownRow: {justifyContent: 'flex-end'},
  failed: {
    width: chatRem(19),
    height: chatRem(19),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: chatRem(10),
    borderWidth: 1,
    borderColor: FAILED,
  },
  bubble: {maxWidth: '80%', borderRadius: chatRem(20), overflow: 'hidden'},
  own: {backgroundColor: colors.basedBlue},
  others: {backgroundColor: colors.extraLightBlue},
  content: {paddingVertical: chatRem(6), paddingHorizontal: chatRem(12)},
  ownText: {color: colorsLightTheme.white},
  revoked: {fontStyle: 'italic'},
  foot: {flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: chatRem(4)},
  time: {color: colors.darkGrey},
  ownTime: {color: colorsLightTheme.extraLightBlue},
  document: {
    minWidth: chatRem(120),
    gap: chatRem(6),
    marginVertical: chatRem(4),
  },
  documentHead: {flexDirection: 'row', alignItems: 'center', gap: chatRem(8)},
  documentLabel: {fontSize: chatRem(14), fontWeight: '600'},
}))
