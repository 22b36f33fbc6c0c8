import type {AppInfo, StoryState} from '@/api/schema'
import type {Chat, ChatServer} from './chat/records'
import type {DeskState} from './deskState'
import type {
  Account,
  DoctorReviewRecord,
  Invoice,
  Patient,
  Schedule,
  SentCode,
  Session,
  TemporaryKey,
} from './records'

/** Everything the clinic knows. `openClinic.ts` says what it begins with. */
export type Clinic = {
  appInfo: AppInfo
  accounts: Account[]
  schedules: Schedule[]
  reviews: DoctorReviewRecord[]
  /** what each account has done with each story */
  storyStates: Map<string, Set<StoryState>>
  payments: Map<string, {patient: Patient; invoice: Invoice}>
  /** what patients have written to the clinic's staff */
  letters: ({subject: string} & Record<string, unknown>)[]
  sessions: Session[]
  sentCodes: SentCode[]
  portalCodes: Map<string, Account>
  temporaryKeys: Map<string, TemporaryKey>
  chat: Chat
  chatServer: ChatServer
  desk: DeskState
  /** Begins anew, as at a start. */
  reset: () => void
}
