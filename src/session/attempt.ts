import {inTime} from '@/utils/inTime'

const LONGEST_STEP = 5000

/**
 * Runs one step after the other, also after a failure, and gives up waiting for a step that takes too
 * long. Answers whether all have succeeded.
 */
export async function attemptAll(steps: (() => unknown)[]): Promise<boolean> {
  let haveAllSucceeded = true
  for (const step of steps) {
    try {
      const outcome = step()
      if (outcome instanceof Promise) await inTime(outcome, LONGEST_STEP)
    } catch {
      haveAllSucceeded = false
    }
  }
  return haveAllSucceeded
}
