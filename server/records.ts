import type {
  DoctorInfo,
  InvoiceService,
  MmkListEntry,
  NotificationItem,
  NotificationSettingItem,
  ParsedUserAgent,
  TemporaryKeyStatus,
  UserInfo,
  VisitCustomCheckResult,
  VisitKind,
} from '@/api/schema'
import type {Speciality} from './data/specialities'

/** The hours of one doctor or cabinet at one branch: a row of the doctors' list. */
export type Schedule = {
  doctor: DoctorInfo
  specialities: Speciality[]
  visitKinds: VisitKind[]
  /** absent while the doctor is away */
  hours?: {from: number; to: number}
  worksDaily?: boolean
  /** how many of a hundred times others have taken */
  load: number
  /** what the patient is told before booking */
  admission?: VisitCustomCheckResult
}

/** A visit that a patient has booked; `toVisit` tells it to the app. */
export type BookedVisit = {
  id: number
  schedule: Schedule
  kind: VisitKind
  start: Date
  isCancelled?: boolean
  isPaid?: boolean
  hasCome?: boolean
  /** the online consultation has taken place */
  hasTalked?: boolean
  comment?: string
  contactPhone?: string
  /** the referral that the visit was booked by */
  directionId?: number
  invoiceAskedAt?: number
}

export type Invoice = {
  id: number
  clinicId?: number
  number: string
  date: Date
  isPaid: boolean
  canBePaid: boolean
  servs: InvoiceService[]
  visitId?: number
  /** held while somebody is about to pay */
  blockKey?: string
  blockedUntil?: number
  paymentKey?: string
}

export type MedicalRecord = {
  id: number
  clinicId?: number
  typeId: number
  title: string
  date: Date
  schedule?: Schedule
  /** lines of the documents */
  text: string
  files: RecordFile[]
  rating?: number
}
export type RecordFile = {
  id: number
  name: string
  extension: string
  isLost?: boolean
  /** of a PDF: one when absent */
  pages?: number
  /** how long it takes to arrive */
  seconds?: number
}

/** A doctor's referral to another one; the app calls it a direction. */
export type Referral = {
  id: number
  clinicId: number
  kind: VisitKind
  doctorName: string
  issued: Date
  /** days from today; absent: for ever */
  validDays?: number
  /** whom it can be booked with */
  plSubjIds: number[]
  isAnyBranch?: boolean
  /** how many visits it is for: one when absent */
  visitCount?: number
}

/** A drug and all its planned intakes. */
export type DrugCourse = {
  id: number
  clinicId: number
  drugName: string
  unit: string
  dose: string
  form: string
  method: string
  foodLink: string
  /** absent when the patient wrote it down */
  doctor?: Pick<DoctorInfo, 'lastName' | 'firstName' | 'middleName'>
  intakes: PlannedIntake[]
}
export type PlannedIntake = {id: number; time: Date; mark?: string}

export type DoctorReviewRecord = {
  id: number
  doctorId: number
  rating: number
  date: string
  text: string
}

/** One person whose medical card the clinic keeps. */
export type Patient = {
  id: number
  info: Omit<UserInfo, 'mmkList' | 'photo' | 'photoUrl' | 'canDeleteAccount'>
  /** empty until the clinic has made a card */
  cards: MmkListEntry[]
  photo?: {data: Uint8Array<ArrayBuffer>; type: string}
  notificationSettings: NotificationSettingItem[]
  visits: BookedVisit[]
  invoices: Invoice[]
  records: MedicalRecord[]
  referrals: Referral[]
  courses: DrugCourse[]
  notifications: NotificationItem[]
}

/** A login of the app: its holder, whose phone and e-mail are the login, and linked relatives. */
export type Account = {
  id: number
  password: string
  holder: Patient
  relatives: Patient[]
  /** the card chosen last; "parent" is the holder's */
  chosenOwner: string
  /** ids of doctors */
  favourites: Set<number>
  isConfirmed: boolean
  hasSecondFactor: boolean
  /** whether an expired password still gets a token */
  expiredPassword?: 'withToken' | 'withoutToken'
}

export type Session = {
  jti: string
  account: Account
  appCode: string
  authToken: string
  refreshToken: string
  expiresAt: number
  /** A sign-in that isn't finished gets a token that opens no patient data. */
  opens: 'everything' | 'confirmLogin' | 'nothing'
  userAgent: ParsedUserAgent
  appInstanceId?: string
}

/** A one-time code that was sent to `contact` and waits to be typed. */
export type SentCode = {
  account: Account
  purpose: 'account' | 'password' | 'email' | 'phone'
  contact: string
}

/** A browser that waits to be let in from the app. */
export type TemporaryKey = {
  status: TemporaryKeyStatus
  ip: string
  userAgent: ParsedUserAgent
  account?: Account
  isRefused?: boolean
}
