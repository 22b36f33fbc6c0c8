const LONGEST_STEP = 5000

/** Rejects when the step takes too long. */
export const inTime = (step: Promise<unknown>, longest = LONGEST_STEP) =>
  new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error('No answer in time')), longest)
    step.then(resolve, reject).finally(() => clearTimeout(timer))
  })

/**
 * Runs one step after the other, also after a failure, and gives up waiting for a step that takes too
 * long. Answers whether all have succeeded.
 */
export async function attemptAll(steps: (() => unknown)[]): Promise<boolean> {
  let haveAllSucceeded = true
  for (const step of steps) {
    try {
      const outcome = step()
      if (outcome instanceof Promise) await inTime(outcome)
    } catch {
      haveAllSucceeded = false
    }
  }
  return haveAllSucceeded
}
