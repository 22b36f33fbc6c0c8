import {act, screen} from '@testing-library/react'
import {queryClient} from '@/api'
import type {ClinicDoctor} from '@/api/schema'
import {storage} from '@/storage/storage'
import {showInApp} from '../../../../tests/unit/renderInApp'
import {failure, type Reply, scriptPaths} from '../../../../tests/unit/scriptedServer'
import {DoctorsList} from './DoctorsList'

jest.mock('@/scenes', () => ({...jest.requireActual('@/scenes'), useNavigation: () => ({})}))

const toItem = (id: number, clinicId = 1): ClinicDoctor => ({
  doctor: {id, clinicId, plSubjName: `Doctor ${id} of clinic ${clinicId}`},
})
const firstPage = Array.from({length: 10}, (_, index) => toItem(index + 1))

/** The list asks for the next page by itself, since nothing is as high as the screen here. */
async function open(secondPage: Reply) {
  const requests = scriptPaths({
    '/appInfo': {},
    '/clinic/filials': [],
    '/clinic/doctors': ({path}) => {
      if (path.includes('startIndex=0')) return path.includes('timeSlotsDate') ? firstPage : []
      return secondPage
    },
  })
  showInApp(<DoctorsList date="2030-05-08" />)
  for (let second = 0; second < 10; second++) await act(() => jest.advanceTimersByTimeAsync(1000))
  return requests.map(({path}) => path).filter(path => path.includes('timeSlotsDate'))
}

beforeEach(() => {
  jest.useFakeTimers()
  storage.set('app_language_code', 'en')
  queryClient.clear()
})
afterEach(() => jest.useRealTimers())

test('a doctor who comes again with the next page has one row for each clinic', async () => {
  const requests = await open([toItem(10), toItem(10, 2)])
  expect(requests).toHaveLength(2)
  expect(requests[1]).toContain('startIndex=10&count=10')
  expect(screen.getAllByText(/^Doctor 10 /).map(name => name.textContent)).toEqual([
    'Doctor 10 of clinic 1',
    'Doctor 10 of clinic 2',
  ])
})

test('who was read stays when the next page fails, with a way to read it again', async () => {
  await open(failure(500))
  expect(screen.queryAllByText(/^Doctor/)).not.toHaveLength(0)
  expect(screen.queryByRole('button', {name: 'Try again'})).not.toBeNull()
})
