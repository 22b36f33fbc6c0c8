import {act, fireEvent, render, screen} from '@testing-library/react'
import {ThemeProvider} from '@/theme'
import {Tabs} from './Tabs'

// Nothing is ever measured here, so these are also the presses that come before the first layout.
test.each([
  {title: 'Past', chosen: ['past'], refused: 0, selected: 'Past'},
  {title: 'Online', chosen: [], refused: 1, selected: 'Future'},
])('a press on "$title" leaves "$selected" marked', ({title, chosen, refused, selected}) => {
  jest.useFakeTimers()
  const onChangeTab = jest.fn()
  const onPressDisabledTab = jest.fn()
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

  fireEvent.click(screen.getByRole('tab', {name: title}))
  act(() => jest.advanceTimersByTime(50))

  expect(onChangeTab.mock.calls.flat()).toEqual(chosen)
  expect(onPressDisabledTab).toHaveBeenCalledTimes(refused)
  expect(screen.getByRole('tab', {selected: true}).textContent).toBe(selected)
})
