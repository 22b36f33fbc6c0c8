import type {QueryKey} from '@tanstack/react-query'
import {act, waitFor} from '@testing-library/react'
import {renderInApp, signIn} from '../../tests/unit/renderInApp'
import {later, type Reply, scriptPaths} from '../../tests/unit/scriptedServer'
import {useClinicFilials} from './clinics'
import {useDirection} from './directions'
import {useClinicDoctor, useDoctorReviewsInfinite, useDoctorTimeSlots} from './doctors'
import {useInvoice, useInvoiceListInfinite} from './invoices'
import {useMmkHeadersInfinite, useMmkPrescriptionsByDate, useMmkRecord} from './medicalCard'
import {useNotificationsInfinite} from './notifications'
import {useUserInfo} from './owners'
import {queryClient} from './queryClient'
import {useVisitKinds} from './visitKinds'
import {useVisit, useVisitsInfinite} from './visits'

beforeEach(signIn)

const record = {text: 'of 1'}
const list = [record]

/** Each row has a hook that reads record 1 and then record 2, and the answers for record 1. */
test.each<[string, (id: number) => unknown, Record<string, Reply>]>([
  ['person', id => useUserInfo(String(id)), {'/user/info': record}],
  ['visit', id => useVisit({specificRecordId: id, mmkId: 'parent'}), {'/visit/list': list}],
  ['person’s visits', id => useVisitsInfinite({mmkId: String(id)}), {'/visit/list': list}],
  [
    'invoice',
    id => useInvoice({invoiceId: String(id), mmkId: 'parent'}),
    {'/invoice/byId': record},
  ],
  ['person’s invoices', id => useInvoiceListInfinite({mmkId: String(id)}), {'/invoice/list': list}],
  ['record', id => useMmkRecord({recordId: id}), {'/mmk/headers': list, '/mmk/recordData': record}],
  ['person’s records', id => useMmkHeadersInfinite({mmkId: String(id)}), {'/mmk/headers': list}],
  [
    'day’s medicines',
    id => useMmkPrescriptionsByDate({date: String(id)}),
    {'/mmk/prescriptionsByDate': list},
  ],
  ['direction', id => useDirection(id), {'/mmk/directions': list}],
  [
    'doctor',
    id => useClinicDoctor({doctorId: id}),
    {'/clinic/doctors': [{...record, doctor: {id: 1}}]},
  ],
  [
    'doctor’s reviews',
    id => useDoctorReviewsInfinite({doctorId: id}),
    {'/clinic/doctorReviews': {reviews: list}},
  ],
  [
    'day’s times',
    id => useDoctorTimeSlots({date: String(id)} as never, true),
    {'/planning/doctorsTimeSlots': list},
  ],
  ['clinic’s services', id => useVisitKinds({clinicId: id}), {'/planning/visitKinds': list}],
  ['clinic', id => useClinicFilials(id), {'/clinic/filials': list}],
  [
    'person’s notifications',
    id => useNotificationsInfinite({mmkId: String(id), readState: 'All'}),
    {'/notification/list': list},
  ],
])(
  'while another %s is awaited, and when nothing comes, the former one doesn’t stand in',
  async (_, read, answers) => {
    const family = {
      '/user/info': {lastName: 'Petrova', mmkList: []},
      '/mmk/linkedList': [],
      '/user/defaultMmkId': {defaultMmkId: 'parent'},
    }
    scriptPaths({...family, ...answers})
    const {result, rerender} = renderInApp(read, 1 as number)
    await waitFor(() => expect(JSON.stringify(result.current)).toContain('of 1'))

    const empty = later()
    scriptPaths(Object.fromEntries(Object.keys(answers).map(path => [path, () => empty.promise])))
    rerender(2)
    expect(JSON.stringify(result.current)).not.toContain('of 1')
    await act(async () => empty.answer({}))
    const isAwaited = ({queryKey}: {queryKey: QueryKey}) => String(queryKey[1]) in answers
    await waitFor(() => expect(queryClient.isFetching({predicate: isAwaited})).toBe(0))
    expect(JSON.stringify(result.current)).not.toContain('of 1')
  },
)

test.each<[string, (id: number) => unknown, string]>([
  ['doctor', id => useClinicDoctor({doctorId: id}), '/clinic/doctors'],
  ['visit', id => useVisit({specificRecordId: id, mmkId: 'parent'}), '/visit/list'],
])('an empty answer about one %s stands in the way of no other', async (_, read, path) => {
  const requests = scriptPaths({[path]: {}})
  const {result, rerender} = renderInApp(read, 1 as number)
  await waitFor(() => expect(requests.some(request => request.path.startsWith(path))).toBe(true))
  await waitFor(() => expect(result.current).toMatchObject({isLoading: false}))

  scriptPaths({[path]: [{...record, doctor: {id: 2}}]})
  rerender(2)
  await waitFor(() => expect(JSON.stringify(result.current)).toContain('of 1'))
})
