/*
 * Checks that a report which couldn't be sent stays in its field and that the message bar gives
 * the reason. The app runs against a scripted server, with the patient's name and e-mail coming
 * from their record.
 */
import {fireEvent, screen} from '@testing-library/react'
import {navigationService} from '@/scenes'
import {storage} from '@/storage/storage'
import {flashMessages} from '@/utils/flashMessage'
import {go, renderApp} from '../../../tests/unit/renderApp'
import {failure, scriptPaths} from '../../../tests/unit/scriptedServer'

beforeEach(() => {
  jest.useFakeTimers()
  storage.set('app_language_code', 'en')
})
afterEach(() => jest.useRealTimers())

// A 400 with an empty body has no message to show, so the general "Error" is expected. After a 504
// nobody knows whether the report arrived, so the patient is told to call first.
test.each([
  {case: 'refused without a word', answer: failure(400, {}), told: /^Error$/},
  {case: 'whose answer was lost', answer: failure(504), told: /Call the clinic before/},
])('a report $case stays, and the message bar says so', async ({answer, told}) => {
  // The record fills in the name and e-mail, so the description is all that is left to type and no
  // dialog asks for an address.
  scriptPaths({
    '/mmk/linkedList': [],
    '/user/defaultMmkId': {},
    // Phone keyboards and receptions leave a blank behind an address.
    '/user/info': {firstName: 'Anna', email: 'anna@clinic.example '},
    '/error': answer,
  })
  await renderApp()
  await go(() => navigationService.navigate('ReportError'))
  const description = screen.getByRole('textbox', {name: /Describe/}) as HTMLTextAreaElement
  await go(() => fireEvent.change(description, {target: {value: 'No map'}}))
  await go(() => fireEvent.click(screen.getByRole('button', {name: 'Send'})))
  expect(flashMessages.getShown()?.text).toMatch(told)
  expect(description.value).toBe('No map')
})
