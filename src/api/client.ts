import createFetchClient from 'openapi-fetch'
import createQueryClient from 'openapi-react-query'
import devSettingsRegistry from '@/store/devSettingsRegistry'
import type {paths} from './schema'
import {resendWithCaptcha} from './stages/captcha'
import {setCommonHeaders} from './stages/commonHeaders'
import {type ApiRequest, exchange} from './stages/exchange'
import {resendWithNewToken} from './stages/tokenRefresh'

/** What each request to the clinic server passes, in this order. It is sent again once for each reason. */
async function send(request: ApiRequest): Promise<Response> {
  request.url = devSettingsRegistry.getSelectedDevSetting().apiPath + request.url
  await setCommonHeaders(request)

  let answer = await exchange(request)
  answer = await resendWithNewToken(request, answer)
  answer = await resendWithCaptcha(request, answer)

  const {text, ...status} = answer
  return new Response(text || null, {...status, headers: text ? {} : {'content-length': '0'}})
}

/** Stands in for the platform's request, which loses its body with the first sending. */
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
