/*
 * Renders DoctorSpecialities against scripted replies and checks which header is open, when other
 * doctors are offered and how a failed load is repeated. Each test calls open, which sets the
 * replies, shows the component and waits, and then presses buttons by name. Time is faked, so
 * replies arrive only when wait moves the clock.
 */
import {act, fireEvent, screen} from '@testing-library/react'
import {queryClient} from '@/api'
import {storage} from '@/storage/storage'
import {showInApp} from '../../../../tests/unit/renderInApp'
import {failure, type Reply, scriptPaths} from '../../../../tests/unit/scriptedServer'
import {DoctorSpecialities} from './DoctorSpecialities'

jest.mock('@/scenes', () => ({...jest.requireActual('@/scenes'), useNavigation: () => ({})}))

/**
 * Speciality 3 is the doctor's own, which makes Cardiologist the header that is open at first.
 */
const doctor = {id: 7, clinicId: 1, plSubjName: 'Petrova', specializationId: 3}
const withSpeciality = (specializationId: number, specializationInfo: string) => ({
  doctor: {...doctor, specializationId, specializationInfo},
})

/**
 * doctors is a function, so that a repeated request can get another reply; freeDates is the same
 * each time.
 */
async function open(doctors: () => Reply, freeDates: Reply = []) {
  // Requests with timeSlotsDate share the path of the doctors' records. They get an empty list
  // here and so don't use up a reply meant for the records.
  scriptPaths({
    '/appInfo': {},
    '/clinic/filials': [],
    '/clinic/doctors': ({path}) => (path.includes('timeSlotsDate') ? [] : doctors()),
    '/planning/doctorFreeDates': freeDates,
  })
  showInApp(<DoctorSpecialities doctor={doctor} />)
  await wait()
}
const wait = () => act(() => jest.advanceTimersByTimeAsync(10_000))
const openHeaders = () => screen.queryAllByRole('button', {expanded: true}).map(h => h.textContent)
const press = (name: RegExp) => act(() => fireEvent.click(screen.getByRole('button', {name})))

beforeEach(() => {
  // The tests on free dates count from this day.
  jest.useFakeTimers({now: new Date('2030-05-08T12:00')})
  storage.set('app_language_code', 'en')
  // Replies cached by one test would otherwise be served to the next.
  queryClient.clear()
})
afterEach(() => jest.useRealTimers())

test('the doctor’s own speciality is open, until the patient opens another one or closes it', async () => {
  await open(() => [withSpeciality(1, 'Allergist'), withSpeciality(3, 'Cardiologist')])
  expect(openHeaders()).toEqual([expect.stringContaining('Cardiologist')])

  await press(/^Allergist/)
  expect(openHeaders()).toEqual([expect.stringContaining('Allergist')])
  await press(/^Allergist/)
  // Fresh data must not open the doctor's own speciality again after the patient has closed
  // everything.
  await act(async () => void queryClient.invalidateQueries())
  await wait()
  expect(openHeaders()).toEqual([])
})

// The first row has free time on the fake clock's today, the second only on the day after, and
// just the second offers other doctors.
test.each([
  {freeDates: ['20300508'], offered: false},
  {freeDates: ['20300509'], offered: true},
])(
  'with free time on $freeDates, other doctors are offered: $offered',
  async ({freeDates, offered}) => {
    await open(() => [withSpeciality(3, 'Cardiologist')], freeDates)
    expect(screen.queryAllByRole('button', {name: 'Other doctors'})).toHaveLength(Number(offered))
  },
)

test('specialities that can’t be read are no empty schedule', async () => {
  // Each request takes the next answer: the first load fails, and the one after the press gets the
  // list.
  const answers = [failure(404), [withSpeciality(3, 'Cardiologist')]]
  await open(() => answers.shift() as Reply)
  await press(/Try again/)
  await wait()
  expect(openHeaders()).toHaveLength(1)
})
