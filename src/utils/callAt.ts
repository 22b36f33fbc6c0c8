const DAY = 24 * 60 * 60 * 1000

/**
 * Calls at the given moment, however far it is; a moment that has passed is now. Returns a
 * function that cancels the call. The phone's own timers take 24.8 days at most and fire at once above that.
 */
export function callAt(moment: Date | number, action: () => void) {
  const look = () => {
    const left = Number(moment) - Date.now()
    // The clock is read again even after the last wait: a timer may be early, and clocks are changed.
    if (left > 0) timer = setTimeout(look, Math.min(left, DAY))
    else action()
  }
  let timer = setTimeout(look)
  return () => clearTimeout(timer)
}
