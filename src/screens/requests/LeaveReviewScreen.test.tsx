/*
 * Runs the app against a scripted server to check where the patient ends up when a review is
 * answered late, after another screen was opened over the form.
 */
import {fireEvent, screen} from '@testing-library/react'
import {navigationService} from '@/scenes'
import {storage} from '@/storage/storage'
import {go, renderApp, shownPath} from '../../../tests/unit/renderApp'
import {later, scriptPaths} from '../../../tests/unit/scriptedServer'

test('nobody comes back to a review that was sent, not even after reading something else', async () => {
  jest.useFakeTimers()
  storage.set('app_language_code', 'en')
  // Holds the server's answer back until review.answer is called.
  const review = later()
  scriptPaths({'/review': () => review.promise})
  await renderApp()
  await go(() => navigationService.navigate('LeaveReview'))
  for (const [field, text] of [
    [/email/i, 'anna@clinic.example'],
    [/Your review/, 'Quick'],
  ] as const) {
    const value = {target: {value: text}}
    await go(() => fireEvent.change(screen.getByRole('textbox', {name: field}), value))
  }
  // The order is the point: the answer comes once Notifications already covers the form.
  await go(
    () => fireEvent.click(screen.getByRole('button', {name: 'Send'})),
    () => navigationService.navigate('Notifications'),
    () => review.answer({}),
  )
  // SuccessScreen has taken the form's place beneath Notifications, so going back can't reach the
  // sent review.
  expect(shownPath()).toBe('Home > SuccessScreen > Notifications')
})
