/*
 * Builds the clinic's state and joins it to a chat server in one `Clinic` object. `reset` refills
 * that same object instead of making another, so code that holds it goes on with the new state.
 */
import {createChatServer} from './chat/sockets'
import type {Clinic} from './clinic'
import {accounts} from './data/accounts'
import {appInfo} from './data/appInfo'
import {otherDevices} from './data/devices'
import {schedules} from './data/doctors'
import {addHistory} from './data/history'
import {reviews} from './data/reviews'
import {newDeskState} from './deskState'
import {fixedKeys} from './website'

/** The clinic lives in memory and is made afresh, relative to now, at every start. */
function createState(): Omit<Clinic, 'reset' | 'chatServer'> {
  // One `planned` array serves the history, the reviews and the state, because `freeTimes` matches
  // visits to schedules by identity.
  const planned = schedules()
  const people = accounts()
  for (const account of people) addHistory(account, planned)
  return {
    appInfo: {...appInfo},
    accounts: people,
    schedules: planned,
    reviews: reviews(planned),
    storyStates: new Map(),
    payments: new Map(),
    letters: [],
    sessions: people.slice(0, 1).flatMap(otherDevices),
    sentCodes: [],
    portalCodes: new Map(),
    temporaryKeys: new Map(fixedKeys()),
    chat: {rooms: [], files: new Map(), away: new Set(), calls: new Map()},
    desk: newDeskState(),
  }
}

export function openClinic(): Clinic {
  const chatServer = createChatServer()
  const reset = () => {
    // The state is replaced before the sockets close, so a client that reconnects meets the new
    // one.
    Object.assign(clinic, createState())
    chatServer.disconnectSockets(true)
  }
  const clinic: Clinic = {...createState(), chatServer, reset}
  return clinic
}
