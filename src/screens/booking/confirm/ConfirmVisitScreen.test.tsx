import {fireEvent, screen} from '@testing-library/react'
import {clearQueryCache} from '@/api'
import type {AddVisitRequest, UserInfo} from '@/api/schema'
import {navigationService} from '@/scenes'
import {storage} from '@/storage/storage'
import {applicationStore, setIsPinPassed} from '@/store'
import {go, renderApp, shownPath} from '../../../../tests/unit/renderApp'
import {failure, later, scriptPaths} from '../../../../tests/unit/scriptedServer'

const choice = {
  doctor: {id: 2, clinicId: 1, plSubjId: 21},
  date: '2030-05-01',
  timeSlot: '20300501100000',
}
const openConfirmation = (more = {}) =>
  go(() => navigationService.navigate('ConfirmVisit', {...choice, ...more}))

const press = (name: string | RegExp) =>
  go(() => fireEvent.click(screen.getByRole('button', {name})))
const type = (name: string, text: string) =>
  go(() => fireEvent.change(screen.getByRole('textbox', {name}), {target: {value: text}}))
const goBack = () => fireEvent.keyDown(window, {key: 'Escape'})

beforeEach(() => {
  clearQueryCache()
  jest.useFakeTimers()
  storage.set('app_language_code', 'en')
})
afterEach(() => jest.useRealTimers())

test("the visit is booked with what the late records say, and with the account holder's phone", async () => {
  const record = later()
  const requests = scriptPaths({
    '/mmk/linkedList': [{number: '77', name: 'Ivan'}],
    '/user/defaultMmkId': {defaultMmkId: '77'},
    '/user/info': ({path}) =>
      path.includes('77') ? record.promise : {firstName: 'Anna', phone: '+79000000001'},
    '/visit/add': 5,
  })
  await renderApp()
  await openConfirmation()
  expect(screen.queryByRole('button', {name: 'Make an appointment'})).toBeNull()

  await go(() =>
    record.answer({firstName: 'Ivan', birthDate: '19800101', phone: '', dmsNumber: '4410'}),
  )
  await press('Make an appointment')
  expect(requests.find(({path}) => path === '/visit/add')?.body).toMatchObject({
    mmkId: '77',
    contactPhone: '+79000000001',
    comment: 'ДМС полис: 4410',
  })
})

test.each([
  {case: 'once saved, makes its own step needless', lost: 0},
  {case: 'is saved with the booking only', lost: 1},
])('no step is left out and no entry lost when an answer $case', async ({lost}) => {
  let patient: UserInfo = {firstName: 'Anna', phone: ''}
  let saves = 0
  const requests = scriptPaths({
    '/mmk/linkedList': [],
    '/user/defaultMmkId': {},
    '/user/info': ({method, body}) => {
      if (method !== 'PATCH') return patient
      saves += 1
      if (saves <= lost) return failure(500)
      patient = {...patient, ...(body as UserInfo)}
      return patient
    },
    '/visit/add': 5,
  })
  await renderApp()
  await openConfirmation()

  await type('Birth date', '12.03.1985')
  await press('Continue')
  await type('Phone', '+7 (916) 123-45-67')
  await press('Continue')
  await press('Make an appointment')
  expect(patient.birthDate).toBe('19850312')
  expect(requests.find(({path}) => path === '/visit/add')?.body).toMatchObject({
    contactPhone: '+79161234567',
  })
})

test('what was written to a booking is there again when the time was taken, and gone once it is booked', async () => {
  const answers = [later(), later(), later()]
  const sent: unknown[] = []
  scriptPaths({
    '/mmk/linkedList': [],
    '/user/defaultMmkId': {},
    '/user/info': {firstName: 'Anna', birthDate: '19800101', phone: '+79000000001'},
    '/visit/list': [],
    '/visit/add': ({body}) => answers[sent.push(body) - 1]?.promise ?? failure(500),
  })
  await renderApp({appInfo: {showAddVisitComment: true}})
  await openConfirmation()
  const write = async (reason: string) => {
    await press(/^Reason for the visit/)
    await type('Reason for the visit', reason)
    await press('OK')
  }
  await write('Cough')
  await press('Make an appointment')
  await go(
    () => navigationService.push('PushDetails', {notification: {id: '1'}}),
    () => answers[0]?.answer(failure(409)),
  )
  await press('Back to time select')
  expect(shownPath()).toBe('Home')

  await openConfirmation()
  await press('Make an appointment')
  await go(() => answers[1]?.answer(failure(409)), goBack)
  expect(shownPath()).toBe('Home > ConfirmVisit')
  await write('Fever')
  await go(goBack)

  await openConfirmation()
  await press('Make an appointment')
  expect(sent).toEqual(
    ['Cough', 'Cough', 'Fever'].map(reason =>
      expect.objectContaining({comment: expect.stringContaining(reason)}),
    ),
  )
  // The PIN lock closes the form.
  await go(
    () => applicationStore.dispatch(setIsPinPassed(false)),
    () => answers[2]?.answer(5),
    () => applicationStore.dispatch(setIsPinPassed(true)),
  )
  await openConfirmation()
  expect(screen.queryByRole('button', {name: 'Reason for the visit'})).not.toBeNull()
})

test('while a visit is being booked, nobody leaves but to another clinic', async () => {
  scriptPaths({
    '/mmk/linkedList': [],
    '/user/defaultMmkId': {},
    '/user/info': {firstName: 'Anna', birthDate: '19800101', phone: '+79000000001'},
  })
  await renderApp()
  await openConfirmation()
  await press('Make an appointment')
  await go(goBack)
  expect(shownPath()).toBe('Home > ConfirmVisit')
  await go(() => navigationService.reset({routes: [{name: 'MainTabs'}]}))
  expect(shownPath()).toBe('Home')
})

test.each([
  {case: 'still open', directions: [{id: 9, dirAnswList: [{planningId: null}]}], sent: 9},
  {
    case: 'booked meanwhile',
    directions: [{id: 9, dirAnswList: [{planningId: 4}]}],
    sent: undefined,
  },
  {case: 'of another person than is chosen by now', directions: [], sent: undefined},
])('a direction that is $case goes with the booking: $sent', async ({directions, sent}) => {
  const requests = scriptPaths({
    '/mmk/linkedList': [{number: '77', name: 'Ivan'}],
    '/user/defaultMmkId': {defaultMmkId: '77'},
    '/user/info': {firstName: 'Ivan', birthDate: '19800101', phone: '+79000000001'},
    '/mmk/directions': ({path}) => (path.includes('mmkId=77') ? directions : failure(400)),
    '/visit/add': 5,
  })
  await renderApp()
  await openConfirmation({directionId: 9})
  await press('Make an appointment')
  const booking = requests.find(({path}) => path === '/visit/add')?.body as AddVisitRequest
  expect([booking.mmkId, booking.patientDirectionId]).toEqual(['77', sent])
})
