import type {BrandApiConfig} from './brand.types'

/**
 * A build may be pointed at another clinic server than the brand's own. "page" means the server
 * that the web app was loaded from, whatever its port. Such a server stands for the captcha providers, too.
 */
const clinic = process.env.EXPO_PUBLIC_CLINIC

export function pointAtClinic<Api extends Partial<BrandApiConfig>>(api: Api): Api {
  if (!clinic) return api
  const address = clinic === 'page' ? globalThis.location.origin : clinic
  const [protocol, domain] = address.split('://')
  if (!domain) throw new Error(`CLINIC must be an address such as http://10.0.2.2:4080: ${clinic}`)
  const host = domain.replace(/\/+$/, '')
  const origin = `${protocol}://${host}`
  return {
    ...api,
    protocol,
    domain: host,
    captcha_urls: {smartcaptcha: origin, recaptchav3: origin},
  }
}
