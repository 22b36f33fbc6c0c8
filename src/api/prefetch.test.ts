import {waitFor} from '@testing-library/react'
import nextFrame from '@/utils/nextFrame'
import {signIn} from '../../tests/unit/renderInApp'
import {later, scriptServer} from '../../tests/unit/scriptedServer'
import {prefetchAfterAuth} from './prefetch'
import {abandonRequests} from './stages/exchange'

beforeEach(signIn)

const account = {
  '/user/info': {mmkList: [{brandId: 1}, {brandId: 1}, {clinicIds: [1]}]},
  '/mmk/linkedList': [{number: '77', clinicId: 3}],
  '/user/defaultMmkId': {defaultMmkId: '77'},
}

test('the account is read first, then the screens of its chosen owner, then their visits', async () => {
  const requests = scriptServer(({path}) => {
    if (path.startsWith('/visit/list?futureVisits=true')) return [{id: 9, clinicId: 3}]
    return account[path.split('?')[0] as keyof typeof account] ?? []
  })
  await prefetchAfterAuth()

  const sent = requests.map(({path, body}) => path + (body ? JSON.stringify(body) : ''))
  expect(sent.slice(0, 5)).toEqual([
    '/appInfo',
    '/user/info',
    '/user/info?mmkId=parent',
    '/mmk/linkedList',
    '/user/defaultMmkId',
  ])
  expect(sent).toEqual(
    expect.arrayContaining([
      '/notification/count{"readState":"Unread","mmkId":"77","clinicId":3}',
      '/invoice/debt?mmkId=77&clinicId=3',
      '/mmk/headers?mmkId=77&clinicId=3&startIndex=0&count=10',
    ]),
  )
  expect(sent.filter(path => path.startsWith('/clinic/brandInfo'))).toHaveLength(1)
  expect(sent.at(-1)).toBe('/visit/list?specificRecordId=9&clinicId=3&mmkId=77')
})

test.each([
  ['wait until home has been read', true],
  ['are left alone when the session ends before', false],
])('the other screens %s', async (_, isSessionGoingOn) => {
  const stories = later()
  const requests = scriptServer(({path}) => {
    if (path === '/story/list') return stories.promise
    return account[path.split('?')[0] as keyof typeof account] ?? []
  })
  const askedFor = (path: string) => requests.some(request => request.path.startsWith(path))
  const reading = prefetchAfterAuth()
  await waitFor(() => expect(askedFor('/clinic/promoActions')).toBe(true))
  await nextFrame({withSetTimeout: true})
  expect(askedFor('/mmk/headers')).toBe(false)
  if (isSessionGoingOn) stories.answer({})
  else abandonRequests()
  await reading
  expect(askedFor('/mmk/headers')).toBe(isSessionGoingOn)
})
