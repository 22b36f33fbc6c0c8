import {act, fireEvent, screen, waitFor} from '@testing-library/react'
import dayjs from 'dayjs'
import {queryClient} from '@/api'
import type {AppInfo, UserInfo} from '@/api/schema'
import {GradientButton} from '@/components'
import {storage} from '@/storage/storage'
import {showInApp, signIn} from '../../../../tests/unit/renderInApp'
import {failure, later, type Reply, scriptPaths} from '../../../../tests/unit/scriptedServer'
import {validateBirthdayAgainstAgeGroup} from './ageGroups'
import {CheckTypeEnum, CustomCheckDialog, type CustomCheckDialogProps} from './CustomCheckDialog'
import {useVisitCustomCheckDialog} from './useVisitCustomCheckDialog'

const {NOTIFICATION, READ_AND_ACCEPT, FORBIDDEN} = CheckTypeEnum
const goOn = jest.fn<void, [CustomCheckDialogProps?]>()

interface Setting {
  appInfo?: AppInfo
  patient?: UserInfo
  ageGroup?: string
  answer?: Reply | (() => Promise<Reply>)
  passThrough?: CheckTypeEnum[]
}

function Booking({ageGroup, passThrough}: Setting) {
  const {dialogProps, visitCustomCheck} = useVisitCustomCheckDialog(passThrough)
  const visit = {doctor: {id: 3, clinicId: 1, ageGroup}, timeSlot: '20300501100000'}
  return (
    <>
      <GradientButton onPress={() => visitCustomCheck(visit, goOn)}>Book</GradientButton>
      <CustomCheckDialog {...dialogProps} />
    </>
  )
}

const press = (name: string) =>
  act(async () => {
    fireEvent.click(screen.getByRole('button', {name}))
    // The main buttons act a moment after the press, and take no other until then.
    await new Promise(resolve => setTimeout(resolve, 400))
  })

/** Returns the questions that the clinic was asked. */
async function book(setting: Setting) {
  const requests = scriptPaths({
    '/appInfo': {visitCustomCheck: 'all', ...setting.appInfo},
    '/user/info': {lastName: 'Petrova', firstName: 'Anna', ...setting.patient},
    '/user/defaultMmkId': {},
    '/mmk/linkedList': [],
    '/visit/customCheck': setting.answer ?? null,
  })
  showInApp(<Booking {...setting} />)
  await waitFor(() => expect(queryClient.isFetching()).toBe(0))
  await press('Book')
  return requests.filter(({path}) => path === '/visit/customCheck')
}

beforeEach(() => {
  storage.set('app_language_code', 'en')
  signIn()
  goOn.mockClear()
})

const yearsAgo = (years: number, days = 0) =>
  dayjs().startOf('day').subtract(years, 'year').add(days, 'day').toDate()

test.each([
  {group: 'Any', birthDate: 'unknown', fits: true},
  {group: 'Child', birthDate: 'unknown', fits: false},
  {group: 'Adult', birthDate: undefined, fits: true},
  {group: 'Adult', birthDate: '19900501000000', fits: true},
  {group: 'Child', birthDate: '19900501', fits: false},
  {group: 'Adult', birthDate: yearsAgo(18), fits: true},
  {group: 'Adult', birthDate: yearsAgo(18, 1), fits: false},
])('$group takes a patient born $birthDate: $fits', ({group, birthDate, fits}) => {
  expect(validateBirthdayAgainstAgeGroup(group, birthDate)).toBe(fits)
})

const child = {birthDate: '20200501'}
const adult = {birthDate: '19900501'}
const withCard = {mmkList: [{clinicIds: [1]}]}

test.each<{case: string; asked: boolean; goesOn: boolean} & Setting>([
  {case: 'no policy', appInfo: {visitCustomCheck: undefined}, asked: false, goesOn: true},
  {
    case: 'only cards are checked and there is none',
    appInfo: {visitCustomCheck: 'withMmk'},
    asked: false,
    goesOn: true,
  },
  {
    case: 'only cards are checked and there is one',
    appInfo: {visitCustomCheck: 'withMmk'},
    patient: withCard,
    asked: true,
    goesOn: true,
  },
  {
    case: 'a child at a doctor for adults',
    patient: child,
    ageGroup: 'Adult',
    asked: false,
    goesOn: false,
  },
  {
    case: 'an adult at a doctor for children',
    patient: adult,
    ageGroup: 'Child',
    asked: true,
    goesOn: true,
  },
  {
    case: 'the same where representatives can be named',
    appInfo: {isSettingChildRepresentativeEnabled: true},
    patient: adult,
    ageGroup: 'Child',
    asked: false,
    goesOn: false,
  },
  {
    case: 'a child where animals are treated',
    appInfo: {uiType: 'petClinic'},
    patient: child,
    ageGroup: 'Adult',
    asked: true,
    goesOn: true,
  },
  {case: 'the clinic fails', answer: failure(500), asked: true, goesOn: true},
  {case: 'a refusal', answer: {status: FORBIDDEN, msgText: 'No'}, asked: true, goesOn: false},
  {
    case: 'a notice',
    answer: {status: NOTIFICATION, msgText: 'Eat nothing'},
    asked: true,
    goesOn: false,
  },
  {case: 'a text without a status', answer: {msgText: 'Come early'}, asked: true, goesOn: false},
  {
    case: 'a notice that is shown later',
    answer: {status: NOTIFICATION, msgText: 'Eat nothing'},
    passThrough: [NOTIFICATION, READ_AND_ACCEPT],
    asked: true,
    goesOn: true,
  },
])('$case: the clinic is asked $asked, the booking goes on $goesOn', async setting => {
  expect(await book(setting)).toHaveLength(setting.asked ? 1 : 0)
  expect(goOn.mock.calls).toEqual(setting.goesOn ? [[]] : [])
  expect(screen.queryAllByLabelText('Close')).toHaveLength(setting.goesOn ? 0 : 1)
})

test('who closes the security check books nothing', async () => {
  const demand = failure(422, {code: 'CAPTCHA_NEEDED'})
  // Nothing shows the captcha here. That ends it as closing it does.
  await book({
    appInfo: {isCaptchaEnabled: true, captchaType: 'smartcaptcha'},
    answer: () => Promise.resolve(demand.clone()),
  })
  expect(goOn).not.toHaveBeenCalled()
  expect(screen.queryByRole('progressbar')).toBeNull()
})

test('consent is given to each text anew', async () => {
  await book({answer: {status: READ_AND_ACCEPT, msgText: 'The rules'}})
  fireEvent.click(screen.getByRole('checkbox'))
  await press('Close')
  await press('Book')
  await press('Accept and make an appointment')
  expect(goOn).not.toHaveBeenCalled()

  fireEvent.click(screen.getByRole('checkbox'))
  await press('Accept and make an appointment')
  expect(goOn).toHaveBeenCalledTimes(1)
  expect(goOn.mock.calls[0]?.[0]).toMatchObject({type: READ_AND_ACCEPT, message: 'The rules'})
})

test('who goes back while the clinic is asked can book anew', async () => {
  const answer = later()
  await book({answer: () => answer.promise})
  fireEvent.keyDown(document.body, {key: 'Escape'})
  await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull())
  expect(goOn).not.toHaveBeenCalled()

  answer.answer({status: CheckTypeEnum.NOTHING})
  await press('Book')
  expect(goOn).toHaveBeenCalledTimes(1)
})
