import type {AcquiringRule} from '@/config/brand.types'

/** What stands behind the last "?" of an address. */
const getQuery = (address: string) =>
  new URLSearchParams(address.includes('?') ? address.slice(address.lastIndexOf('?') + 1) : '')

/**
 * Whether the payment page has come to an end that a brand has told of: by a text anywhere in its
 * address, the query included, or by parameters of the query. A parameter without a value only has to
 * be there.
 */
export function matchesRule(address: string, rule?: AcquiringRule) {
  if (!rule) return false
  if (rule.path) return address.includes(rule.path)
  if (!rule.params) return false
  const query = getQuery(address)
  return Object.entries(rule.params).every(
    ([name, value]) => query.has(name) && (value === null || query.get(name) === String(value)),
  )
}
