/** The server's vocabulary: these values are compared letter for letter. */

export const TIME_DIFF = {PRESENT: 0, PAST: -1, FUTURE: 1} as const

export const CONSULTATION_TYPES = {ONLINE: 'Online', OFFLINE: 'Offline', ALL: 'All'} as const
export type ConsultationType = (typeof CONSULTATION_TYPES)[keyof typeof CONSULTATION_TYPES]

export const NOTIFICATION_TYPES = {
  ALL: 'All',
  NEW_VISIT: 'NewVisit',
  NEW_MMK_RECORD: 'NewMmkRecord',
  NEW_ASSIGNMENTS: 'NewAssignments',
  NEW_DIRECTIONS: 'NewDirections',
  NEW_RECOMMENDATIONS: 'NewRecommendations',
  MMK_REGISTRATION: 'MmkRegistration',
  NEW_INVOICE: 'NewInvoice',
  VISIT_UPDATES: 'VisitUpdates',
  VISIT_CANCELED: 'VisitCancelled',
  MMK_RECORD_CANCELED: 'MmkRecordCancelled',
  ONLINE_CONSULTATION: 'OnlineConsultation',
  ONLINE_CONSULTATION_HAS_BEGUN: 'OnlineConsultationHasBegun',
  INVOICE_PAID: 'InvoicePaid',
  QUESTIONNAIRE: 'Questionnaire',
  OTHER: 'Other',
  CHAT_EVENT: 'ChatEvent',
} as const

export const NOTIFICATION_IMPORTANT_TYPES: readonly string[] = [NOTIFICATION_TYPES.NEW_INVOICE]

export const ASSIGNMENTS_LIST_GROUPS = {
  PAST: 'past',
  CURRENT: 'current',
  FUTURE: 'future',
} as const

/** Where a slot of the intake journal lies against the current time. */
export const ASSIGNMENTS_DATE_TIME_STATES = ASSIGNMENTS_LIST_GROUPS

export const ASSIGNMENTS_INTAKE_STATES = {
  ACTIVE: 'Active',
  CURRENT: 'Current',
  DONE: 'Done',
  SKIPPED: 'Skipped',
  POSTPONED: 'Postponed',
} as const

export const ASSIGNMENTS_INTAKE_FOOD_LINKS = {
  BEFORE: 'До еды',
  DURING: 'Во время еды',
  AFTER: 'После еды',
  NONE: 'none',
} as const

export const ASSIGNMENTS_CREATION_TYPES = {ALL: 'all', MY: 'my', DOCTOR: 'doctor'} as const

const BUILD_FLAGS = {
  IS_PRODUCTION: process.env.NODE_ENV === 'production',
  IS_DEV: process.env.NODE_ENV === 'development',
  IS_TEST: process.env.NODE_ENV === 'test',
  // True in a browser, too: only the `.web` files know that they run in one.
  IS_ANDROID: true as boolean,
  /** @spare There is no app for iPhones. Code for one stands behind this flag. */
  IS_IOS: false as boolean,
}

export default BUILD_FLAGS
