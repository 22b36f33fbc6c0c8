import {act, waitFor} from '@testing-library/react'
import {renderInApp, signIn} from '../../../tests/unit/renderInApp'
import {failure, later, scriptPaths} from '../../../tests/unit/scriptedServer'
import {useHomeData} from './useHomeData'

beforeEach(signIn)

const patient = {
  '/appInfo': {isDirectionsEnabled: false},
  '/user/info': {lastName: 'Petrova', mmkList: [{clinicIds: [1]}]},
  '/mmk/linkedList': [],
  '/user/defaultMmkId': {defaultMmkId: 'parent'},
  '/notification/list': [],
  '/mmk/directions': [],
}

test('a failure stays told while the clinic is asked again', async () => {
  const again = later()
  let attempts = 0
  scriptPaths({
    ...patient,
    '/visit/list': () => (attempts++ === 0 ? failure(400) : again.promise),
  })
  const {result} = renderInApp(useHomeData)
  await waitFor(() => expect(result.current.hasFailure).toBe(true))
  act(() => void result.current.retry())
  await waitFor(() => expect(result.current.isRefreshing).toBe(true))
  expect(result.current.hasFailure).toBe(true)
  again.answer([{id: 1}])
  await waitFor(() => expect(result.current).toMatchObject({hasFailure: false, visits: [{id: 1}]}))
})

test('a refresh asks for the visits again, and for no directions where the clinic has none', async () => {
  const requests = scriptPaths({...patient, '/visit/list': []})
  const getAsked = (path: string) => requests.filter(request => request.path.startsWith(path))
  const {result} = renderInApp(useHomeData)
  await waitFor(() => expect(getAsked('/visit/list')).toHaveLength(1))
  await waitFor(() => expect(result.current.isRefreshing).toBe(false))

  act(() => result.current.refresh())
  await waitFor(() => expect(getAsked('/visit/list')).toHaveLength(2))
  await waitFor(() => expect(result.current.isRefreshing).toBe(false))
  expect(getAsked('/mmk/directions')).toEqual([])
})
