import {openLink} from '@/platform/links'

/** @spare */
export function useSendEmail() {
  const sendEmail = async (recipient: string, subject: string, body: string) => {
    const letter = `subject=${encodeURIComponent(subject)}&body=${encodeURIComponent(body)}`
    try {
      await openLink(`mailto:${encodeURIComponent(recipient)}?${letter}`)
    } catch {
      throw new Error('URL_IS_NOT_SUPPORTED')
    }
  }
  return {sendEmail}
}
