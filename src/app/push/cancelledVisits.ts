import {whenInFront} from '@/platform/appState'
import {persistedUniqueListFactory} from '@/storage/persistedUniqueList'
import {storage} from '@/storage/storage'
import {deleteVisitCalendarEvent} from '@/storage/visitCalendarEvents'
import {applicationStore, type StartListening, selectCanRedirect} from '@/store'

const waiting = persistedUniqueListFactory(storage, 'CANCELLED_VISITS')

function tidyCalendar() {
  for (const visitId of waiting.list()) deleteVisitCalendarEvent(visitId)
  waiting.dispose()
}

/** Anybody with the phone in hand can press a message. The calendar changes only after the patient's PIN. */
export function removeFromCalendar(visitId: string) {
  waiting.add(visitId)
  // The phone reports a press before the return to the app, which may bring the PIN lock.
  whenInFront(() => {
    if (selectCanRedirect(applicationStore.getState())) tidyCalendar()
  })
}

export const tidyCalendarAfterPin = (startListening: StartListening) =>
  startListening({
    predicate: (_, state, before) => selectCanRedirect(state) && !selectCanRedirect(before),
    effect: tidyCalendar,
  })
