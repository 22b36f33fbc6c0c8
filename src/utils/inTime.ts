/** Rejects when the step takes longer. */
export const inTime = <Result>(step: Promise<Result>, longest: number) =>
  new Promise<Result>((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error('No answer in time')), longest)
    step.then(resolve, reject).finally(() => clearTimeout(timer))
  })
