import {onHardwareBack} from './back'

const pressEscape = () => {
  const press = new KeyboardEvent('keydown', {key: 'Escape', cancelable: true})
  window.dispatchEvent(press)
  return {isTaken: press.defaultPrevented}
}

test('the last registered handler is asked first, and one that takes the press ends it', () => {
  const asked: string[] = []
  const answer = (name: string, isTaken: boolean) => () => {
    asked.push(name)
    return isTaken
  }
  const stopListening = [
    onHardwareBack(answer('screen', true)),
    onHardwareBack(answer('form', true)),
    onHardwareBack(answer('field', false)),
  ]

  expect(pressEscape()).toEqual({isTaken: true})
  expect(asked).toEqual(['field', 'form'])

  for (const stop of stopListening) stop()
  expect(pressEscape()).toEqual({isTaken: false})
})
