/*
 * Checks in which order registered handlers are asked, with Escape standing in for Back, and that
 * ended ones are asked no more.
 */
import {onHardwareBack} from './back'

const pressEscape = () => {
  const press = new KeyboardEvent('keydown', {key: 'Escape', cancelable: true})
  window.dispatchEvent(press)
  // Dispatching runs the listeners synchronously, so the result can be read at once.
  return {isTaken: press.defaultPrevented}
}

test('overlays are asked first, then the last registered handler, and one that takes the press ends it', () => {
  const asked: string[] = []
  const answer = (name: string, isTaken: boolean) => () => {
    asked.push(name)
    return isTaken
  }
  const stopListening = [
    onHardwareBack(answer('sheet', false), {isOverlay: true}),
    onHardwareBack(answer('screen', true)),
    onHardwareBack(answer('form', true)),
    onHardwareBack(answer('field', false)),
  ]

  expect(pressEscape()).toEqual({isTaken: true})
  // 'screen' is missing because 'form', registered after it, took the press.
  expect(asked).toEqual(['sheet', 'field', 'form'])

  for (const stop of stopListening) stop()
  expect(pressEscape()).toEqual({isTaken: false})
})
