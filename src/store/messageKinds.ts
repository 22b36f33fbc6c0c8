import type {NOTIFICATION_TYPES} from '@/config/constants'
import type {IconName} from '@/theme'
import {lookUp} from '@/utils/lookUp'

/** What a push message is about: the `messageType` of its data. */
export const MessageType = {
  NewVisit: 'NewVisit',
  VisitCancelled: 'VisitCancelled',
  VisitUpdates: 'VisitUpdates',
  OnlineConsultation: 'OnlineConsultation',
  MmkRegistration: 'MmkRegistration',
  NewMmkRecord: 'NewMmkRecord',
  MmkRecordCancelled: 'MmkRecordCancelled',
  NewAssignments: 'NewAssignments',
  NewDirections: 'NewDirections',
  NewRecommendations: 'NewRecommendations',
  Questionnaire: 'PushQuestionnaire',
  InvoicePaid: 'InvoicePaid',
  NewInvoice: 'NewInvoice',
  Other: 'Other',
  Newsletter: 'PushNewsletter',
  Important: 'PushImportant',
  Reminder: 'PushReminder',
  ChatEvent: 'ChatEvent',
} as const
export type MessageType = (typeof MessageType)[keyof typeof MessageType]

/** What the server's list of notifications has. Most of it comes as a push message, too. */
type NotificationType = Exclude<
  (typeof NOTIFICATION_TYPES)[keyof typeof NOTIFICATION_TYPES],
  typeof NOTIFICATION_TYPES.ALL
>

export interface MessageKind {
  /** where a pressed push message leads; null for what doesn't come as one */
  press: 'visit' | 'consultation' | 'record' | 'notification' | 'invoices' | 'chat' | 'text' | null
  /** where the button of a notification leads; null where it has none */
  button: 'came' | 'openChat' | 'visit' | 'record' | 'invoice' | null
  /** what the list of notifications shows it under, besides "all" */
  groups: ('online' | 'visits' | 'mmk' | 'recommendations' | 'other')[]
  /** what is read again when such a message comes, besides notifications and invoices */
  changes?: 'appointments' | 'medicalRecords'
  icon?: IconName
  isMarkdown?: boolean
  /** The phone shows only the beginning; the whole text travels in the data. */
  isLong?: boolean
}

const visit: MessageKind = {
  press: 'visit',
  button: 'visit',
  groups: ['visits'],
  changes: 'appointments',
}
const record: MessageKind = {
  press: 'record',
  button: 'record',
  groups: ['mmk'],
  changes: 'medicalRecords',
  icon: 'record_add',
}
const ofDoctor = {press: 'notification', button: 'record'} as const
const text = {press: 'text', button: null} as const

/** All that the app knows of a kind. A new kind needs a word above and a line here. */
export const messageKinds: Record<MessageType | NotificationType, MessageKind> = {
  NewVisit: visit,
  VisitCancelled: visit,
  VisitUpdates: visit,
  OnlineConsultation: {press: 'consultation', button: null, groups: ['online', 'visits']},
  OnlineConsultationHasBegun: {press: null, button: 'came', groups: ['online']},
  MmkRegistration: record,
  NewMmkRecord: record,
  MmkRecordCancelled: record,
  NewAssignments: {...ofDoctor, groups: ['other'], icon: 'pill'},
  NewDirections: {...ofDoctor, groups: ['other'], icon: 'folder'},
  NewRecommendations: {...ofDoctor, groups: ['recommendations'], icon: 'info_square'},
  NewInvoice: {press: 'invoices', button: 'invoice', groups: ['other'], icon: 'credit-card'},
  InvoicePaid: {press: 'invoices', button: null, groups: ['other'], icon: 'credit-card'},
  ChatEvent: {press: 'chat', button: 'openChat', groups: []},
  Questionnaire: {press: null, button: null, groups: ['other']},
  PushQuestionnaire: {...text, groups: [], isMarkdown: true, isLong: true},
  PushNewsletter: {...text, groups: [], isMarkdown: true, isLong: true},
  PushImportant: {...text, groups: [], isMarkdown: true},
  PushReminder: {...text, groups: []},
  Other: {...text, groups: ['other'], isMarkdown: true, isLong: true},
}

/** The kinds that the list of notifications shows under one heading. */
export const listKindsOf = (group: MessageKind['groups'][number]) =>
  Object.entries(messageKinds).flatMap(([type, {groups}]) => (groups.includes(group) ? type : []))

/** Undefined for a kind that is newer than this app. */
export const getMessageKind = (type = ''): MessageKind | undefined => lookUp(messageKinds, type)
