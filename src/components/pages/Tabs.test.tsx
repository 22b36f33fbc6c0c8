/*
 * Tries `Tabs` in two ways: a press while no width is known, and a drag of the highlight across
 * measured tabs. The layout hook is mocked to give the width a test wants, the timers are fake
 * because a choice is reported with a delay, and the pan's handlers are called by hand.
 */
import {act, fireEvent, render, screen} from '@testing-library/react'
import {Gesture} from 'react-native-gesture-handler'
import {ThemeProvider} from '@/theme'
import {Tabs} from './Tabs'

/**
 * The mocked hook reads it at each render, so a test sets it before `show()`. Jest lets a mock
 * factory use an outer variable when its name begins with `mock`.
 */
let mockWidth = 0
jest.mock('@/hooks/useLayout', () => ({
  useLayout: () => ({layout: {width: mockWidth}, onLayout: () => {}}),
}))

const onChangeTab = jest.fn()
const onPressDisabledTab = jest.fn()

function show() {
  render(
    <ThemeProvider>
      <Tabs
        tabs={[
          {key: 'future', title: 'Future'},
          {key: 'past', title: 'Past'},
          {key: 'online', title: 'Online', disabled: true},
        ]}
        selectedKey="future"
        onChangeTab={onChangeTab}
        onPressDisabledTab={onPressDisabledTab}
      />
    </ThemeProvider>,
  )
}

const getSelected = () => screen.getByRole('tab', {selected: true}).textContent

beforeEach(() => {
  jest.useFakeTimers()
  jest.clearAllMocks()
})
afterEach(() => jest.useRealTimers())

// Nothing is measured yet, as with a press that comes before the first layout.
test.each([
  {title: 'Past', chosen: ['past'], refused: 0, selected: 'Past'},
  {title: 'Online', chosen: [], refused: 1, selected: 'Future'},
])('a press on "$title" leaves "$selected" marked', ({title, chosen, refused, selected}) => {
  mockWidth = 0
  show()
  fireEvent.click(screen.getByRole('tab', {name: title}))
  // Runs out the delay before `onChangeTab`, which would otherwise not have been called yet.
  act(() => jest.advanceTimersByTime(50))

  expect(onChangeTab.mock.calls.flat()).toEqual(chosen)
  expect(onPressDisabledTab).toHaveBeenCalledTimes(refused)
  expect(getSelected()).toBe(selected)
})

test('a highlight that is dragged onto a disabled tab goes back to where it was', () => {
  mockWidth = 300
  // The spy still makes real gestures. Each render makes a new one whose handlers close over the
  // current state, so `tell` takes the last.
  const pan = jest.spyOn(Gesture, 'Pan')
  const tell = (event: 'onBegin' | 'onUpdate' | 'onEnd', x: number) =>
    act(() => pan.mock.results.at(-1)?.value.handlers[event]({x}))
  show()

  // Three tabs in 300 are 100 wide each: 50 lies on Future, 150 on Past and 250 on Online.
  tell('onBegin', 50)
  tell('onUpdate', 150)
  expect(getSelected()).toBe('Past')
  tell('onUpdate', 250)
  tell('onEnd', 250)
  act(() => jest.advanceTimersByTime(50))

  expect(getSelected()).toBe('Future')
  expect(onChangeTab).not.toHaveBeenCalled()
  expect(onPressDisabledTab).toHaveBeenCalledTimes(1)
})
