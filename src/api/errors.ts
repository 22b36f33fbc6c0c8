import {type PlainTranslationKey, type Translate, translate, useTranslation} from '@/i18n'
import {showAlert} from '@/utils/showAlert'
import type {ApiErrorBody} from './schema'

/** What a request without an answer fails with, on every platform. */
export const NETWORK_FAILURE = 'Network request failed'

export const isNetworkFailure = (failure: unknown) =>
  failure instanceof TypeError && failure.message === NETWORK_FAILURE

/** For a request that was given up, as the platform's own ones fail. */
export const cancellation = (message: string) =>
  Object.assign(new Error(message), {name: 'AbortError'})

/** The request was given up: by its caller, or by closing the captcha. Nobody needs to be told. */
export const isCancelled = (failure: unknown) =>
  failure instanceof Error && failure.name === 'AbortError'

const isText = (value: unknown): value is string => typeof value === 'string'

/**
 * The one text for the patient in whatever was thrown; nothing when there is nothing to tell.
 * A failure that holds only a number is completed by the fallback.
 */
export function extractErrorMessage(failure: unknown, fallback: string): string | undefined {
  if (!failure || isCancelled(failure)) return undefined
  if (isText(failure)) return failure
  if (failure instanceof Error) return failure.message

  const {message, data, status, originalStatus, error, statusText} = failure as ApiErrorBody
  if (isText(message)) return message
  if (data?.message && isText(data.message)) return data.message
  if (status === 'PARSING_ERROR' && originalStatus) return `${originalStatus} ${fallback}`
  if (isText(error)) return error
  if (isText(statusText)) return [status, statusText].filter(Boolean).join(' ')
  return typeof status === 'number' ? `${status} ${fallback}` : undefined
}

/** What the platform throws by itself. An error for the patient is a plain one, with a text of ours. */
const isPlatformError = (failure: unknown) =>
  failure instanceof Error && /^(Type|Syntax|Range|Reference)Error$/.test(failure.name)

/** The message for the patient. The platform's own error texts are never shown. */
export function tellFailure(
  failure: unknown,
  t: Translate<PlainTranslationKey>,
  fallback = t('errors.error'),
) {
  if (isNetworkFailure(failure)) return t('errors.networkError')
  if (isPlatformError(failure)) return t('errors.somethingWentWrong')
  return extractErrorMessage(failure, fallback)
}

export const getErrorMessage = (failure: unknown) => tellFailure(failure, translate)

/** Gives error messages in the screen's language. */
export function useGetErrorMessage() {
  const {t} = useTranslation()
  return {
    getErrorMessage: (failure: unknown) => tellFailure(failure, t),
  }
}

/** The status that the server wrote into the failure's body. The HTTP status isn't asked. */
export function getErrorStatus(failure: unknown): number | undefined {
  const status = (failure as ApiErrorBody | undefined)?.status
  return typeof status === 'number' ? status : undefined
}

/** The clinic has looked, and there is no such record in the card that was named. */
export const isNotFound = (failure: unknown) => getErrorStatus(failure) === 404

/** Worth another attempt: no connection, or a server in trouble. */
export const isRetryableError = (failure: unknown) =>
  isNetworkFailure(failure) || (getErrorStatus(failure) ?? 0) >= 500

export function showApiError(failure: unknown) {
  const message = getErrorMessage(failure)
  if (message) showAlert(translate('errors.error'), message)
}
