import dayjs from 'dayjs'
import {createContext, type PropsWithChildren, useContext, useEffect} from 'react'
import {type Translate, useLanguage} from '@/i18n'
import {selectIsLogoutProcessing, useAppSelector} from '@/store'
import {$api} from './client'
import {tellFailure} from './errors'
import {queryClient, STALE_TIME} from './queryClient'
import {qk} from './queryKeys'
import type {AppInfo} from './schema'

/** What the sign-up form asks for. The middle name is never required. */
export interface RequiredRegistrationFields {
  isLastNameRequired: boolean
  isFirstNameRequired: boolean
  isMiddleNameRequired: boolean
  isBirthDateRequired: boolean
  isGenderRequired: boolean
}

export function getRequiredRegistrationFields(appInfo?: AppInfo): RequiredRegistrationFields {
  const names = (appInfo?.requiredRegistrationFields || 'lastName,firstName')
    .replaceAll(' ', '')
    .split(',')
  return {
    isLastNameRequired: names.includes('lastName'),
    isFirstNameRequired: names.includes('firstName'),
    isMiddleNameRequired: false,
    isBirthDateRequired: names.includes('birthDate'),
    isGenderRequired: names.includes('gender'),
  }
}

/** Who may have an account or a visit. Clinics write the ages with or without a minus. */
export function getBirthDateLimits(appInfo?: AppInfo) {
  const today = dayjs().startOf('day')
  return {
    minimumDate: today.subtract(Math.abs(appInfo?.ageLimitLow ?? 120), 'year'),
    maximumDate: today.subtract(Math.abs(appInfo?.ageLimitHigh ?? 16), 'year'),
  }
}

const useAppInfoQuery = () => {
  const isLogoutProcessing = useAppSelector(selectIsLogoutProcessing)
  return $api.useQuery(
    'get',
    '/appInfo',
    {},
    {staleTime: STALE_TIME.APP_CONFIG, enabled: !isLogoutProcessing},
  )
}

/** Each clinic of the brand has its own configuration. When it can't be read, the former clinic's stays. */
export async function readAppInfoAnew() {
  // A read that is under way may be the former clinic's.
  await queryClient.cancelQueries({queryKey: qk.appInfo})
  const query = $api.queryOptions('get', '/appInfo', {}, {staleTime: 0, retry: false})
  await queryClient.prefetchQuery(query)
}

/**
 * The query's state is read only when a screen asks for it: most screens need nothing but the
 * configuration, and aren't rendered again for each refresh.
 */
const withReadState = (
  known: {
    appInfo: AppInfo | undefined
    isPetClinic: boolean
    requiredRegistrationFields: RequiredRegistrationFields
  },
  query: ReturnType<typeof useAppInfoQuery>,
  t: Translate,
) => ({
  ...known,
  isLoaded: !!known.appInfo,
  /** Also ends a read that gets no answer. */
  reload: async () => {
    await queryClient.cancelQueries({queryKey: qk.appInfo})
    query.refetch()
  },
  get isLoading() {
    return query.isLoading
  },
  get isFetching() {
    return query.isFetching
  },
  get isError() {
    return query.isError
  },
  get error() {
    const fallback = t('errors.appInfoError')
    return query.isError ? tellFailure(query.error, t, fallback) || fallback : undefined
  },
})

function useReadAppInfo() {
  const {t, setUiType} = useLanguage()
  const query = useAppInfoQuery()
  const appInfo = query.data
  const isPetClinic = appInfo?.uiType === 'petClinic'
  const requiredRegistrationFields = getRequiredRegistrationFields(appInfo)

  useEffect(() => setUiType(isPetClinic ? 'pet' : undefined), [isPetClinic, setUiType])

  return withReadState({appInfo, isPetClinic, requiredRegistrationFields}, query, t)
}

const AppInfoContext = createContext<ReturnType<typeof useReadAppInfo> | null>(null)

/** Reads the configuration once for all components, of which dozens on a page may ask for it. */
export const AppInfoProvider = ({children}: PropsWithChildren) => (
  <AppInfoContext value={useReadAppInfo()}>{children}</AppInfoContext>
)

/** What the clinic server offers, and how. The copy of the last start is there at once. */
export function useAppInfo() {
  const appInfo = useContext(AppInfoContext)
  if (!appInfo) throw new Error('useAppInfo must be used within an AppInfoProvider')
  return appInfo
}
