import {type CaptchaType, captchaService} from '../captchaService'
import {getAppInfoFromCache} from '../queryClient'
import type {ApiErrorBody} from '../schema'
import {type ApiAnswer, type ApiRequest, exchange} from './exchange'

const DEMANDS = ['CAPTCHA_NEEDED', 'CAPTCHA_INVALID']

const isCaptchaType = (type: string | undefined): type is CaptchaType =>
  type === 'smartcaptcha' || type === 'recaptchav3'

/** A 422 may ask for a captcha: the patient solves it, and the request goes out again with its token. */
export async function resendWithCaptcha(request: ApiRequest, answer: ApiAnswer) {
  if (answer.status !== 422) return answer
  const {code} = answer.body as ApiErrorBody
  if (!DEMANDS.includes(String(code))) return answer

  const {isCaptchaEnabled, captchaType, captchaSiteKey = ''} = getAppInfoFromCache() ?? {}
  if (!isCaptchaEnabled || !isCaptchaType(captchaType)) return answer

  request.headers.set(
    'captcha-token',
    await captchaService.requestToken(captchaSiteKey, captchaType),
  )
  return exchange(request)
}
