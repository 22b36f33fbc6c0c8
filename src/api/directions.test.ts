import {act, waitFor} from '@testing-library/react'
import {renderInApp, signIn} from '../../tests/unit/renderInApp'
import {failure, scriptPaths} from '../../tests/unit/scriptedServer'
import {useDirection} from './directions'
import {clearQueryCache, queryClient} from './queryClient'

test('a direction that a list has brought outlives a failure of its own read, but not a sign-out', async () => {
  signIn()
  scriptPaths({
    '/user/info': {lastName: 'Petrova', mmkList: [{clinicIds: [1]}]},
    '/mmk/linkedList': [],
    '/user/defaultMmkId': {defaultMmkId: 'parent'},
    '/mmk/directions': () => failure(400),
  })
  const listOfOwner = {params: {query: {mmkId: 'parent', allAccess: true}}}
  queryClient.setQueryData(['get', '/mmk/directions', listOfOwner], [{id: 5}])

  const {result} = renderInApp(() => useDirection(5))
  await waitFor(() => expect(result.current.error).toBeTruthy())
  expect(result.current.direction).toEqual({id: 5})

  act(clearQueryCache)
  await waitFor(() => expect(result.current.direction).toBeUndefined())
})
