/** Pages of the web within the app. They are addresses only: a test plays what a page does. */
import {KEYBOARD, type View} from '../screen/tree'
import {focus} from './fields'
import {host, setTimer} from './host'
import {playModule} from './modules'
import {boxOf, findViews, fire, viewOf, whenDrawn} from './tree'
import {world} from './world'

const STATE = {loading: false, title: '', canGoBack: false, canGoForward: false, lockIdentifier: 0}
const sourceOf = ({props}: View) => (props.newSource ?? props.source) as {uri?: string} | undefined

const findPage = () => {
  const page = findViews(/^RNCWebView$/).at(-1)
  if (!page) throw new Error('No web page is open')
  return page
}

function load(view: View, url: string) {
  const tell = (event: string, body: object) =>
    fire(viewOf(view.tag), event, {...STATE, url, ...body})
  host.note('page', url)
  if (!world.isOnline && /^http/.test(url)) {
    tell('topLoadingFinish', {})
    tell('topLoadingError', {code: -2, description: 'net::ERR_INTERNET_DISCONNECTED'})
    return
  }
  tell('topLoadingStart', {loading: true, navigationType: 'other'})
  setTimer(() => tell('topLoadingFinish', {title: 'Page'}), 30)
}
whenDrawn(/^RNCWebView$/, view => load(view, sourceOf(view)?.uri ?? 'about:blank'), sourceOf)

/** The open page goes to another address. */
export const pageGoes = (url: string) => load(findPage(), url)

/** A field of the open page is pressed, and the keyboard comes. */
export const pressPageField = () => focus(findPage())
export function isPageAboveKeyboard() {
  const {pageY, height} = boxOf(findPage())
  return pageY + height <= host.window.height - KEYBOARD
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
  })
playModule('RNCWebViewModule', {
  isFileUploadSupported: async () => true,
  shouldStartLoadWithLockIdentifier: (isAllowed: boolean) => mayGo?.(isAllowed),
})
