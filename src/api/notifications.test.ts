import {act, waitFor} from '@testing-library/react'
import {renderInApp, signIn} from '../../tests/unit/renderInApp'
import {failure, later, scriptPaths} from '../../tests/unit/scriptedServer'
import {
  useMarkAllAsRead,
  useMarkAsRead,
  useNotification,
  useNotificationsCount,
  useNotificationsInfinite,
} from './notifications'
import type {OwnerQuery} from './schema'

beforeEach(signIn)

const answers = {
  '/notification/list': [
    {id: 1, isRead: false},
    {id: 2, isRead: false},
  ],
  '/notification/count': ({body}: {body: unknown}) =>
    (body as OwnerQuery).mmkId === 'parent' ? 2 : 0,
}

function useNotifications() {
  const list = useNotificationsInfinite({mmkId: undefined, readState: 'All'})
  const ownCount = useNotificationsCount({mmkId: 'parent'})
  const childsCount = useNotificationsCount({mmkId: '77'})
  return {
    shown: {
      read: list.data?.pages.flat().map(({isRead}) => isRead),
      counts: [ownCount.count, childsCount.count],
    },
    refetch: list.refetch,
    ...useMarkAsRead(),
    ...useMarkAllAsRead(),
  }
}

const unread = {read: [false, false], counts: [2, 0]}

async function openNotifications() {
  const {result} = renderInApp(useNotifications)
  const expectShown = (shown: object) => waitFor(() => expect(result.current.shown).toEqual(shown))
  await expectShown(unread)
  return {notifications: result, expectShown}
}

test('a mark shows before the server has answered, and goes when it refuses', async () => {
  const mark = later()
  scriptPaths({...answers, '/notification/state': () => mark.promise})
  const {notifications, expectShown} = await openNotifications()
  act(() => notifications.current.markAsRead(1))
  await expectShown({read: [true, false], counts: [1, 0]})
  mark.answer(failure(400))
  await expectShown(unread)
})

test('a read that was under way does not undo the marks', async () => {
  scriptPaths(answers)
  const {notifications, expectShown} = await openNotifications()
  const list = later()
  scriptPaths({'/notification/list': () => list.promise})
  act(() => void notifications.current.refetch())
  act(() => void notifications.current.markAllAsRead('parent'))
  await expectShown({read: [true, true], counts: [0, 0]})
  await act(async () => list.answer(answers['/notification/list']))
  await expectShown({read: [true, true], counts: [0, 0]})
})

test('the first load goes on while a mark waits for its answer', async () => {
  const list = later()
  scriptPaths({...answers, '/notification/list': () => list.promise})
  const {result} = renderInApp(useNotifications)
  act(() => result.current.markAsRead(1))
  await act(async () => list.answer(answers['/notification/list']))
  await waitFor(() => expect(result.current.shown.read).toEqual([false, false]))
})

test('a notification is looked for in everybody’s list, until it is found', async () => {
  const lists = {parent: [{id: 1}], 77: [{id: 7, body: 'Nina’s'}], 88: []}
  const requests = scriptPaths({
    '/mmk/linkedList': [
      {number: '77', clinicId: 1},
      {number: '77', clinicId: 2},
      {number: '88', clinicId: 1},
    ],
    '/notification/list': ({body}) =>
      lists[((body as OwnerQuery).mmkId ?? 'parent') as keyof typeof lists],
  })
  const {result} = renderInApp(() => [useNotification(7), useNotification(9)] as const)
  await waitFor(() =>
    expect(result.current.map(({isLoading}) => isLoading)).toEqual([false, false]),
  )
  expect(result.current.map(({notification}) => notification)).toEqual([lists[77][0], null])
  expect(requests.filter(({path}) => path === '/notification/list')).toHaveLength(2 + 3)
})
