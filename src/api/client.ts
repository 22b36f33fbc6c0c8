import createFetchClient from 'openapi-fetch'
import createQueryClient from 'openapi-react-query'
import devSettingsRegistry from '@/store/devSettingsRegistry'
import {checkAnswer} from './answer'
import type {paths} from './schema'
import {resendWithCaptcha} from './stages/captcha'
import {setCommonHeaders} from './stages/commonHeaders'
import {type ApiRequest, exchange, isSuccess} from './stages/exchange'
import {resendWithNewToken} from './stages/tokenRefresh'

/** The steps of each request to the clinic server. An old token or a captcha leads to a second sending. */
async function send(request: ApiRequest): Promise<Response> {
  const operation = `${request.method} ${request.url.split('?')[0]}`
  request.url = devSettingsRegistry.getSelectedDevSetting().apiPath + request.url
  await setCommonHeaders(request)

  let answer = await exchange(request)
  answer = await resendWithNewToken(request, answer)
  answer = await resendWithCaptcha(request, answer)

  const {status, body} = checkAnswer(operation, answer)
  // The part of a `Response` that the library uses. The body is parsed already.
  return {
    ok: isSuccess({status}),
    headers: new Headers({'content-length': body === undefined ? '0' : '1'}),
    json: async () => body,
    text: async () => JSON.stringify(body),
  } as Response
}

/** Replaces the platform's `Request`, which loses its body when it is sent for the first time. */
class ResendableRequest implements ApiRequest {
  method = 'GET'
  headers = new Headers()

  constructor(
    public url: string,
    init: Partial<ApiRequest>,
  ) {
    Object.assign(this, init)
  }
}

/** A call of the clinic server. It answers `error` for every failure that the server has told. */
export const fetchClient = createFetchClient<paths>({
  Request: ResendableRequest as unknown as typeof Request,
  fetch: request => send(request as unknown as ApiRequest),
})

/** The same calls bound to the query cache: reads by method, path and options, and writes. */
export const $api = createQueryClient(fetchClient)
