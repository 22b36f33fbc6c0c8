import type {SceneArguments, SceneParams} from '@/scenes'
import {getMessageKind, type MessageKind, type PushMessage} from '@/store'

type ScenesOfTabs = NonNullable<Extract<SceneParams['HomeStack'], {screen: unknown}>>

/** A number out of a text; nothing when it is none. */
const toNumber = (text?: string) => {
  const number = Number(text || Number.NaN)
  return Number.isFinite(number) ? number : undefined
}

const inTab = (tab: 'HomeStack' | 'MedCardStack', scene: ScenesOfTabs) =>
  [tab, scene] as SceneArguments

const toVisit = ({data}: PushMessage, shouldOpenChatAndJoinConference?: true) => {
  const visitId = toNumber(data?.recordId)
  if (!visitId) return undefined
  const params = {visitId, clinicId: toNumber(data?.clinicId), shouldOpenChatAndJoinConference}
  return inTab('HomeStack', {screen: 'VisitInfo', params})
}

const toRecord = ({data}: PushMessage) => {
  const recordId = toNumber(data?.recordId)
  if (!recordId) return undefined
  const params = {recordId, clinicId: toNumber(data?.clinicId)}
  return inTab('MedCardStack', {screen: 'RecordInfo', params})
}

const toNotification = ({data = {}}: PushMessage) => {
  const {subject, body, type} = data
  const params = {
    subject,
    body,
    type,
    id: toNumber(data.id) ?? 0,
    clinicId: toNumber(data.clinicId),
    recordId: toNumber(data.recordId),
  }
  return inTab('HomeStack', {screen: 'Notification', params})
}

const toInvoice = ({data}: PushMessage) => {
  const clinicId = toNumber(data?.clinicId)
  const id = toNumber(data?.invoiceId)
  const params = {clinicId, invoice: id ? {id, clinicId} : null}
  return inTab('HomeStack', {screen: 'Invoices', params})
}

const toDetails = (notification: PushMessage) =>
  inTab('HomeStack', {screen: 'PushDetails', params: {notification}})

const toChat = ({data}: PushMessage): SceneArguments => [
  'TelemedStack',
  {screen: 'Telemed', params: {openChatId: toNumber(data?.lastSenderChatId) || undefined}},
]

type Press = NonNullable<MessageKind['press']>

const routes: Record<Press, (message: PushMessage) => SceneArguments | undefined> = {
  visit: message => toVisit(message),
  consultation: message => toVisit(message, true),
  record: toRecord,
  notification: toNotification,
  invoices: toInvoice,
  chat: toChat,
  text: toDetails,
}

/** What a pressed message is about; nothing for a kind that leads nowhere. */
export function getRoute(message: PushMessage) {
  const press = getMessageKind(message.data?.messageType)?.press
  return press && routes[press](message)
}
