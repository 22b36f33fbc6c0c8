import {copyText} from '@/platform/clipboard'
import {tapLightly} from '@/platform/haptics'
import {openLink} from '@/platform/links'
import {isPhoneValid} from '@/utils/phone'
import type {ChatMessage} from '../store/records'
import {useChatTranslation} from '../texts/ChatLanguageProvider'
import {showActionSheet} from '../utils/actionSheet'

/** Does nothing on a device that can't call or send text messages. */
const open = (address: string) => openLink(address).catch(() => {})

interface Bubble {
  text?: string
  isRevoke?: boolean
  currentMessage: ChatMessage
  /** Own messages stand on the right. */
  position: 'left' | 'right'
  onMessageDelete?: (message: ChatMessage) => void
}

export interface BubbleAction {
  id: 'call' | 'sms' | 'copy' | 'delete'
  title: string
  destructive?: boolean
  onPress: () => void
}

/** What a long press on a message offers. */
export function useBubbleActions({
  text,
  isRevoke,
  currentMessage,
  position,
  onMessageDelete,
}: Bubble) {
  const {t} = useChatTranslation()
  const isTextPhoneNumber = !!text && isPhoneValid(text.trim(), 'RU')
  const actions: BubbleAction[] = []

  if (text && !isRevoke) {
    if (isTextPhoneNumber) {
      actions.push(
        {id: 'call', title: t('messageActions.call'), onPress: () => open(`tel:${text}`)},
        {id: 'sms', title: t('messageActions.sms'), onPress: () => open(`sms:${text}`)},
      )
    }
    const copyKey = isTextPhoneNumber ? 'messageActions.copyPhoneNumber' : 'messageActions.copyText'
    actions.push({id: 'copy', title: t(copyKey), onPress: () => copyText(text)})
  }
  if (onMessageDelete && position === 'right' && !isRevoke) {
    actions.push({
      id: 'delete',
      title: t('messageActions.delete'),
      destructive: true,
      onPress: () => onMessageDelete(currentMessage),
    })
  }
  return {actions, isTextPhoneNumber}
}

/** For the phone numbers that `splitByPhones` finds in a text. */
export function usePhoneNumberActions() {
  const {t} = useChatTranslation()
  return {
    showPhoneActions: (phone: string) =>
      showActionSheet({
        options: [
          {text: t('messageActions.call'), onPress: () => open(`tel:${phone}`)},
          {text: t('messageActions.sms'), onPress: () => open(`sms:${phone}`)},
          {text: t('messageActions.copyPhoneNumber'), onPress: () => copyText(phone)},
          {text: t('messageActions.cancel')},
        ],
      }),
  }
}

interface FailedMessage {
  currentMessage: ChatMessage
  onMessageRetry: (message: ChatMessage) => void
  onMessageCancel: (message: ChatMessage) => void
}

/** What can be done about a message that wasn't sent. */
export function useFailedMessageActions({
  currentMessage,
  onMessageRetry,
  onMessageCancel,
}: FailedMessage) {
  const {t} = useChatTranslation()
  return {
    handlePressFailedIndicator() {
      tapLightly()
      showActionSheet({
        title: t('messageActions.sendError.title'),
        message: t('messageActions.sendError.message'),
        options: [
          {
            text: t('messageActions.sendError.retry'),
            onPress: () => onMessageRetry(currentMessage),
          },
          {
            text: t('messageActions.sendError.cancelSend'),
            isDestructive: true,
            onPress: () => onMessageCancel(currentMessage),
          },
          {text: t('messageActions.sendError.close')},
        ],
      })
    },
  }
}
