import {act, waitFor} from '@testing-library/react'
import {queryClient} from '@/api'
import {renderInApp, signIn} from '../../../../tests/unit/renderInApp'
import {scriptPaths} from '../../../../tests/unit/scriptedServer'
import {type RecordChoices, useRecords} from './useRecords'

beforeEach(signIn)

const untouched: RecordChoices = {search: '', recordTypeId: 0, sortOrder: 'desc'}
const family = {
  '/user/info': {lastName: 'Petrova', mmkList: [{clinicIds: [1]}]},
  '/mmk/linkedList': [{number: '77', name: 'Ivan', clinicId: 3}],
  '/user/defaultMmkId': {defaultMmkId: 'parent'},
}

test("after a change of owner nothing of the former one's card is shown", async () => {
  scriptPaths({
    ...family,
    '/mmk/headers': ({path}) => (path.includes('mmkId=77') ? new Promise(() => {}) : [{id: 1}]),
  })
  const {result} = renderInApp(useRecords, untouched)
  await waitFor(() => expect(result.current.hasRecords).toBe(true))

  act(() => {
    queryClient.setQueryData(['get', '/user/defaultMmkId', {}], {defaultMmkId: '77'})
  })
  await waitFor(() => expect(result.current.ownerNumber).toBe('77'))
  expect(result.current).toMatchObject({isCardKnown: false, hasRecords: false, items: []})
})

test('the records that were read ahead stand in for the list until a choice is made', async () => {
  scriptPaths({
    ...family,
    '/mmk/headers': ({path}) => (path.includes('sortOrder') ? new Promise(() => {}) : [{id: 1}]),
  })
  const {result, rerender} = renderInApp(useRecords, untouched)
  await waitFor(() => expect(result.current.items).toEqual([{id: 1}]))
  rerender({...untouched, recordTypeId: 2})
  expect(result.current).toMatchObject({hasRecords: true, items: []})
})
