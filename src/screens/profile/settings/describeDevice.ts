/*
 * Makes one line out of a parsed user agent, led by the device's vendor, else the browser, else
 * the system alone. Missing words are dropped before joining, so no stray blank or comma is left.
 */
import type {ParsedUserAgent} from '@/api/schema'

const join = (...words: (string | undefined)[]) => words.filter(Boolean).join(' ')

/** "Apple iPhone, iOS 17", as far as it is known. */
export function describeDevice(userAgent?: ParsedUserAgent | null) {
  const {device, os, browser} = userAgent ?? {}
  const system = join(os?.name, os?.version)
  if (device?.vendor) return [join(device.vendor, device.model), system].filter(Boolean).join(', ')
  if (browser?.name) return [join(browser.name, browser.major), system].filter(Boolean).join(', ')
  // A version without a name would say nothing: {version: '14'} alone gives an empty text.
  return os?.name ? system : ''
}
