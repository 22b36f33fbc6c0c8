/*
 * Checks with fake timers when the button's delayed press reaches its handler. Each test renders
 * the button inside the language and theme providers, clicks it and moves the clock by hand, so
 * the exact waits matter: the handler is due 250 ms after a press and further presses are refused
 * for 100 ms after that.
 */
import {act, fireEvent, render, screen} from '@testing-library/react'
import {LanguageProvider} from '@/i18n'
import {ThemeProvider} from '@/theme'
import {GradientButton, type GradientButtonProps} from './GradientButton'

const onPress = jest.fn()

const makeButton = (props: GradientButtonProps = {}) => (
  <LanguageProvider>
    <ThemeProvider>
      <GradientButton onPress={onPress} {...props}>
        Book
      </GradientButton>
    </ThemeProvider>
  </LanguageProvider>
)

const press = () => fireEvent.click(screen.getByRole('button', {name: 'Book'}))
const wait = (time: number) => act(() => jest.advanceTimersByTime(time))

beforeEach(() => {
  jest.useFakeTimers()
  onPress.mockClear()
})

test('a double tap books once', () => {
  render(makeButton())
  press()
  wait(200)
  press()
  // Only 200 ms have passed. The second press neither calls the handler nor restarts the wait, so
  // 50 ms more are enough.
  expect(onPress).not.toHaveBeenCalled()
  wait(50)
  press()
  wait(1000)
  expect(onPress).toHaveBeenCalledTimes(1)

  press()
  wait(250)
  expect(onPress).toHaveBeenCalledTimes(2)
})

test.each([
  {change: 'is disabled', calls: 0, next: makeButton({disabled: true})},
  {change: 'starts loading', calls: 1, next: makeButton({isLoading: true})},
  {change: 'is removed', calls: 0, next: null},
])('a button that $change after the press calls its handler $calls times', ({calls, next}) => {
  const {rerender} = render(makeButton())
  press()
  wait(100)
  // The change comes at 100 ms, while the press is pending. Loading doesn't cancel it, but
  // disabling and unmounting do.
  rerender(next)
  wait(1000)
  expect(onPress).toHaveBeenCalledTimes(calls)
})

test('after a failure the button can be pressed again at once', () => {
  const {rerender} = render(makeButton())
  press()
  wait(250)
  rerender(makeButton({isLoading: true}))
  // The end of loading lifts the pause, so the next press counts although no time has passed since
  // the call.
  rerender(makeButton())
  press()
  wait(250)
  expect(onPress).toHaveBeenCalledTimes(2)
})
