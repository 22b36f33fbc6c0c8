import type {SceneArguments, SceneParams} from '@/scenes'
import type {PushMessage} from '@/store'
import {lookUp} from '@/utils/lookUp'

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

/** By the kind of message, as the server writes it. */
const routes: Record<string, (message: PushMessage) => SceneArguments | undefined> = {
  NewVisit: message => toVisit(message),
  VisitCancelled: message => toVisit(message),
  VisitUpdates: message => toVisit(message),
  OnlineConsultation: message => toVisit(message, true),
  MmkRegistration: toRecord,
  NewMmkRecord: toRecord,
  MmkRecordCancelled: toRecord,
  NewAssignments: toNotification,
  NewDirections: toNotification,
  NewRecommendations: toNotification,
  InvoicePaid: toInvoice,
  NewInvoice: toInvoice,
  PushQuestionnaire: toDetails,
  PushNewsletter: toDetails,
  PushImportant: toDetails,
  PushReminder: toDetails,
  Other: toDetails,
  ChatEvent: toChat,
}

/** What a pressed message is about; nothing for a kind that leads nowhere. */
export const getRoute = (message: PushMessage) =>
  lookUp(routes, message.data?.messageType ?? '')?.(message)
