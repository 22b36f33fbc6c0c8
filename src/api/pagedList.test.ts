import {act, waitFor} from '@testing-library/react'
import {renderInApp, signIn} from '../../tests/unit/renderInApp'
import {scriptPaths} from '../../tests/unit/scriptedServer'
import {useClinicFilials} from './clinics'
import {useInvoiceListInfinite} from './invoices'
import {useMmkHeadersInfinite} from './medicalCard'

beforeEach(signIn)

test.each([
  [
    'invoices by page',
    useInvoiceListInfinite,
    ['pageIndex=0&pageSize=2', 'pageIndex=1&pageSize=2'],
  ],
  ['others by item', useMmkHeadersInfinite, ['startIndex=0&count=2', 'startIndex=2&count=2']],
])('lists are paged, %s, until a page is short', async (_, useList, pages) => {
  const answer = ({path}: {path: string}) => (path.endsWith(pages[0] as string) ? [1, 2] : [3])
  const requests = scriptPaths({'/invoice/list': answer, '/mmk/headers': answer})
  const {result} = renderInApp(() => useList({mmkId: undefined, clinicId: 1}, {initialCount: 2}))
  await waitFor(() => expect(result.current.hasNextPage).toBe(true))
  act(() => void result.current.fetchNextPage())
  await waitFor(() => expect(result.current.hasNextPage).toBe(false))
  expect(requests.flatMap(({path}) => path.split('clinicId=1&')[1] ?? [])).toEqual(pages)
})

test('what should be a list and is none is a failed read', async () => {
  scriptPaths({'/clinic/filials': {}, '/mmk/headers': {}})
  const {result} = renderInApp(() => [
    useClinicFilials(),
    useMmkHeadersInfinite({mmkId: undefined}),
  ])
  await waitFor(() => expect(result.current.map(({isError}) => isError)).toEqual([true, true]))
})
