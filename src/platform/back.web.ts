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

/** Goes back to the page before the app, if there is one. */
export const exitApp: Back['exitApp'] = () => window.history.back()

/*
 * A page hears of Back only when the browser leaves an entry of its history. So the app always has one
 * entry too many: Back removes it, and the app adds it again for the next press. The entries are
 * numbered, since pages in frames add some of their own.
 */
let latestEntry = Number(window.history.state)
let leaving: ReturnType<typeof setTimeout>
const LEAVING_TIME = 500

function addEntry() {
  latestEntry++
  window.history.pushState(latestEntry, '')
}

/**
 * To be called when the page in a frame has changed. The browser would use the next press of Back to go
 * back within the frame, even when the frame is gone.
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
    // Nothing happens where there is no earlier page. The app goes on then and needs its entry again.
    leaving = setTimeout(addEntry, LEAVING_TIME)
  }
})

// In the capture phase, since text fields stop the event.
window.addEventListener(
  'keydown',
  event => {
    if (event.key === 'Escape' && !event.isComposing && isTaken()) event.preventDefault()
  },
  {capture: true},
)
