/**
 * A number from 0 to 1 that depends on the seeds alone, so that the made-up clinic looks random
 * but is the same at every start.
 */
export function chance(...seeds: number[]) {
  let hash = 0x811c9dc5
  for (const seed of seeds) {
    hash = Math.imul(hash ^ seed, 0x01000193)
    hash ^= hash >>> 15
    hash = Math.imul(hash, 0x2c1b3c6d)
    hash ^= hash >>> 13
  }
  return (hash >>> 0) / 2 ** 32
}

export const pick = <Item>(items: readonly Item[], ...seeds: number[]) =>
  items[Math.floor(chance(...seeds) * items.length)] as Item
