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
import {visitList} from './visits'

/*
 * Reads ahead what the main screens show, under the very keys that they read. A failure is no
 * concern here: the screen that needs the data reads it again and tells.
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

const prefetchUserInfo = (mmkId?: string) =>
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

/** The owner that the screens will choose. */
function getOwnerFromCache(): OwnerQuery {
  const accountHolder = queryClient.getQueryData<UserInfo>(['get', '/user/info', {}])
  const linkedCards = queryClient.getQueryData<LinkedMmk[]>(['get', '/mmk/linkedList', {}])
  const chosen = queryClient.getQueryData<DefaultMmkId>(['get', '/user/defaultMmkId', {}])
  const owner = findChosenOwner(listOwners(linkedCards ?? [], accountHolder), chosen?.defaultMmkId)
  return {mmkId: owner?.number, clinicId: owner?.clinicIds[0]}
}

function getBrandIdsFromCache() {
  const accountHolder = queryClient.getQueryData<UserInfo>(['get', '/user/info', {}])
  const brandIds = accountHolder?.mmkList?.flatMap(({brandId}) => brandId || [])
  return [...new Set(brandIds)]
}

/** The first pages of the main screens' lists, and their single reads. */
async function prefetchScreensOf({mmkId, clinicId}: OwnerQuery) {
  const homeVisits = {futureVisits: true, mmkId, includeCancelled: false}
  const homeSpecializations = {clinicId: 0, sortOrder: 'preset', withOnlineSlots: false} as const
  const directions = {mmkId, filterAnswered: false, allAccess: true}

  await Promise.all([
    prefetchList(visitList, homeVisits, PREFETCH_PAGE_SIZE.HOME_VISITS),
    prefetchList(
      notificationList,
      {mmkId, readState: 'Unread'},
      PREFETCH_PAGE_SIZE.HOME_NOTIFICATIONS,
    ),
    queryClient.prefetchQuery(unreadCountQuery({mmkId, clinicId})),
    prefetchUserInfo(mmkId),
    queryClient.prefetchQuery(
      $api.queryOptions('get', '/mmk/directions', {params: {query: directions}}),
    ),
    queryClient.prefetchQuery($api.queryOptions('get', '/story/list', {})),
    queryClient.prefetchQuery($api.queryOptions('get', '/clinic/promoActions', {})),
    prefetchList(specializationList, homeSpecializations, PREFETCH_PAGE_SIZE.HOME_SPECIALIZATIONS),
    queryClient.prefetchQuery($api.queryOptions('get', '/clinic/filials', {})),
    queryClient.prefetchQuery(
      $api.queryOptions('get', '/invoice/debt', {params: {query: {mmkId, clinicId}}}),
    ),
    ...getBrandIdsFromCache().map(brandId =>
      queryClient.prefetchQuery(
        $api.queryOptions('get', '/clinic/brandInfo', {params: {query: {brandId}}}),
      ),
    ),
    queryClient.prefetchQuery($api.queryOptions('get', '/mmk/recordTypes', {})),
    prefetchList(mmkHeaderList, {mmkId, clinicId}, PREFETCH_PAGE_SIZE.MEDCARD_HEADERS),
    // The future ones of the telemedicine tab are those of the home screen.
    prefetchList(
      visitList,
      {futureVisits: false, mmkId, includeCancelled: false},
      PREFETCH_PAGE_SIZE.TELEMED_VISITS,
    ),
  ])
  await prefetchHomeVisitCards(homeVisits)
}

/** A visit on the home screen opens from the cache. */
async function prefetchHomeVisitCards(homeVisits: VisitListQuery) {
  const list = queryClient.getQueryData<InfiniteData<Visit[]>>(visitList.queryKey(homeVisits))
  const visits = list?.pages.flat() ?? []
  await Promise.all(
    visits.map(({id: specificRecordId, clinicId}) =>
      queryClient.prefetchQuery(
        $api.queryOptions('get', '/visit/list', {
          params: {query: {specificRecordId, clinicId, mmkId: homeVisits.mmkId}},
        }),
      ),
    ),
  )
}

export const prefetchMainScreens = () => prefetchScreensOf(getOwnerFromCache())

/** Never fails, and nobody waits for it. */
export async function prefetchAfterAuth() {
  try {
    await prefetchCriticalData()
    await prefetchMainScreens()
  } catch {}
}
