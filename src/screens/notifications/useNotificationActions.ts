import {useAppInfo} from '@/api'
import type {NotificationItem} from '@/api/schema'
import brandConfig from '@/config/brandConfig'
import {type PlainTranslationKey, useTranslation} from '@/i18n'
import {type NotificationParams, useNavigation} from '@/scenes'
import {getMessageKind, type MessageKind, openChat, useAppDispatch} from '@/store'

export interface NotificationAction {
  title: string
  /** Whether the notification's card shows the button. Its page always does. */
  isButtonVisible: boolean
  onPress: (notification: Partial<NotificationItem>) => void
}

type ActionKind = NonNullable<MessageKind['button']>

const TITLES: Record<ActionKind, PlainTranslationKey> = {
  came: 'notificationActions.came',
  openChat: 'notificationActions.goToChats',
  visit: 'notificationActions.details',
  record: 'notificationActions.details',
  invoice: 'notificationActions.newInvoice',
}

/** A visit or a record can't be opened without its id. */
const NEEDS_RECORD: ActionKind[] = ['visit', 'record']

/** Where a notification leads to. */
export function useNotificationActions() {
  const {t} = useTranslation()
  const {appInfo} = useAppInfo()
  const navigation = useNavigation()
  const dispatch = useAppDispatch()
  const openDoctorsChat = (doctor?: number) => void dispatch(openChat({doctor}))

  const openLastChat = ({params}: Partial<NotificationItem>) =>
    openDoctorsChat(Number(params?.lastSenderChatId) || undefined)

  const openInvoice = ({recordId, clinicId}: Partial<NotificationItem>) => {
    const ownPage = brandConfig.custom_payment_web_props
    if (ownPage) return navigation.navigate('PaymentWeb', ownPage)
    const invoice = recordId ? {id: recordId, clinicId} : null
    navigation.navigate('Invoices', {paymentStatus: 'Unpaid', invoice})
  }

  const presses: Record<ActionKind, NotificationAction['onPress']> = {
    came: openLastChat,
    openChat: openLastChat,
    visit: ({recordId: visitId, clinicId}) => {
      if (visitId) navigation.navigate('VisitInfo', {visitId, clinicId})
    },
    record: ({recordId, clinicId, doctorId}) => {
      if (recordId) {
        navigation.navigate('RecordInfo', {recordId, clinicId, doctorId: doctorId ?? undefined})
      }
    },
    invoice: openInvoice,
  }

  /** None where there is nothing to open. */
  const getAction = ({
    type,
    recordId,
  }: Partial<NotificationItem>): NotificationAction | undefined => {
    const kind = getMessageKind(type)?.button
    if (!kind || (NEEDS_RECORD.includes(kind) && !recordId)) return undefined
    return {
      title: t(TITLES[kind]),
      isButtonVisible: kind === 'came' || (kind === 'invoice' && !!appInfo?.isPaymentsEnabled),
      onPress: presses[kind],
    }
  }

  return {
    getAction,
    openDoctorsChat,
    goToNotification: (notification: NotificationParams) =>
      navigation.push('Notification', notification),
  }
}
