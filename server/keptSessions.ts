import {readFileSync, renameSync, writeFileSync} from 'node:fs'
import type {Clinic} from './clinic'
import type {Session} from './records'

type KeptSession = Omit<Session, 'account'> & {accountId: number}

/**
 * While somebody works on the clinic's own code, it starts anew at each change. The file takes the sessions
 * over, so that its made-up patients stay signed in.
 */
export function keepSessions(clinic: Clinic, file: string) {
  const known = readSessions(file)?.flatMap(({accountId, ...session}) => {
    const account = clinic.accounts.find(({id}) => id === accountId)
    return account ? {...session, account} : []
  })
  if (known) clinic.sessions = known
  process.once('SIGTERM', () => {
    const kept: KeptSession[] = clinic.sessions.map(({account, ...session}) => ({
      ...session,
      accountId: account.id,
    }))
    // Written beside the old file first: if the server is stopped meanwhile, that one is still whole.
    writeFileSync(`${file}.new`, JSON.stringify(kept))
    renameSync(`${file}.new`, file)
    process.exit()
  })
}

/** Nothing when there are none, or none that can be read. */
function readSessions(file: string): KeptSession[] | undefined {
  try {
    return JSON.parse(readFileSync(file, 'utf8'))
  } catch {
    return undefined
  }
}
