import brandConfig from '@/config/brandConfig'

export {isPhoneValid} from './phone'

export const PASSWORD_SPECIAL_CHARS = "{[(<|/~^_+=-*&%$#@!?`‘';:.,>)]}"

export const PASSWORD_SPECIAL_CHARS_REGEX = new RegExp(
  `[${PASSWORD_SPECIAL_CHARS.replace(/[\\\]^-]/g, '\\$&')}]`,
)

const EMAIL =
  /^(([^<>()[\]\\.,;:\s@"]+(\.[^<>()[\]\\.,;:\s@"]+)*)|(".+"))@((\[[0-9]{1,3}\.[0-9]{1,3}\.[0-9]{1,3}\.[0-9]{1,3}\])|(([a-zA-Z\-0-9]+\.)+[a-zA-Z]{2,}))$/i

export const isEmailValid = (value: unknown): boolean => EMAIL.test(String(value))

/** An untouched phone field holds the brand's prefix, such as "+7 (". */
export const isPhoneNotFilled = (text: string): boolean =>
  !text || text === brandConfig.phone_pre_filled

/** What a server names as a page must be one: no script, file or command of the phone. */
export const isWebAddress = (address: string): boolean =>
  /^https?:\/\/[^\s/?#@\\[\]%]+([/?#]|$)/i.test(address)

/** A PDF can't be shown by a page within the app. */
export const isPdfAddress = (address: string): boolean => /^[^?#]*\.pdf([?#]|$)/i.test(address)

/** The phone loads no such page within an app, except from a developer's own clinic. */
export function isUnencrypted(address: string): boolean {
  const {protocol, domain} = brandConfig.api
  return /^http:/i.test(address) && !address.startsWith(`${protocol}://${domain}/`)
}
