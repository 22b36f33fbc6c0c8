/*
 * Plays the push service in a browser page, with a server-sent event stream for delivery and
 * buttons on the page for notifications. Asking for a token is what opens the stream; each message
 * with a text then becomes a banner and goes to the message listeners, and pressing the banner
 * tells the press listeners. Without a service address there is no token, no permission and no
 * initial press.
 */
import {pointAtClinic} from '@/config/clinicAddress'
import type {DeliveredMessage, Push} from './push.types'

/*
 * A browser page gets no push messages. Where it talks to the mock server, the clinic's desk stands for
 * the push service: its messages come to the open page, and "/?push=ID" starts the app as a press would.
 */

const TOKEN_KEY = 'push-token'
const SHOW_TIME = 8000

/**
 * The address goes in empty, so a domain in the result comes from `pointAtClinic` itself; without
 * one, push is off.
 */
const getService = () => {
  const {protocol, domain} = pointAtClinic({protocol: '', domain: ''})
  return domain ? `${protocol}://${domain}/push` : undefined
}

const messageListeners = new Set<(message: DeliveredMessage) => void>()
const banners = new Set<HTMLElement>()
const pressListeners = new Set<(message: DeliveredMessage) => void>()
let connection: EventSource | undefined

function connect(service: string, token: string) {
  // `getToken` may be called repeatedly. A stream for the same token is kept, since a second one
  // would deliver each message twice.
  if (connection?.url.endsWith(token)) return
  connection?.close()
  connection = new EventSource(`${service}/${token}`)
  connection.onmessage = ({data}) => {
    const message: DeliveredMessage = JSON.parse(data)
    if (!message.title && !message.body) return
    show(message)
    for (const listener of messageListeners) listener(message)
  }
}

/** A phone shows messages by itself; here a banner does. */
function show(message: DeliveredMessage) {
  const banner = document.createElement('button')
  banner.type = 'button'
  banner.setAttribute('role', 'alert')
  banner.textContent = [message.title, message.body].filter(Boolean).join('\n')
  banner.style.cssText =
    'position:fixed;z-index:99999;top:8px;left:8px;right:8px;padding:14px 16px;border:0;' +
    'border-radius:14px;background:#222;color:#fff;font:14px/1.4 sans-serif;text-align:left;' +
    'white-space:pre-line;box-shadow:0 6px 24px #0006'
  // Runs after the time is up, even if a press or `removeShown` was earlier; removing a banner
  // twice does no harm.
  const remove = () => {
    banner.remove()
    banners.delete(banner)
  }
  setTimeout(remove, SHOW_TIME)
  banner.onclick = () => {
    remove()
    for (const listener of pressListeners) listener(message)
  }
  document.body.append(banner)
  banners.add(banner)
}

/**
 * The set holds a function once, however often it is added, and the first returned stop function
 * removes it.
 */
const addTo = <Listener>(listeners: Set<Listener>, listener: Listener) => {
  listeners.add(listener)
  return () => {
    listeners.delete(listener)
  }
}

export const push: Push = {
  getToken: async () => {
    const service = getService()
    if (!service) return undefined
    // The token outlives a reload, so the page stays the same device to the service until
    // `deleteToken` removes it.
    const token = localStorage.getItem(TOKEN_KEY) ?? crypto.randomUUID()
    localStorage.setItem(TOKEN_KEY, token)
    connect(service, token)
    return token
  },
  deleteToken: async () => {
    connection?.close()
    connection = undefined
    localStorage.removeItem(TOKEN_KEY)
  },
  removeShown: async () => {
    for (const banner of banners) banner.remove()
    banners.clear()
  },
  createChannels: async () => {},
  requestPermission: async () => !!getService(),
  onNewToken: () => () => {},
  onMessage: listener => addTo(messageListeners, listener),
  onPress: listener => addTo(pressListeners, listener),
  getInitialPress: async () => {
    const service = getService()
    const id = new URLSearchParams(location.search).get('push')
    if (!service || !id) return undefined
    // A page that is loaded again wasn't pressed again.
    history.replaceState(history.state, '', location.pathname)
    // An answer with an error status counts as no press, but a failed connection rejects.
    const answer = await fetch(`${service}/message/${encodeURIComponent(id)}`)
    return answer.ok ? answer.json() : undefined
  },
}
