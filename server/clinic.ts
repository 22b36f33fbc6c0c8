import type {
  AppInfo,
  ConfirmationCodeInfo,
  MmkListEntry,
  ParsedUserAgent,
  UserInfo,
} from '@/api/schema'
import {accounts} from './data/accounts'
import {appInfo} from './data/appInfo'
import {newDesk} from './desk'

/** One person whose medical card the clinic keeps. */
export type Patient = {
  id: number
  info: Omit<UserInfo, 'mmkList' | 'photo' | 'photoUrl' | 'canDeleteAccount'>
  /** empty until the clinic has made a card */
  cards: MmkListEntry[]
  photo?: Uint8Array
}

/** A login of the app: its holder, whose phone and e-mail are the login, and linked relatives. */
export type Account = {
  id: number
  password: string
  holder: Patient
  relatives: Patient[]
  /** the card chosen last; "parent" is the holder's */
  chosenOwner: string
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

/** Everything the clinic knows. It lives in memory and is made afresh, relative to now, at every start. */
function createState() {
  return {
    appInfo: {...appInfo} as AppInfo,
    accounts: accounts(),
    sessions: [] as Session[],
    sentCodes: [] as SentCode[],
    desk: newDesk(),
  }
}

export type Clinic = ReturnType<typeof createState> & {reset: () => void}

export function openClinic(): Clinic {
  const clinic: Clinic = {...createState(), reset: () => Object.assign(clinic, createState())}
  return clinic
}

export const codeInfo = (deliveryMethod: string): ConfirmationCodeInfo => ({
  deliveryMethod,
  nextCodeDelay: 30,
})

let lastId = 100_000
export const nextId = () => ++lastId
