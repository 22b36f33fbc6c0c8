/*
 * Opens only addresses whose scheme is listed here; `openLink` rejects all others.
 */
import type {Links} from './links.types'

const PAGES = ['http:', 'https:']
const APPS = ['mailto:', 'tel:', 'sms:']

const schemeOf = (address: string) => /^[a-z][a-z\d+.-]*:/i.exec(address)?.[0].toLowerCase() ?? ''

export const canOpenLink: Links['canOpenLink'] = async address =>
  [...PAGES, ...APPS].includes(schemeOf(address))

export const openLink: Links['openLink'] = async address => {
  if (!(await canOpenLink(address))) throw new Error(`No app opens "${schemeOf(address)}" links`)
  // Web pages get a tab of their own without access to this one. The other schemes start an app,
  // so the page stays.
  if (PAGES.includes(schemeOf(address))) window.open(address, '_blank', 'noopener')
  else window.location.assign(address)
}

/** A page can't open the browser's settings. */
export const openAppSettings: Links['openAppSettings'] = async () => {}
