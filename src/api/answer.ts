import {translate} from '@/i18n'
import {getAppInfoFromCache} from './queryClient'
import type {paths} from './schema'
import {type ApiAnswer, isSuccess} from './stages/exchange'

type AnswersList = {responses: {200: {content: {'application/json': unknown[]}}}}
type ListRead = {
  [Path in keyof paths]:
    | (paths[Path] extends {get: AnswersList} ? `GET ${Path}` : never)
    | (paths[Path] extends {post: AnswersList} ? `POST ${Path}` : never)
}[keyof paths]

/** The operations that answer with a list. */
const LISTS: Record<ListRead, true> = {
  'GET /agreementTypes': true,
  'GET /auth/sessions': true,
  'GET /user/notificationSettings': true,
  'GET /clinic/doctors': true,
  'GET /clinic/doctorSpecializations': true,
  'GET /clinic/filials': true,
  'GET /clinic/promoActions': true,
  'GET /planning/doctorFreeDates': true,
  'GET /planning/doctorsTimeSlots': true,
  'GET /planning/visitKinds': true,
  'GET /visit/list': true,
  'GET /invoice/list': true,
  'GET /mmk/linkedList': true,
  'GET /mmk/recordTypes': true,
  'GET /mmk/headers': true,
  'GET /mmk/directions': true,
  'GET /mmk/prescriptionsByDate': true,
  'GET /mmk/prescribedDrugs': true,
  'POST /notification/list': true,
  'GET /faq': true,
}

/**
 * Makes sure that callers get the kind of answer that they asked for. A list without content becomes an
 * empty one; any other kind of answer counts as a failed request.
 */
export function checkAnswer(operation: string, answer: ApiAnswer): ApiAnswer {
  if (!isSuccess(answer)) return answer
  // Each setting has a default. An answer without content changes none of those that are known.
  if (operation === 'GET /appInfo') {
    return {...answer, body: answer.body ?? getAppInfoFromCache() ?? {}}
  }
  const isList = operation in LISTS
  const body = answer.body ?? (isList ? [] : undefined)
  const isNobody = operation === 'GET /user/info' && !Object.keys(body ?? {}).length
  const isOdd = isList ? !Array.isArray(body) : isNobody
  if (!isOdd) return {...answer, body}
  return {status: 502, body: {status: 502, message: translate('DataLoadingError.message')}}
}

/** The data that a call was answered with. A failure is thrown, as the query cache expects. */
export async function readAnswer<Data>(call: Promise<{data?: Data; error?: unknown}>) {
  const {data, error} = await call
  if (error) throw error
  return data as Data extends unknown[] ? Data : Data | undefined
}
