const LONGEST_STEP = 5000

/** Gives up on what doesn't end. */
export const inTime = (step: Promise<unknown>, longest = LONGEST_STEP) =>
  new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error('No answer in time')), longest)
    step.then(resolve, reject).finally(() => clearTimeout(timer))
  })

/**
 * Takes one step after the other, whatever becomes of those before, and waits for none that doesn't
 * end. Tells whether all have succeeded.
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
