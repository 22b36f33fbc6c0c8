import {act, fireEvent, screen} from '@testing-library/react'
import {initialWindowMetrics, SafeAreaProvider} from 'react-native-safe-area-context'
import {qk, queryClient} from '@/api'
import {showInApp, signIn} from '../../../../../tests/unit/renderInApp'
import {failure, later, scriptPaths} from '../../../../../tests/unit/scriptedServer'
import {IntakesMarkFormScreen} from './IntakesMarkFormScreen'

const MIDNIGHT = '20300502000000'

jest.mock('@/scenes', () => ({
  useNavigation: () => ({isFocused: () => true}),
  useRoute: () => ({params: {dateTime: MIDNIGHT, foodLink: 'After a meal'}}),
}))

const draw = () =>
  showInApp(
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <IntakesMarkFormScreen />
    </SafeAreaProvider>,
  )

const listDoses = (...states: (string | undefined)[]) => [
  {
    date: MIDNIGHT,
    intakes: states.map((state, id) => ({
      id,
      drugName: `Drug ${id}`,
      foodLink: 'After a meal',
      state,
    })),
  },
]

const scriptDoses = (...states: (string | undefined)[]) =>
  scriptPaths({
    '/user/info': {lastName: 'Petrova', mmkList: [{clinicIds: [1]}]},
    '/mmk/linkedList': [],
    '/user/defaultMmkId': {defaultMmkId: 'parent'},
    '/mmk/prescriptionsByDate': listDoses(...states),
  })

test('nobody is told to take a dose before its time, or the day after', async () => {
  jest.useFakeTimers({now: new Date('2030-05-01T23:59:30'), advanceTimers: true})
  signIn()
  scriptDoses('Active')
  draw()
  await screen.findByText('Drug 0')
  const heading = screen.getByRole('heading')
  expect(heading.textContent).toBe('00:00, After a meal')
  act(() => jest.advanceTimersByTime(60_000))
  expect(heading.textContent).toBe('00:00, accept now After a meal')
  jest.setSystemTime(new Date('2030-05-03T00:00'))
  act(() => jest.advanceTimersByTime(60_000))
  expect(heading.textContent).toBe('00:00, After a meal')
  jest.useRealTimers()
})

test('nobody is told to take what was taken', async () => {
  jest.useFakeTimers({now: new Date('2030-05-02T00:10'), advanceTimers: true})
  signIn()
  scriptDoses('Done')
  draw()
  const heading = screen.getByRole('heading')
  expect(heading.textContent).toBe('00:00, After a meal')
  await screen.findByText('Drug 0')
  expect(heading.textContent).toBe('00:00, After a meal')
  jest.useRealTimers()
})

test('of two medicines only the one that wasn’t taken yet must be taken', async () => {
  jest.useFakeTimers({now: new Date('2030-05-02T00:10'), advanceTimers: true})
  signIn()
  scriptDoses('Done', 'Active')
  draw()
  const advice = await screen.findByText('Accept now')
  expect(advice.parentElement?.textContent).toContain('Drug 1')
  expect(screen.getByRole('heading').textContent).toBe('00:00, After a meal')
  jest.useRealTimers()
})

test('a dose that was marked looks taken, though the list can’t be read again', async () => {
  signIn()
  scriptDoses('Active')
  const {unmount} = draw()
  fireEvent.click(await screen.findByText('Accept'))
  scriptPaths({'/mmk/prescribedDrugState': {}, '/mmk/prescriptionsByDate': failure(400)})
  fireEvent.click(screen.getByText('Confirm'))
  await screen.findByRole('img', {name: 'Taken'})
  unmount()
  draw()
  await screen.findByRole('img', {name: 'Taken'})
})

test('an older list that arrives between two marks brings no marked dose back', async () => {
  signIn()
  scriptDoses('Active', 'Active')
  draw()
  for (const button of await screen.findAllByText('Accept')) fireEvent.click(button)
  const olderList = later()
  const lists = [olderList.promise]
  const marks = [{}]
  const silence = new Promise<never>(() => {})
  scriptPaths({
    '/mmk/prescriptionsByDate': () => lists.shift() ?? silence,
    '/mmk/prescribedDrugState': () => marks.shift() ?? silence,
  })
  queryClient.invalidateQueries({queryKey: qk.mmkPrescriptionsByDate})
  fireEvent.click(screen.getByText('Confirm'))
  await screen.findByRole('img', {name: 'Taken'})
  olderList.answer(listDoses('Active', 'Active'))
  await act(() => new Promise(resolve => setTimeout(resolve, 100)))
  expect(screen.queryByRole('img', {name: 'Taken'})).not.toBeNull()
})

test('at midnight only what is due then can be marked, though the clinic answers with the whole day', async () => {
  signIn()
  scriptPaths({
    '/user/info': {lastName: 'Petrova', mmkList: [{clinicIds: [1]}]},
    '/mmk/linkedList': [],
    '/user/defaultMmkId': {defaultMmkId: 'parent'},
    '/mmk/prescriptionsByDate': [
      {date: MIDNIGHT, intakes: [{id: 1, drugName: 'Melatonin'}]},
      {date: '20300502080000', intakes: [{id: 2, drugName: 'Ibuprofen'}]},
    ],
  })
  draw()
  await screen.findByText('Melatonin')
  expect(screen.queryByText('Ibuprofen')).toBeNull()
})
