import BUILD_FLAGS from '@/config/constants'

/** A phone renders a new scene slowly enough for an impatient patient to press twice. */
const INTERVAL = BUILD_FLAGS.IS_ANDROID ? 1000 : 50

/**
 * Keeps impatient presses from opening one scene after the other: the first call runs at once, the
 * second an interval after it was made, the others are dropped.
 */
export function navDebounce<Args extends unknown[]>(run: (...args: Args) => void) {
  let calls = 0
  let lastRunAt = 0
  let deferred: ReturnType<typeof setTimeout> | undefined

  const runNow = (args: Args) => {
    clearTimeout(deferred)
    deferred = undefined
    lastRunAt = Date.now()
    run(...args)
  }

  return (...args: Args) => {
    calls += 1
    if (calls === 1 || Date.now() - lastRunAt > INTERVAL) {
      runNow(args)
    } else if (!deferred) {
      deferred = setTimeout(() => {
        calls = 0
        runNow(args)
      }, INTERVAL)
    }
  }
}
