import {openLink} from '@/platform/links'
import {inAppBrowser} from './inAppBrowser'
import {isPdfAddress} from './validators'

/** Addresses with these schemes run code, or reach into the phone's files and apps. */
const NEVER_OPENED = ['javascript', 'data', 'blob', 'file', 'content', 'intent']

/** Browsers ignore blanks and control characters in an address, so they are removed before the check. */
const getScheme = (address: string) =>
  /^([a-z][a-z\d+.-]*):/i.exec(address.replace(/[^!-\uffff]/g, ''))?.[1]?.toLowerCase()

/** "clinic.example/prices" is meant as a page of the web. */
export function completeAddress(given: string) {
  const address = given.trim()
  return /^[^\s:/?#@]+\.[^\s:/?#@]+(:\d+)?([/?#]|$)/.test(address) ? `https://${address}` : address
}

/**
 * Opens an address that came from outside, out of a text, a message or an answer: pages of the web
 * within the app, anything else with the phone's own app for it. The app itself speaks with encryption
 * only, and its pages show no PDF.
 */
export async function openAddress(given: string) {
  const address = completeAddress(given)
  const isPage = getScheme(address) === 'https' && !isPdfAddress(address)
  if (isPage) inAppBrowser.open(address)
  else await openOutside(address)
}

/** Opens the address outside the app, also a page of the web. False when nothing could be opened. */
export async function openOutside(given: string) {
  const address = completeAddress(given)
  const scheme = getScheme(address)
  if (!scheme || NEVER_OPENED.includes(scheme)) return false
  try {
    await openLink(address)
    return true
  } catch {
    return false
  }
}
