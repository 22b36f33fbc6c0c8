import {act, fireEvent, screen} from '@testing-library/react'
import {queryClient} from '@/api'
import {storage} from '@/storage/storage'
import {applicationStore, setPreferredVisitKind} from '@/store'
import {showInApp} from '../../../../tests/unit/renderInApp'
import {failure, type Reply, scriptPaths} from '../../../../tests/unit/scriptedServer'
import {DoctorItem} from './DoctorItem'

const first = {id: 1, name: 'First visit', isDefaultWeb: true}
const second = {id: 2, name: 'Second visit'}
const onTimeSlotPress = jest.fn()

async function open(kinds = [first, second], timeSlots: Reply = ['20300508093000']) {
  const requests = scriptPaths({
    '/appInfo': {},
    '/clinic/filials': [],
    '/clinic/doctors': [],
    '/planning/doctorsTimeSlots': timeSlots,
  })
  const doctor = {id: 7, clinicId: 1, plSubjId: 70, plSubjName: 'Petrov'}
  showInApp(
    <DoctorItem
      doctor={{doctor, visitKinds: kinds}}
      date="2030-05-08"
      onTimeSlotPress={onTimeSlotPress}
    />,
  )
  // Failed reads are tried again.
  await act(() => jest.advanceTimersByTimeAsync(10_000))
  return requests.filter(({path}) => path.startsWith('/planning'))
}

beforeEach(() => {
  jest.useFakeTimers()
  storage.set('app_language_code', 'en')
  queryClient.clear()
  onTimeSlotPress.mockClear()
})
afterEach(() => jest.useRealTimers())

test.each([
  {preferred: 2, shown: 'Second visit'},
  {preferred: 3, shown: 'First visit'},
])('of the kinds 1 and 2, remembering $preferred offers "$shown"', async ({preferred, shown}) => {
  applicationStore.dispatch(setPreferredVisitKind({plSubjId: 70, visitKindId: preferred}))
  await open()
  expect(screen.queryByText(shown)).not.toBeNull()
  fireEvent.click(screen.getByText('09:30'))
  // The chosen time is marked first.
  await act(() => jest.advanceTimersByTimeAsync(50))
  expect(onTimeSlotPress).toHaveBeenCalledWith(
    expect.objectContaining({name: shown}),
    '20300508093000',
  )
})

test('without kinds no times are read, and a request is offered', async () => {
  expect(await open([])).toEqual([])
  fireEvent.click(screen.getByText('Send a request'))
  expect(onTimeSlotPress).toHaveBeenCalledWith(undefined, undefined)
})

test.each<{case: string; timeSlots: Reply; offer: string}>([
  {case: 'a taken day', timeSlots: [], offer: 'Send a request'},
  {case: 'a failed read', timeSlots: failure(500), offer: 'Refresh'},
])('$case offers "$offer"', async ({timeSlots, offer}) => {
  await open([first], timeSlots)
  expect(screen.getAllByRole('button').at(-1)?.textContent).toBe(offer)
})

test('a wide screen shows more times, or there would be nothing to scroll to them', async () => {
  jest.spyOn(document.documentElement, 'clientWidth', 'get').mockReturnValue(800)
  act(() => window.dispatchEvent(new Event('resize')))
  await open(
    [first],
    Array.from({length: 30}, (_, minute) => `203005080930${minute + 10}`),
  )
  expect(screen.getAllByText('09:30').length).toBeGreaterThan(800 / 72)
})
