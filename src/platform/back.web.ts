import type {Back} from './back.types'

interface Listener {
  handler: () => boolean
  isOverlay: boolean
}

let listeners: Listener[] = []

function isTaken() {
  const latestFirst = [...listeners].reverse()
  return [
    ...latestFirst.filter(({isOverlay}) => isOverlay),
    ...latestFirst.filter(({isOverlay}) => !isOverlay),
  ].some(({handler}) => handler())
}

export const onHardwareBack: Back['onHardwareBack'] = (handler, {isOverlay = false} = {}) => {
  const listener = {handler, isOverlay}
  listeners.push(listener)
  return () => {
    listeners = listeners.filter(other => other !== listener)
  }
}

/** Leaves the page, as far as the browser has one to go back to. */
export const exitApp: Back['exitApp'] = () => window.history.back()

/*
 * Back is noticed only when it leaves an entry of the history. So there is always one entry more
 * than the page has: Back takes it away, and it is put back for the next press. The entries are
 * numbered, for others may come to lie between them.
 */
let latestEntry = Number(window.history.state)
let leaving: ReturnType<typeof setTimeout>
const LEAVING_TIME = 500

function addEntry() {
  latestEntry++
  window.history.pushState(latestEntry, '')
}

/**
 * For a frame whose page has changed. The browser would take the next press for a way back within the
 * frame, even when that is gone.
 */
export const keepBackFromFrame = addEntry

if (!latestEntry) addEntry()

window.addEventListener('popstate', () => {
  const entry = Number(window.history.state)
  const isBack = entry < latestEntry
  latestEntry = entry
  if (!isBack) return
  clearTimeout(leaving)
  if (isTaken()) {
    addEntry()
  } else {
    exitApp()
    // Still here: there was no page to leave for.
    leaving = setTimeout(addEntry, LEAVING_TIME)
  }
})

// Text fields keep their keys to themselves, so Escape is heard on its way down to them.
window.addEventListener(
  'keydown',
  event => {
    if (event.key === 'Escape' && !event.isComposing && isTaken()) event.preventDefault()
  },
  {capture: true},
)
