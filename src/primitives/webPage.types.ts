import type {ReactElement} from 'react'

export interface WebPageProps {
  /** The page's address, or its HTML text. */
  source: {address: string} | {html: string}
  /** What a screen reader calls it. */
  title: string
  /** Runs in the page once it has loaded. A browser lets nobody into a page of another address. */
  script?: string
  /**
   * Told each text that the page posts with `window.ReactNativeWebView.postMessage`. Nothing that
   * another site's page or frame posts comes through.
   */
  onMessage?: (text: string) => void
  /**
   * Told the address of each page that the patient comes to. A browser knows it only of pages that
   * tell their holder: {type: 'navigation', url}.
   */
  onNavigate?: (address: string) => void
  /**
   * Told an address that no page has, such as a phone number or a bank's app. A browser goes there by
   * itself.
   */
  onLeave: (address: string) => void
  /** Covers a page that couldn't be loaded. A browser doesn't tell. */
  renderFailure: (retry: () => void) => ReactElement
  /** On the phone nothing of the visit is kept, nor shown of an earlier one. */
  isPrivate?: boolean
}
