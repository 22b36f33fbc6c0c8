import {dehydrate, onlineManager, QueryClient, QueryObserver} from '@tanstack/react-query'
import {crashReports} from '@/platform/crashReports'
import {queryCacheStorage} from '@/storage/storage'
import {failure, scriptServer} from '../../tests/unit/scriptedServer'
import {$api, fetchClient} from './client'
import {cancellation} from './errors'
import {queryCachePersister} from './queryCachePersister'
import {clearQueryCache, queryClient} from './queryClient'

/** The queries that the next start of the app begins with. */
function startAgain() {
  const nextClient = new QueryClient()
  queryCachePersister.restore(nextClient)
  return nextClient.getQueryCache().getAll()
}

beforeEach(() => queryClient.clear())

const read = (path: string, options: Record<string, unknown> = {}) =>
  $api.queryOptions('get', path as '/faq', options)

test('the next start begins with what was read, but with no secrets, searches, free times or writes', async () => {
  scriptServer(() => ['read'])
  const slots = {params: {query: {date: '20300101'}}}
  await Promise.all([
    queryClient.prefetchQuery(read('/visit/list')),
    queryClient.prefetchQuery(read('/auth/temporaryKey')),
    queryClient.prefetchQuery(read('/planning/doctorsTimeSlots', slots)),
    queryClient.prefetchQuery(read('/mmk/headers', {params: {query: {filterString: 'secret'}}})),
  ])
  queryClient.setQueryData(['onlineVisits', undefined], [])
  queryClient.setQueryData(['naumenApiChatToken'], 'secret')
  queryClient.setQueryData(['get', '/clinic/doctors', {timeSlotsDate: '20300101'}], [])
  queryClient.setQueryData(['get', '/clinic/doctors', {searchValue: 'secret'}], [])
  queryClient.setQueryData(['get', '/visit/list', {filterString: 'secret'}], [])

  scriptServer(() => new Promise(() => {}))
  queryClient
    .getMutationCache()
    .build(queryClient, {mutationFn: () => fetchClient.POST('/auth/login', {body: {} as never})})
    .execute({password: 'secret'} as never)

  const copy = dehydrate(queryClient)
  expect(copy.queries.map(({queryKey}) => queryKey)).toEqual([
    ['get', '/visit/list', {}],
    ['onlineVisits', undefined],
  ])
  expect(JSON.stringify(copy)).not.toContain('secret')
})

test.each([
  ['refuses', ['/appInfo'], () => failure(403)],
  ['is in trouble', ['/appInfo', '/visit/list'], () => failure(503)],
  ['answers something else', ['/appInfo', '/visit/list'], () => ({})],
  ['is gone', ['/appInfo', '/visit/list'], () => Promise.reject(new Error())],
])('when the server %s, the next start has %j', async (_, kept, answer) => {
  const reads = [read('/appInfo'), read('/visit/list')]
  for (const script of [() => ['read'], answer]) {
    scriptServer(script)
    const refreshes = reads.map(options => ({...options, staleTime: 0, retry: false}))
    await Promise.all(refreshes.map(options => queryClient.prefetchQuery(options)))
  }
  expect(dehydrate(queryClient).queries.map(({queryKey}) => queryKey[1])).toEqual(kept)
})

test.each([
  '{"buster":"1"}',
  '{"buster":"0","clientState":{"queries":[]}}',
  '{"buster":"1","appCode":"another clinic","clientState":{"queries":[]}}',
  'null',
])('the app starts without the stored copy %s', copy => {
  queryCacheStorage.set('QUERY_CACHE', copy)
  expect(startAgain()).toEqual([])
  expect(queryCacheStorage.getString('QUERY_CACHE')).toBeUndefined()
})

test('without a connection a read fails, and is made again once there is one', async () => {
  jest.useFakeTimers()
  queryClient.mount()
  scriptServer(() => Promise.reject(new TypeError('Network request failed')))
  const observer = new QueryObserver(queryClient, read('/visit/list'))
  const leave = observer.subscribe(() => {})
  onlineManager.setOnline(false)
  await jest.advanceTimersByTimeAsync(5000)
  expect(observer.getCurrentResult()).toMatchObject({status: 'error', fetchStatus: 'idle'})

  scriptServer(() => ['visit'])
  onlineManager.setOnline(true)
  await jest.advanceTimersByTimeAsync(0)
  expect(observer.getCurrentResult().data).toEqual(['visit'])
  leave()
  queryClient.unmount()
  jest.useRealTimers()
})

test('clearing leaves nothing on an open screen, in the copy, or to come', async () => {
  let answerLate = (_: string[]) => {}
  scriptServer(() => ['visit'])
  const observer = new QueryObserver(queryClient, read('/visit/list'))
  const leave = observer.subscribe(() => {})
  await observer.refetch()
  scriptServer(
    () =>
      new Promise<string[]>(resolve => {
        answerLate = resolve
      }),
  )
  observer.refetch()
  jest.useFakeTimers()
  queryCachePersister.write(queryClient)
  jest.runAllTimers()
  expect(startAgain()).toMatchObject([{state: {data: ['visit']}}])
  queryCachePersister.write(queryClient)

  clearQueryCache()
  answerLate(['late visit'])
  jest.runAllTimers()
  jest.useRealTimers()
  await new Promise(resolve => setTimeout(resolve))

  expect(observer.getCurrentResult().data).toBeUndefined()
  expect(queryClient.getQueryCache().getAll()).toEqual([])
  expect(startAgain()).toEqual([])
  leave()
  queryCacheStorage.clearAll()
})

test.each<[object | Error, object | undefined]>([
  [{status: 400, message: 'Anna Petrova'}, {severity: 'warning'}],
  [{status: 500}, {severity: 'error'}],
  [{message: 'no status'}, {severity: 'warning'}],
  [{status: 401}, undefined],
  [{status: 403}, undefined],
  [new TypeError('Network request failed'), undefined],
  [cancellation('Captcha cancelled by user'), {severity: 'warning'}],
])('%j is reported as %j', async (thrown, report) => {
  const reported = jest.spyOn(crashReports, 'report').mockClear()
  const queryKey = ['get', '/auth/temporaryKey', {params: {query: {key: 'secret'}}}]
  const queryFn = () => Promise.reject(thrown)
  await queryClient.prefetchQuery({queryKey, queryFn, retry: false})
  expect(reported.mock.calls.map(([, told]) => told)).toEqual(
    report ? [{...report, context: 'Query ["get","/auth/temporaryKey"]'}] : [],
  )
  expect(String(reported.mock.calls)).not.toContain('Anna')
})
