/*
 * Checks when DebouncedInput reports its text and whose text wins when the owner and the user both
 * change it. Fake timers stand in for the clock, so a test moves time itself by wait. The owner is
 * played by rerender, which hands down a new value.
 */
import {act, fireEvent, render, screen} from '@testing-library/react'
import {DebouncedInput} from './DebouncedInput'

const onChangeText = jest.fn()
const field = (value: string) => (
  <DebouncedInput value={value} delay={300} onChangeText={onChangeText} />
)
const input = () => screen.getByRole<HTMLInputElement>('textbox')
const type = (text: string) => fireEvent.change(input(), {target: {value: text}})
const wait = (time: number) => act(() => jest.advanceTimersByTime(time))

beforeEach(() => {
  jest.useFakeTimers()
  onChangeText.mockClear()
})

test('a burst of typing is reported once, when it has paused', () => {
  render(field(''))
  for (const text of ['h', 'he', 'hea']) {
    type(text)
    wait(200)
  }
  expect(onChangeText).not.toHaveBeenCalled()
  expect(input().value).toBe('hea')
  // The last keystroke was 200 ms ago, so these 100 ms complete the delay of 300.
  wait(100)
  expect(onChangeText.mock.calls).toEqual([['hea']])
})

test('text that its owner clears doesn’t come back', () => {
  const {rerender} = render(field('heart'))
  type('heart s')
  rerender(field(''))
  wait(1000)
  expect(input().value).toBe('')
  expect(onChangeText).not.toHaveBeenCalled()
})

test('what is typed while the owner handles the last report stays', () => {
  const {rerender} = render(field(''))
  type('hea')
  wait(300)
  type('hear')
  // The owner's answer comes late, while "hear" is still waiting to be reported.
  rerender(field('hea'))
  wait(300)
  expect(input().value).toBe('hear')
  expect(onChangeText.mock.calls).toEqual([['hea'], ['hear']])
})
