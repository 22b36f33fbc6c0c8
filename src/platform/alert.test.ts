/*
 * Drives the browser's dialogs through showAlert, by button and by Escape. The queue of alerts
 * outlives a test, so each test must answer all it opens, or the next one's alert never appears.
 */
import {fireEvent, screen} from '@testing-library/react'
import {showAlert} from '@/utils/showAlert'

/**
 * Sent to the window, where the listener for Escape sits, so the focus doesn't matter.
 */
const pressEscape = () => fireEvent.keyDown(window, {key: 'Escape'})

test('alerts come one after the other, and Escape answers with the cancelling button', async () => {
  const onAnswer = jest.fn()
  showAlert('No connection')
  showAlert('Sign out?', 'Your data leaves this phone', [
    {text: 'Stay', style: 'cancel', onPress: () => onAnswer('stay')},
    {text: 'Sign out', onPress: () => onAnswer('out')},
  ])

  await screen.findByRole('alertdialog', {name: 'No connection'})
  fireEvent.click(screen.getByRole('button', {name: 'OK'}))

  await screen.findByText('Your data leaves this phone')
  pressEscape()
  expect(onAnswer.mock.calls).toEqual([['stay']])
  expect(screen.queryByRole('alertdialog')).toBeNull()
})

test('Escape leaves a question open that has no cancelling button', async () => {
  showAlert('Which one?', undefined, [{text: 'This'}, {text: 'That'}])
  await screen.findByRole('alertdialog')
  pressEscape()
  // The button can only be found if Escape has left the dialog open.
  fireEvent.click(screen.getByRole('button', {name: 'That'}))
  expect(screen.queryByRole('alertdialog')).toBeNull()
})
