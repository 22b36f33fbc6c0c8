export {type UseAppInfoResult, useAppInfo} from './appInfo'
export {type CaptchaRequest, type CaptchaType, captchaService} from './captchaService'
export {$api, fetchClient} from './client'
export * from './constants'
export * from './dates'
export {
  extractErrorMessage,
  getErrorMessage,
  getErrorMessage as getApiErrorMessage,
  isRetryableError,
  showApiError,
  showRetryableError,
} from './errors'
export {getApiLang, getDeviceAndAppInfo} from './identity'
export {buildApiImageUri, makeApiImageUri, useMakeApiImageUri} from './imageAddress'
export {
  clearQueryCache,
  getAppInfoFromCache,
  invalidate,
  queryCachePersister,
  queryCachePersistOptions,
  queryClient,
  STALE_TIME,
} from './queryClient'
export {QueryKeys, qk} from './queryKeys'
export type * from './schema'
export {REFRESH_TOKEN_PATH, requestNewTokens} from './stages/tokenRefresh'
