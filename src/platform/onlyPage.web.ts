import type {BeOnlyPage} from './onlyPage.types'

const PLAIN_PAGE =
  '<meta name="viewport" content="width=device-width"><body style="font: 20px system-ui; padding: 32px">'

/**
 * The pages of one browser share session and storage. Two of them would sign each other out, and
 * one could store again what the other has removed at a sign-out. So the page that was
 * opened last is the app; an older one only shows the way back.
 */
export const beOnlyPage: BeOnlyPage = () => {
  const pages = new BroadcastChannel('clinic-app')
  pages.onmessage = () => {
    const link = Object.assign(document.createElement('a'), {
      href: window.location.href,
      textContent: document.title,
    })
    const page = new Blob([PLAIN_PAGE, link.outerHTML], {type: 'text/html; charset=utf-8'})
    window.location.replace(URL.createObjectURL(page))
  }
  pages.postMessage('opened')
}
