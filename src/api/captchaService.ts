import {cancellation} from './errors'

export type CaptchaType = 'smartcaptcha' | 'recaptchav3'

export interface CaptchaRequest {
  siteKey: string
  type: CaptchaType
}

interface PendingRequest extends CaptchaRequest {
  resolve: (token: string) => void
  reject: (error: Error) => void
}

type Listener = (request: CaptchaRequest | undefined) => void

const cancelError = () => cancellation('Captcha cancelled by user')

/**
 * Between a request that the server answered with a captcha, and the sheet that shows it.
 * A token serves once, so there is one request at a time and the newest counts.
 */
export class CaptchaService {
  private listeners = new Set<Listener>()
  private pendingRequest?: PendingRequest

  /** Returns a function that ends the listening. When the last sheet goes, its request is cancelled. */
  subscribe(listener: Listener) {
    this.listeners.add(listener)
    return () => {
      this.listeners.delete(listener)
      if (this.listeners.size === 0) this.cancel(this.pendingRequest)
    }
  }

  requestToken(siteKey: string, type: CaptchaType): Promise<string> {
    this.pendingRequest?.reject(cancelError())
    return new Promise((resolve, reject) => {
      this.pendingRequest = {siteKey, type, resolve, reject}
      if (this.listeners.size === 0) this.cancel(this.pendingRequest)
      else this.notify()
    })
  }

  submitToken(token: string) {
    this.pendingRequest?.resolve(token)
    this.pendingRequest = undefined
    this.notify()
  }

  /** A closing sheet names the request that it showed, because the next one may be waiting already. */
  cancel(request: CaptchaRequest | undefined) {
    if (!this.pendingRequest || request !== this.pendingRequest) return
    this.pendingRequest.reject(cancelError())
    this.pendingRequest = undefined
  }

  private notify() {
    for (const listener of [...this.listeners]) listener(this.pendingRequest)
  }
}

export const captchaService = new CaptchaService()
