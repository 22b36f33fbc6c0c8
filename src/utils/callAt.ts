const DAY = 24 * 60 * 60 * 1000

/**
 * Calls at the given moment, however far it is; a moment that has passed is now. Returns how to
 * call it off. The phone's own timers take 24.8 days at most and fire at once above that.
 */
export function callAt(moment: Date | number, action: () => void) {
  let timer: ReturnType<typeof setTimeout>
  const wait = () => {
    const left = Number(moment) - Date.now()
    timer = left > DAY ? setTimeout(wait, DAY) : setTimeout(action, Math.max(left, 0))
  }
  wait()
  return () => clearTimeout(timer)
}
