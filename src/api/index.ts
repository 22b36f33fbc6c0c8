export {useDeleteAccount} from './account'
export {readAgreementTypes, useAgreementTypes} from './agreements'
export {AppInfoProvider, getBirthDateLimits, readAppInfoAnew, useAppInfo} from './appInfo'
export {useBookVisit} from './bookVisit'
export {type CaptchaRequest, type CaptchaType, captchaService} from './captchaService'
export {$api, fetchClient} from './client'
export * from './clinics'
export * from './constants'
export {useChangeEmailMutation} from './contacts'
export * from './dates'
export {useDirection, useDirections} from './directions'
export {
  useAddDoctorReview,
  useClinicDoctor,
  useClinicDoctorsInfinite,
  useClinicSpecializationsInfinite,
  useDoctorFreeDates,
  useDoctorReviewsInfinite,
  useDoctorTimeSlots,
  useFavoriteDoctors,
  useToggleFavoriteDoctor,
} from './doctors'
export {
  cancellation,
  extractErrorMessage,
  getErrorMessage,
  isCancelled,
  isRetryableError,
  showApiError,
  useGetErrorMessage,
} from './errors'
export {getApiLang, getDeviceAndAppInfo} from './identity'
export {makeApiImageUri, useMakeApiImageUri} from './imageAddress'
export {beginPayment} from './invoicePayment'
export {useInvoice, useInvoiceListInfinite} from './invoices'
export {
  useActiveDrugNames,
  useAddMmkReview,
  useMarkIntake,
  useMmkHeadersInfinite,
  useMmkPrescriptionsByDate,
  useMmkRecord,
  useMmkRecordTypes,
  usePrescribedDrugs,
} from './medicalCard'
export {setupNetworkManagers} from './networkManagers'
export {
  optimisticMarkAsRead,
  rollbackNotifications,
  useMarkAllAsRead,
  useMarkAsRead,
  useNewestNotifications,
  useNotification,
  useNotificationsCount,
  useNotificationsInfinite,
} from './notifications'
export {useChatInfo, useNaumenApiChatToken} from './operatorChat'
export {restartReads} from './optimistic'
export {useOwnerRead} from './ownerRead'
export {
  chooseOwner,
  holdOwner,
  isOwnerParent,
  type MmkOwner,
  useChosenOwner,
  useMmkLinkedList,
  useUserInfo,
} from './owners'
export {
  PREFETCH_PAGE_SIZE,
  prefetchAfterAuth,
  prefetchCriticalData,
  prefetchMainScreens,
} from './prefetch'
export {
  clearQueryCache,
  forgetAnswers,
  getAppInfoFromCache,
  invalidate,
  queryClient,
  restoreQueryCache,
  STALE_TIME,
} from './queryClient'
export {getQuery, QueryKeys, qk} from './queryKeys'
export type * from './schema'
export {sendLetter, UnknownArrival} from './sendForGood'
export {abandonRequests, exchange} from './stages/exchange'
export {requestNewTokens, whenTokensAreSettled} from './stages/tokenRefresh'
export {usePlExam, useVisitKinds} from './visitKinds'
export {
  useCancelVisit,
  useEverybodysVisits,
  usePastVisits,
  useVisit,
  useVisitsInfinite,
} from './visits'
