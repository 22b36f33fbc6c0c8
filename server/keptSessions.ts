import {existsSync, readFileSync, writeFileSync} from 'node:fs'
import type {Clinic} from './clinic'
import type {Session} from './records'

type KeptSession = Omit<Session, 'account'> & {accountId: number}

/**
 * While somebody works on the clinic's own code, it starts anew at each change. The file takes the sessions
 * over, so that its made-up patients stay signed in.
 */
export function keepSessions(clinic: Clinic, file: string) {
  if (existsSync(file)) {
    const kept: KeptSession[] = JSON.parse(readFileSync(file, 'utf8'))
    clinic.sessions = kept.flatMap(({accountId, ...session}) => {
      const account = clinic.accounts.find(({id}) => id === accountId)
      return account ? {...session, account} : []
    })
  }
  process.once('SIGTERM', () => {
    const kept: KeptSession[] = clinic.sessions.map(({account, ...session}) => ({
      ...session,
      accountId: account.id,
    }))
    writeFileSync(file, JSON.stringify(kept))
    process.exit()
  })
}
