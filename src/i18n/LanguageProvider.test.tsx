/*
 * Renders the provider around a small probe component and checks the shown text, the month as
 * dayjs spells it and the stored code. The probe hands its context value to a module variable, so
 * a test can call setLanguage or setUiType from outside React and then read the screen. Storage is
 * emptied before each test, and a test that needs a fixed start saves a language code before it
 * renders.
 */
import {act, render, screen} from '@testing-library/react'
import dayjs from 'dayjs'
import {storage} from '@/storage/storage'
import {LanguageProvider, useLanguage} from './LanguageProvider'
import {getCurrentLanguage} from './language'

/**
 * Filled when Greeting renders, so a test has to call show() before it uses this.
 */
let language: ReturnType<typeof useLanguage>

function Greeting() {
  language = useLanguage()
  return language.t('form.firstName')
}

/**
 * No locale is passed, so the month comes out in dayjs's global one. That shows whether a change
 * of language reached dayjs as well as the texts.
 */
const spellDate = () => dayjs('2030-03-05').format('D MMMM')

const show = () =>
  render(
    <LanguageProvider>
      <Greeting />
    </LanguageProvider>,
  )

beforeEach(() => storage.clearAll())

// German isn't among the languages, so the first row has to pass over 'de-DE' and settle on
// 'fr-FR', while the second has nothing left to match and ends in Russian.
test.each([
  [['de-DE', 'fr-FR'], 'Prénom', '5 mars'],
  [['de-DE'], 'Имя', '5 марта'],
])('starts on a device that speaks %j with "%s" and "%s"', (languages, text, date) => {
  jest.spyOn(navigator, 'languages', 'get').mockReturnValue(languages)
  show()
  expect(screen.getByText(text)).toBeTruthy()
  expect(spellDate()).toBe(date)
})

test('starts on a full device too', () => {
  // Just the first write fails; the provider must still render when the device has no room to save
  // anything.
  jest.spyOn(Storage.prototype, 'setItem').mockImplementationOnce(() => {
    throw new DOMException('', 'QuotaExceededError')
  })
  expect(show).not.toThrow()
})

test('shows texts and dates in the chosen language and remembers it', () => {
  storage.set('app_language_code', 'ru')
  show()
  act(() => language.setLanguage('en'))
  expect(screen.getByText('First name')).toBeTruthy()
  expect(spellDate()).toBe('5 March')
  expect([getCurrentLanguage(), storage.getString('app_language_code')]).toEqual(['en', 'en'])

  // 'de' doesn't pass isLanguage, so the call is ignored and English stays.
  act(() => language.setLanguage('de'))
  expect(getCurrentLanguage()).toBe('en')
})

test('changes to the words of a pet clinic when the server says so', () => {
  storage.set('app_language_code', 'en')
  show()
  // The language stays 'en': form.firstName only moves from its `default` branch to its `pet`
  // branch.
  act(() => language.setUiType('pet'))
  expect(screen.getByText('Pet name')).toBeTruthy()
})
