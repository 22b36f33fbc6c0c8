interface Options {
  /** Wait for `timeoutTime` instead of a frame. Wins over `waitInteractions`. */
  withSetTimeout?: boolean
  timeoutTime?: number
  /** Wait until the app has nothing more urgent to do, such as an animation or a gesture. */
  waitInteractions?: boolean
}

const IDLE_LIMIT = 1000

const whenIdle = (callback: () => void) =>
  typeof requestIdleCallback === 'function'
    ? requestIdleCallback(callback, {timeout: IDLE_LIMIT})
    : setTimeout(callback)

export default function nextFrame({
  withSetTimeout = false,
  timeoutTime = 10,
  waitInteractions = false,
}: Options = {}): Promise<void> {
  return new Promise(resolve => {
    if (withSetTimeout) setTimeout(resolve, timeoutTime)
    else if (waitInteractions) whenIdle(resolve)
    else requestAnimationFrame(() => resolve())
  })
}
