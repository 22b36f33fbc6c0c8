let last = 100_000

/** Unique in the whole clinic, whatever it is the number of. */
export const nextId = () => ++last
