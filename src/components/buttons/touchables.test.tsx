/*
 * Checks in a browser-like document how touchables answer clicks and keys: nested ones must not
 * both fire, and roles other than a button must still work from the keyboard.
 */
import {fireEvent, render, screen} from '@testing-library/react'
import {Text} from 'react-native'
import {TouchableOpacity} from './touchables'

test('a button within a pressable row takes the press alone', () => {
  const openDoctor = jest.fn()
  const like = jest.fn()
  render(
    <TouchableOpacity accessibilityRole="link" onPress={openDoctor}>
      <TouchableOpacity onPress={like}>
        <Text>Like</Text>
      </TouchableOpacity>
    </TouchableOpacity>,
  )

  fireEvent.click(screen.getByRole('button', {name: 'Like'}))
  // The counts are in the order like, openDoctor: the inner press must not bubble up to the row.
  expect([like, openDoctor].map(({mock}) => mock.calls.length)).toEqual([1, 0])

  fireEvent.click(screen.getByRole('link'))
  expect(openDoctor).toHaveBeenCalledTimes(1)
})

// A browser turns these keys into clicks for real buttons only, so for a switch the touchable has
// to handle them.
test.each(['Enter', ' '])('the key "%s" presses what is no button to the browser', key => {
  const onPress = jest.fn()
  const {rerender} = render(<TouchableOpacity accessibilityRole="switch" onPress={onPress} />)
  fireEvent.keyDown(screen.getByRole('switch'), {key})
  expect(onPress).toHaveBeenCalledTimes(1)

  rerender(<TouchableOpacity accessibilityRole="switch" onPress={onPress} disabled />)
  fireEvent.keyDown(screen.getByRole('switch'), {key})
  // Still one call, from before the button was disabled.
  expect(onPress).toHaveBeenCalledTimes(1)
})
