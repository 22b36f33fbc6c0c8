/*
 * Runs the lock and the screen for a new PIN in a DOM, inside the app's store, language and theme
 * providers and on fake timers. The alert, the opening of the app and the navigation are mocked,
 * so the tests can count what the screens ask for. A test first fills the storage, then renders
 * with `open`, clicks digits with `type` and lets time pass with `wait`.
 */
import {act, fireEvent, render, screen} from '@testing-library/react'
import type {ReactNode} from 'react'
import {Provider} from 'react-redux'
import {LanguageProvider} from '@/i18n'
import {biometrics} from '@/platform/biometrics'
import {secureStore} from '@/platform/secureStore'
import {
  getUseTouchId,
  removeUseTouchId,
  removeUseTouchIdAsked,
  setUseTouchId,
} from '@/storage/deviceFlags'
import {getPinData, removePinData, setPinData} from '@/storage/session'
import {storage} from '@/storage/storage'
import {applicationStore} from '@/store'
import {ThemeProvider} from '@/theme'
import {showAlert} from '@/utils/showAlert'
import {CreatePinScreen} from './CreatePinScreen'
import {PinScreen} from './PinScreen'

jest.mock('@/utils/showAlert')

const mockOpenApp = jest.fn()
// Jest lifts this call above the declarations, and its factory may name outer variables only if
// they begin with `mock`. The inner arrow reads `mockOpenApp` no sooner than the app is opened,
// when it has its value.
jest.mock('@/session', () => ({useAfterPassPin: () => async () => mockOpenApp()}))

const mockOnSuccess = jest.fn()
jest.mock('@/scenes', () => ({
  ...jest.requireActual('@/scenes'),
  useNavigation: () => ({}),
  useRoute: () => ({params: {onSuccess: mockOnSuccess}}),
}))

/** In steps, since React renders only between them. */
async function wait() {
  // Ten steps of 100 ms make one second in all.
  for (let step = 0; step < 10; step++) await act(() => jest.advanceTimersByTimeAsync(100))
}

async function open(page: ReactNode) {
  render(
    <Provider store={applicationStore}>
      <LanguageProvider>
        <ThemeProvider>{page}</ThemeProvider>
      </LanguageProvider>
    </Provider>,
  )
  await wait()
}

/**
 * No fake time passes between the clicks, so surplus digits arrive before any timer set by the
 * fourth has run.
 */
const type = (digits: string) =>
  act(async () => {
    for (const digit of digits) fireEvent.click(screen.getByText(digit))
  })

/**
 * One number for each row of dots: a single one where the PIN is asked for, two where a new PIN is
 * chosen and repeated.
 */
const typedDigits = () =>
  screen.getAllByRole('progressbar').map(row => Number(row.getAttribute('aria-valuenow')))

/**
 * Returns the spy on the check itself, so that a test can count the prompts or change the next
 * answer.
 */
function mockFinger(check: () => Promise<boolean>) {
  jest.spyOn(biometrics, 'isEnrolled').mockResolvedValue(true)
  jest.spyOn(biometrics, 'getMethod').mockResolvedValue('TouchID')
  return jest.spyOn(biometrics, 'authenticate').mockImplementation(check)
}

beforeEach(async () => {
  jest.useFakeTimers()
  // This forgets the calls counted by shared mocks such as `mockOpenApp`; the next line puts spied
  // methods back.
  jest.clearAllMocks()
  jest.restoreAllMocks()
  // The tests find buttons by their English words.
  storage.set('app_language_code', 'en')
  // The storage outlives a test: a PIN left there would make the next lock ask for it instead of
  // offering a choice.
  await removePinData()
  removeUseTouchId()
  removeUseTouchIdAsked()
})
afterEach(() => jest.useRealTimers())

test('a PIN that can’t be read opens nothing and can’t be replaced', async () => {
  jest.spyOn(secureStore, 'get').mockRejectedValueOnce(new Error('locked'))
  await open(<PinScreen />)
  expect(showAlert).toHaveBeenCalledWith('Error', expect.any(String))
  // Digits would show up in this list too, so it also proves that there is no pad.
  expect(screen.getAllByRole('button').map(({textContent}) => textContent)).toEqual(['Logout'])
})

test.each([
  {place: 'the lock', page: <PinScreen />, goOn: mockOpenApp},
  {place: 'the settings', page: <CreatePinScreen />, goOn: mockOnSuccess},
])('$place: a new PIN counts once the phone has kept it', async ({page, goOn}) => {
  // Only the first attempt to store fails. The same eight digits, the PIN and its repetition, are
  // typed again afterwards and reach the store.
  jest.spyOn(secureStore, 'set').mockRejectedValueOnce(new Error('no space'))
  await open(page)
  await type('12341234')
  expect(showAlert).toHaveBeenCalled()
  expect(goOn).not.toHaveBeenCalled()
  expect(typedDigits()).toEqual([0, 0])

  await type('12341234')
  expect(goOn).toHaveBeenCalledTimes(1)
  expect(await getPinData()).toBe('1234')
})

test('a wrong PIN is shaken off, however much is typed on; the right one opens once', async () => {
  await setPinData('1234')
  await open(<PinScreen />)
  // The fifth digit is dropped: four stay until the wrong PIN has been shaken off.
  await type('12356')
  expect(typedDigits()).toEqual([4])
  await wait()
  expect(typedDigits()).toEqual([0])
  expect(mockOpenApp).not.toHaveBeenCalled()

  // The right PIN with two digits too many, which must neither spoil it nor open the app twice.
  await type('123455')
  expect(mockOpenApp).toHaveBeenCalledTimes(1)
})

test('the phone asks for the finger by itself, but not again after a refusal', async () => {
  await setPinData('1234')
  setUseTouchId(true)
  const prompt = mockFinger(async () => false)
  await open(<PinScreen />)
  expect(prompt).toHaveBeenCalledTimes(1)

  // From here the finger is accepted, but the check has to be started by the key.
  prompt.mockResolvedValue(true)
  fireEvent.click(screen.getByLabelText('Enter by Touch ID'))
  await wait()
  expect(mockOpenApp).toHaveBeenCalledTimes(1)
})

test('what is typed while the sensor breaks stays', async () => {
  await setPinData('1234')
  setUseTouchId(true)
  // The clock of this rejection starts with the prompt, after the PIN has been loaded, so both
  // digits are typed while it is pending and `wait` carries time past it.
  mockFinger(() => new Promise((_, reject) => setTimeout(reject, 1000)))
  await open(<PinScreen />)
  await type('12')
  await wait()
  expect(showAlert).toHaveBeenCalled()
  expect(typedDigits()).toEqual([2])
})

const noSensor = () => Promise.reject(new Error('no sensor'))

// `isOn` is the stored flag, undefined when none was written. A cancelled check still leaves it
// on, a rejected one doesn't; the app opens once in each case.
test.each([
  {offer: 'declined', answer: 'Not now', isOn: undefined},
  {offer: 'closed by Back', answer: undefined, isOn: undefined},
  {offer: 'accepted', answer: 'Yes', check: async () => true, isOn: true},
  {offer: 'accepted, the check cancelled', answer: 'Yes', check: async () => false, isOn: true},
  {offer: 'accepted, the check broken', answer: 'Yes', check: noSensor, isOn: undefined},
])('a new PIN opens the app, the finger $offer', async ({answer, check = noSensor, isOn}) => {
  mockFinger(check)
  await open(<PinScreen />)
  await type('12341234')
  expect(mockOpenApp).not.toHaveBeenCalled()

  if (answer) fireEvent.click(screen.getByText(answer))
  else fireEvent.keyDown(window, {key: 'Escape'})
  await wait()
  expect(mockOpenApp).toHaveBeenCalledTimes(1)
  expect(getUseTouchId()).toBe(isOn)
})
