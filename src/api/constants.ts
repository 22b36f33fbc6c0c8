import {CONSULTATION_TYPES} from '@/config/constants'

/** How the app introduces itself when somebody signs in. */
export const SIGN_SOURCE = 'app'

/** @spare The days of the booking calendars, asked for and answered. */
export const API_DATE_FORMAT = 'YYYYMMDD'

/** @spare */
export const NotificationTypeNameEnum = {
  Other: 'Other',
  MmkRegistration: 'MmkRegistration',
  NewVisit: 'NewVisit',
  VisitCancelled: 'VisitCancelled',
  VisitUpdates: 'VisitUpdates',
  NewMmkRecord: 'NewMmkRecord',
  MmkRecordCancelled: 'MmkRecordCancelled',
  OnlineConsultation: 'OnlineConsultation',
  NewAssignments: 'NewAssignments',
  NewDirections: 'NewDirections',
  NewRecommendations: 'NewRecommendations',
  InvoicePaid: 'InvoicePaid',
  NewInvoice: 'NewInvoice',
  Questionnaire: 'Questionnaire',
} as const

/** @spare */
export const TimeSlotsConsultationTypeEnum = {
  Offline: CONSULTATION_TYPES.OFFLINE,
  Online: CONSULTATION_TYPES.ONLINE,
} as const
