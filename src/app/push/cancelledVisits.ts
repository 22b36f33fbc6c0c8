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

/** Whoever holds the phone may press a message. The patient's calendar changes only after their PIN. */
export function removeFromCalendar(visitId: string) {
  waiting.add(visitId)
  // The phone tells of a press before the return to the app, which may bring the lock.
  whenInFront(() => {
    if (selectCanRedirect(applicationStore.getState())) tidyCalendar()
  })
}

export const tidyCalendarAfterPin = (startListening: StartListening) =>
  startListening({
    predicate: (_, state, before) => selectCanRedirect(state) && !selectCanRedirect(before),
    effect: tidyCalendar,
  })
