type Timer = {id: number; at: number; every?: number; work: () => void}

/** The longest leap, in milliseconds. Between two leaps the app gets answers that have come from outside. */
const FRAME = 16

/**
 * The phone's own time. It stands still unless a test lets it pass, and then leaps from timer to timer
 * wherever nothing is under way, so that minutes cost no more than their work. A slow machine can't let
 * a time limit of the app run out: while an answer is awaited, a call of `turn` counts as a millisecond.
 */
export function createClock(guard: (work: () => void) => void) {
  const start = Date.now()
  const timers = new Map<number, Timer>()
  let now = start
  let nextFrameAt = start
  let lastId = 0
  let underWay = 0
  let frames: (() => void)[] = []

  function nextTimer() {
    let next: Timer | undefined
    for (const timer of timers.values()) if (!next || timer.at < next.at) next = timer
    return next
  }

  function runFrame() {
    const callbacks = frames
    frames = []
    for (const callback of callbacks) guard(callback)
  }

  function runTimersUntil(end: number) {
    for (let timer = nextTimer(); timer && timer.at <= end; timer = nextTimer()) {
      now = Math.max(now, timer.at)
      if (timer.every === undefined) timers.delete(timer.id)
      else timer.at = now + Math.max(1, timer.every)
      guard(timer.work)
    }
    now = end
  }

  function setTimer(work: () => void, time = 0, every?: number) {
    const id = ++lastId
    timers.set(id, {id, at: now + Math.max(0, time || 0), every, work})
    return id
  }

  return {
    now: () => now,
    /** Milliseconds since the phone was started. */
    uptime: () => now - start,
    setTimeout: (work: () => void, time?: number) => setTimer(work, time),
    /** With the next frame. Frames come without an end, so time doesn't stop for them. */
    onFrame: (callback: () => void) => void frames.push(callback),
    setInterval: (work: () => void, time?: number) => setTimer(work, time, time),
    clearTimer: (id: number) => void timers.delete(id),
    /** Time doesn't leap until the returned function is called. */
    begin() {
      underWay++
      let hasEnded = false
      return () => {
        if (!hasEnded) underWay--
        hasEnded = true
      }
    },
    /** Time that passes at once, as for an app that nobody looks at. */
    skip: (time: number) => runTimersUntil(now + time),
    /** One turn: real time passes for a moment, for answers to arrive, then the phone's time moves on. */
    async turn() {
      await new Promise(resolve => setTimeout(resolve, 1))
      const next = nextTimer()?.at ?? Number.POSITIVE_INFINITY
      runTimersUntil(underWay ? now + 1 : Math.max(now, Math.min(next, now + FRAME)))
      if (now < nextFrameAt) return
      nextFrameAt = now + FRAME
      runFrame()
    },
  }
}

export type Clock = ReturnType<typeof createClock>
