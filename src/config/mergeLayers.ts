const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

/**
 * Lays one configuration layer over another. Records merge key by key and lists position by
 * position; a key that the upper layer leaves out keeps its value, an explicit null replaces it.
 */
export function mergeLayers(lower: unknown, upper: unknown): unknown {
  if (upper === undefined) return lower
  if (Array.isArray(lower) && Array.isArray(upper)) {
    const length = Math.max(lower.length, upper.length)
    return Array.from({length}, (_, index) => mergeLayers(lower[index], upper[index]))
  }
  if (isRecord(lower) && isRecord(upper)) {
    const keys = new Set([...Object.keys(lower), ...Object.keys(upper)])
    return Object.fromEntries([...keys].map(key => [key, mergeLayers(lower[key], upper[key])]))
  }
  return upper
}
