import type {InfiniteData} from '@tanstack/react-query'
import {DEFAULT_CHOSEN_OWNER_MMK_ID} from '@/store'
import {$api} from './client'
import {specializationList} from './doctors'
import {mmkHeaderList} from './medicalCard'
import {notificationList, unreadCountQuery} from './notifications'
import {findChosenOwner, listOwners} from './owners'
import {type PagedList, pagedQuery} from './pagedList'
import {queryClient} from './queryClient'
import type {DefaultMmkId, LinkedMmk, OwnerQuery, UserInfo, Visit, VisitListQuery} from './schema'
import {getSessionSignal} from './stages/exchange'
import {visitList} from './visits'

/*
 * Reads ahead what the main screens show, with the same query keys. A failure is ignored here: the
 * screen that needs the data reads it again and tells the patient.
 */

/** The first pages that these screens ask for. */
export const PREFETCH_PAGE_SIZE = {
  HOME_VISITS: 3,
  HOME_NOTIFICATIONS: 3,
  HOME_SPECIALIZATIONS: 3,
  TELEMED_VISITS: 20,
  MEDCARD_HEADERS: 10,
} as const

const prefetchList = <Params, Page, PageParam>(
  list: PagedList<Params, Page, PageParam>,
  params: Params,
  pageSize: number,
) => queryClient.prefetchInfiniteQuery(pagedQuery(list, params, pageSize))

const prefetchUserInfo = (mmkId: string | undefined) =>
  queryClient.prefetchQuery($api.queryOptions('get', '/user/info', {params: {query: {mmkId}}}))

/** The configuration and the account: whatever comes next depends on whose data it is. */
export const prefetchCriticalData = () =>
  Promise.all([
    queryClient.prefetchQuery($api.queryOptions('get', '/appInfo', {}, {staleTime: 0})),
    queryClient.prefetchQuery($api.queryOptions('get', '/user/info', {})),
    prefetchUserInfo(DEFAULT_CHOSEN_OWNER_MMK_ID),
    queryClient.prefetchQuery($api.queryOptions('get', '/mmk/linkedList', {})),
    queryClient.prefetchQuery($api.queryOptions('get', '/user/defaultMmkId', {})),
  ])

/** The owner that the screens will choose; none while that isn't known. */
function getOwnerFromCache(): OwnerQuery | undefined {
  const accountHolder = queryClient.getQueryData<UserInfo>(['get', '/user/info', {}])
  const linkedCards = queryClient.getQueryData<LinkedMmk[]>(['get', '/mmk/linkedList', {}])
  const chosen = queryClient.getQueryData<DefaultMmkId>(['get', '/user/defaultMmkId', {}])
  const owner = findChosenOwner(listOwners(linkedCards ?? [], accountHolder), chosen)
  return owner && {mmkId: owner.number, clinicId: owner.clinicIds[0]}
}

function getBrandIdsFromCache() {
  const accountHolder = queryClient.getQueryData<UserInfo>(['get', '/user/info', {}])
  const brandIds = accountHolder?.mmkList?.flatMap(({brandId}) => brandId || [])
  return [...new Set(brandIds)]
}

const homeVisitsOf = ({mmkId}: OwnerQuery): VisitListQuery => ({
  futureVisits: true,
  mmkId,
  includeCancelled: false,
})

function prefetchHome(owner: OwnerQuery) {
  const {mmkId} = owner
  const homeSpecializations = {clinicId: 0, sortOrder: 'preset', withOnlineSlots: false} as const
  const directions = {mmkId, filterAnswered: false, allAccess: true}

  return Promise.all([
    prefetchList(visitList, homeVisitsOf(owner), PREFETCH_PAGE_SIZE.HOME_VISITS),
    prefetchList(
      notificationList,
      {mmkId, readState: 'Unread'},
      PREFETCH_PAGE_SIZE.HOME_NOTIFICATIONS,
    ),
    queryClient.prefetchQuery(unreadCountQuery(owner)),
    prefetchUserInfo(mmkId),
    queryClient.prefetchQuery(
      $api.queryOptions('get', '/mmk/directions', {params: {query: directions}}),
    ),
    queryClient.prefetchQuery($api.queryOptions('get', '/story/list', {})),
    queryClient.prefetchQuery($api.queryOptions('get', '/clinic/promoActions', {})),
    prefetchList(specializationList, homeSpecializations, PREFETCH_PAGE_SIZE.HOME_SPECIALIZATIONS),
  ])
}

const prefetchMedicalCard = (owner: OwnerQuery) =>
  Promise.all([
    queryClient.prefetchQuery($api.queryOptions('get', '/mmk/recordTypes', {})),
    prefetchList(mmkHeaderList, owner, PREFETCH_PAGE_SIZE.MEDCARD_HEADERS),
    ...getBrandIdsFromCache().map(brandId =>
      queryClient.prefetchQuery(
        $api.queryOptions('get', '/clinic/brandInfo', {params: {query: {brandId}}}),
      ),
    ),
  ])

/** The future visits of the telemedicine tab are those of the home screen. */
const prefetchOtherTabs = (owner: OwnerQuery) =>
  Promise.all([
    queryClient.prefetchQuery($api.queryOptions('get', '/clinic/filials', {})),
    prefetchList(
      visitList,
      {...homeVisitsOf(owner), futureVisits: false},
      PREFETCH_PAGE_SIZE.TELEMED_VISITS,
    ),
    queryClient.prefetchQuery($api.queryOptions('get', '/invoice/debt', {params: {query: owner}})),
  ])

/** A visit on the home screen opens from the cache. */
async function prefetchHomeVisitCards(owner: OwnerQuery) {
  const key = visitList.queryKey(homeVisitsOf(owner))
  const list = queryClient.getQueryData<InfiniteData<Visit[]>>(key)
  const visits = list?.pages.flat() ?? []
  await Promise.all(
    visits.map(({id: specificRecordId, clinicId}) =>
      queryClient.prefetchQuery(
        $api.queryOptions('get', '/visit/list', {
          params: {query: {specificRecordId, clinicId, mmkId: owner.mmkId}},
        }),
      ),
    ),
  )
}

/**
 * One screen after the other: a phone sends only five requests to a server at once, and what the
 * patient opens on a slow connection would have to wait for all requests that were sent before.
 */
export async function prefetchMainScreens() {
  const session = getSessionSignal()
  const screens = [prefetchHome, prefetchMedicalCard, prefetchOtherTabs, prefetchHomeVisitCards]
  for (const prefetch of screens) {
    const owner = getOwnerFromCache()
    if (session.aborted || !owner) return
    await prefetch(owner)
  }
}

/** Never fails, and nobody waits for it. It ends with the session. */
export async function prefetchAfterAuth() {
  const session = getSessionSignal()
  try {
    await prefetchCriticalData()
    if (!session.aborted) await prefetchMainScreens()
  } catch {}
}
