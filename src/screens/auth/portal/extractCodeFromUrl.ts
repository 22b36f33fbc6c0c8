import {brandLayerConfig} from '@/config/brandConfig'

/**
 * The authorisation code with which the portal sends the patient back to the clinic server. Any
 * other site may carry a code of its own.
 */
export function extractCodeFromUrl(address: string): string | null {
  const [page = ''] = address.split('#')
  const host = /^https?:\/\/([^/?]+)/i.exec(page)?.[1]
  if (host?.toLowerCase() !== brandLayerConfig.api.domain.toLowerCase()) return null

  const code = /[?&]code=([^&/]+)/.exec(page)?.[1]
  try {
    return code ? decodeURIComponent(code) : null
  } catch {
    return null
  }
}
