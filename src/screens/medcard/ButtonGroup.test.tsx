/*
 * Presses buttons of the row and checks what the owner is told: the pressed id, or undefined when
 * the marked one is pressed. One item has the id 0, which is falsy and still has to count as a
 * real choice.
 */
import {fireEvent, screen} from '@testing-library/react'
import {showInApp} from '../../../tests/unit/renderInApp'
import {ButtonGroup} from './ButtonGroup'

const items = [
  {id: 0, title: 'All'},
  {id: 7, title: 'Analyses'},
]

test.each([
  {active: 0, pressed: 'Analyses', told: 7},
  {active: 7, pressed: 'All', told: 0},
  {active: 0, pressed: 'All', told: undefined},
  {active: 5, pressed: 'Analyses', told: 7},
])('with $active marked, pressing "$pressed" chooses $told', ({active, pressed, told}) => {
  const onSelect = jest.fn()
  showInApp(<ButtonGroup items={items} activeItemId={active} onSelect={onSelect} />)
  fireEvent.click(screen.getByRole('button', {name: pressed}))
  expect(onSelect.mock.calls).toEqual([[told]])
})

test('a double tap chooses once, for a second press would take the choice back', () => {
  const onSelect = jest.fn()
  showInApp(<ButtonGroup items={items} activeItemId={0} onSelect={onSelect} />)
  const button = screen.getByRole('button', {name: 'Analyses'})
  fireEvent.click(button)
  fireEvent.click(button)
  // The mark stays on 0 throughout, so without the guard against double taps the calls would be
  // [[7], [7]].
  expect(onSelect.mock.calls).toEqual([[7]])
})
