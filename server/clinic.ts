import type {AppInfo, StoryState} from '@/api/schema'
import {accounts} from './data/accounts'
import {appInfo} from './data/appInfo'
import {otherDevices} from './data/devices'
import {schedules} from './data/doctors'
import {addHistory} from './data/history'
import {reviews} from './data/reviews'
import {newDesk} from './desk'
import type {Account, Invoice, Patient, SentCode, Session} from './records'
import {fixedKeys, type TemporaryKey} from './website'

/** Everything the clinic knows. It lives in memory and is made afresh, relative to now, at every start. */
function createState() {
  const planned = schedules()
  const people = accounts()
  for (const account of people) addHistory(account, planned)
  return {
    appInfo: {...appInfo} as AppInfo,
    accounts: people,
    schedules: planned,
    reviews: reviews(planned),
    /** what each account has done with each story */
    storyStates: new Map<string, Set<StoryState>>(),
    payments: new Map<string, {patient: Patient; invoice: Invoice}>(),
    /** what patients have written to the clinic's staff */
    letters: [] as ({subject: string} & Record<string, unknown>)[],
    sessions: people.slice(0, 1).flatMap(otherDevices) as Session[],
    sentCodes: [] as SentCode[],
    portalCodes: new Map<string, Account>(),
    temporaryKeys: new Map<string, TemporaryKey>(fixedKeys()),
    desk: newDesk(),
  }
}

export type Clinic = ReturnType<typeof createState> & {reset: () => void}

export function openClinic(): Clinic {
  const clinic: Clinic = {...createState(), reset: () => Object.assign(clinic, createState())}
  return clinic
}
