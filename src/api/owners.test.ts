import {notifyManager} from '@tanstack/react-query'
import {act, waitFor} from '@testing-library/react'
import {applicationStore, setIsPinPassed} from '@/store'
import {renderInApp, signIn} from '../../tests/unit/renderInApp'
import {failure, later, scriptPaths} from '../../tests/unit/scriptedServer'
import {chooseOwner, holdOwner, useChosenOwner, useMmkLinkedList, useUserInfo} from './owners'
import {queryClient} from './queryClient'
import {qk} from './queryKeys'
import {abandonRequests} from './stages/exchange'

// What is held is on the screen at once, so that a test needn't wait for it, which would hide a wrong person.
notifyManager.setScheduler(queueMicrotask)

beforeEach(signIn)

const family = {
  '/user/info': {
    lastName: 'Petrova',
    firstName: 'Anna',
    mmkList: [{clinicIds: [1]}, {}, {clinicIds: [2]}],
  },
  '/mmk/linkedList': [
    {number: '77', name: 'Ivan', clinicId: '3'},
    {number: '88', name: 'Olga', clinicId: 4},
    {number: '77', name: 'Ivan', clinicId: 5},
  ],
}
const anna = {number: 'parent', name: 'Petrova Anna', clinicIds: [1, 2]}
const ivan = {number: '77', name: 'Ivan', clinicIds: [3, 5]}
const olga = {number: '88', name: 'Olga', clinicIds: [4]}

test('the account holder comes first, and a card kept by two clinics is one owner', async () => {
  scriptPaths(family)
  const {result} = renderInApp(() => useMmkLinkedList())
  await waitFor(() => expect(result.current.isFetching).toBe(false))
  expect(result.current.data).toEqual([anna, ivan, olga])
})

test.each([
  ['the one chosen last', '77', undefined, ivan],
  ['the account holder when that card is gone', '99', undefined, anna],
  ['nobody for a number that nobody has', '77', '99', undefined],
])('the owner is %s', async (_, defaultMmkId, number, expected) => {
  scriptPaths({...family, '/user/defaultMmkId': {defaultMmkId}})
  const {result} = renderInApp(() => useChosenOwner(number))
  await waitFor(() => expect(result.current.isLoading).toBe(false))
  expect(result.current.data).toEqual(expected)
})

test('until it is known who was chosen, the account holder doesn’t stand in', async () => {
  const choice = later()
  scriptPaths({...family, '/user/defaultMmkId': () => choice.promise})
  const {result} = renderInApp(() => [useChosenOwner(), useMmkLinkedList().data] as const)
  await waitFor(() => expect(result.current[1]).toHaveLength(3))
  expect(result.current[0]).toMatchObject({data: undefined, isFetching: true})
  choice.answer({defaultMmkId: '88'})
  await waitFor(() => expect(result.current[0].data).toEqual(olga))
})

test('nobody is chosen while the choice can’t be read, until the patient makes one', async () => {
  const requests = scriptPaths({
    ...family,
    '/user/defaultMmkId': ({method}) => (method === 'POST' ? {} : failure(400)),
  })
  const {result} = renderInApp(() => [useChosenOwner(), useUserInfo()] as const)
  await waitFor(() => expect(result.current[0].error).toBeTruthy())
  expect(result.current[0].data).toBeUndefined()
  expect(result.current[1].isLoaded).toBe(false)
  requests.length = 0
  await act(() => chooseOwner(ivan))
  // Also once the clinic has been asked again.
  await waitFor(() => expect(requests.map(({method}) => method)).toContain('GET'))
  expect(result.current[0]).toMatchObject({data: ivan, error: undefined})
})

test('a choice that can’t be read is no failure for a patient without relatives', async () => {
  const relatives = later()
  scriptPaths({
    ...family,
    '/mmk/linkedList': () => relatives.promise,
    '/user/defaultMmkId': failure(400),
  })
  const {result} = renderInApp(() => [useChosenOwner(), useMmkLinkedList()] as const)
  await waitFor(() => expect(queryClient.isFetching({queryKey: qk.defaultMmkId})).toBe(0))
  expect(result.current[0]).toMatchObject({isFetching: true, error: undefined})
  relatives.answer([])
  await waitFor(() => expect(result.current[0]).toMatchObject({data: anna, error: undefined}))
})

test('when the linked cards can’t be read, the patient’s own data still is', async () => {
  scriptPaths({
    ...family,
    '/mmk/linkedList': failure(400),
    '/user/defaultMmkId': {defaultMmkId: 'parent'},
  })
  const {result} = renderInApp(() => [useChosenOwner(), useUserInfo()] as const)
  await waitFor(() => expect(result.current[1].isLoaded).toBe(true))
  expect(result.current[0]).toMatchObject({isFetching: false, error: {status: 400}})
})

test('before the PIN is passed nobody is named, though the cache knows them', () => {
  applicationStore.dispatch(setIsPinPassed(false))
  for (const [path, answer] of Object.entries(family)) {
    queryClient.setQueryData(['get', path, {}], answer)
  }
  const {result} = renderInApp(() => useMmkLinkedList())
  expect(result.current).toMatchObject({data: [], isFetching: false})
})

test.each([null, {}])('%j about the patient is a failed read, not nobody', async answer => {
  scriptPaths({...family, '/user/defaultMmkId': {defaultMmkId: 'parent'}, '/user/info': answer})
  const {result} = renderInApp(() => useChosenOwner())
  await waitFor(() => expect(result.current.isFetching).toBe(false))
  expect(result.current).toMatchObject({data: undefined, error: {status: 502}})
})

test('the latest of several choices counts, also when the first gets lost, but not after a sign-out', async () => {
  const first = later()
  const answers = [first.promise, {}, later().promise]
  const requests = scriptPaths({'/user/defaultMmkId': () => answers.shift() ?? {}})
  const getChosen = () => requests.map(({body}) => (body as {mmkId: string}).mmkId)

  const choices = [ivan, anna, olga].map(chooseOwner)
  first.answer(failure(503))
  await Promise.all(choices)
  expect(getChosen()).toEqual(['77', '88'])

  const givenUp = [ivan, anna].map(chooseOwner)
  await waitFor(() => expect(requests).toHaveLength(3))
  abandonRequests()
  await expect(Promise.all(givenUp)).rejects.toThrow('Aborted')
  expect(requests).toHaveLength(3)
})

test('who was only passed on the way to another is never shown', async () => {
  const readShown = () => queryClient.getQueryData([...qk.defaultMmkId, {}])
  const shown: unknown[] = []
  scriptPaths({
    '/user/defaultMmkId': () => {
      shown.push(readShown())
      return {}
    },
  })
  await Promise.all([ivan, olga].map(chooseOwner))
  expect(shown).toEqual([undefined, undefined])
  expect(readShown()).toEqual({defaultMmkId: '88'})
})

test('an older read of the choice doesn’t bring the former person back', async () => {
  const older = later()
  const reads = [{defaultMmkId: '77'}, older.promise]
  scriptPaths({
    ...family,
    '/user/defaultMmkId': ({method}) =>
      method === 'POST' ? {} : (reads.shift() ?? {defaultMmkId: '88'}),
  })
  const {result} = renderInApp(() => useChosenOwner().data)
  await waitFor(() => expect(result.current).toEqual(ivan))
  queryClient.invalidateQueries({queryKey: qk.defaultMmkId})
  await waitFor(() => expect(reads).toEqual([]))
  await act(() => chooseOwner(olga))
  await act(async () => older.answer({defaultMmkId: '77'}))
  expect(result.current).toEqual(olga)
})

test.each(['this', 'another'])(
  'the patient’s own answer holds until %s phone has a choice stored',
  async phone => {
    let stored = anna.number
    let canStore = false
    scriptPaths({
      ...family,
      '/user/defaultMmkId': ({method, body}) => {
        if (method === 'GET') return {defaultMmkId: stored}
        if (canStore) stored = (body as {mmkId: string}).mmkId
        throw new TypeError('Failed to fetch')
      },
    })
    const {result} = renderInApp(() => useChosenOwner().data)
    const readAgain = () => act(() => queryClient.refetchQueries({queryKey: qk.defaultMmkId}))
    act(() => void holdOwner(ivan.number))
    await act(() => chooseOwner(ivan).catch(() => {}))
    await readAgain()
    expect(result.current).toEqual(ivan)

    canStore = true
    if (phone === 'this') await act(() => chooseOwner(olga).catch(() => {}))
    else stored = olga.number
    await readAgain()
    await waitFor(() => expect(result.current).toEqual(olga))
  },
)
