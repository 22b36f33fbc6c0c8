/** Pages of the web within the app. They are addresses only: a test plays what a page does. */
import {KEYBOARD, type View} from '../screen/tree'
import {focus} from './fields'
import {host, setTimer} from './host'
import {playModule} from './modules'
import {boxOf, findViews, fire, onCommand, viewOf, whenRendered} from './tree'
import {world} from './world'

const STATE = {loading: false, title: '', canGoBack: false, canGoForward: false, lockIdentifier: 0}
const sourceOf = ({props}: View) => (props.newSource ?? props.source) as {uri?: string} | undefined

const findPage = () => {
  const page = findViews(/^RNCWebView$/).at(-1)
  if (!page) throw new Error('No web page is open')
  return page
}

/** Where the page has been. */
const addresses: string[] = []

function whyNot(url: string) {
  const isOfClinic = url.startsWith(host.clinicAddress)
  if (!/^(https?|about|data):/.test(url)) {
    return {code: -10, description: 'net::ERR_UNKNOWN_URL_SCHEME'}
  }
  if (!world.isOnline && /^http/.test(url)) {
    return {code: -2, description: 'net::ERR_INTERNET_DISCONNECTED'}
  }
  // A release may only speak with encryption. The mock server stands for one that has it.
  if (/^http:/.test(url) && !isOfClinic) {
    return {code: -1, description: 'net::ERR_CLEARTEXT_NOT_PERMITTED'}
  }
  return undefined
}

function load(view: View, url: string) {
  const tell = (event: string, body: object) =>
    fire(viewOf(view.tag), event, {...STATE, url, ...body})
  host.note('page', url)
  const failure = whyNot(url)
  if (failure) {
    tell('topLoadingFinish', {})
    tell('topLoadingError', failure)
    return
  }
  // It can't be shown within an app: the page stays white, and the phone downloads it.
  if (/\.pdf$/.test(url)) {
    host.note('downloaded', url)
    tell('topLoadingFinish', {})
    return
  }
  addresses.push(url)
  tell('topLoadingStart', {loading: true, navigationType: 'other'})
  setTimer(() => tell('topLoadingFinish', {title: 'Page'}), 30)
}
const loadSource = (view: View) => load(view, sourceOf(view)?.uri ?? 'about:blank')
whenRendered(/^RNCWebView$/, loadSource, sourceOf)
onCommand('reload', loadSource)
onCommand('goBack', view => load(view, addresses.pop() ?? 'about:blank'))

/** The open page goes to another address. */
export const pageGoes = (url: string) => load(findPage(), url)

/** A field of the open page is pressed, and the keyboard comes. */
export const pressPageField = () => focus(findPage())
export function isPageAboveKeyboard() {
  const {pageY, height} = boxOf(findPage())
  return Math.round(pageY + height) <= Math.round(host.window.height - KEYBOARD)
}

/** The open page's script sends a text to the app. */
export function pageSays(data: string, url = sourceOf(findPage())?.uri) {
  fire(findPage(), 'topMessage', {...STATE, url, data})
}

let mayGo: ((isAllowed: boolean) => void) | undefined
/** A link is pressed on the open page: does the app let the page go there? */
export const pageAsksFor = (url: string) =>
  new Promise<boolean>(resolve => {
    mayGo = resolve
    const details = {lockIdentifier: 1, navigationType: 'click', isTopFrame: true}
    fire(findPage(), 'topShouldStartLoadWithRequest', {...STATE, url, ...details})
    // The page waits a quarter of a second for the answer, and then goes there.
    if (world.isBusy) load(findPage(), url)
  })
playModule('RNCWebViewModule', {
  isFileUploadSupported: async () => true,
  shouldStartLoadWithLockIdentifier: (isAllowed: boolean) => mayGo?.(isAllowed),
})
