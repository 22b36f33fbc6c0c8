import {act, renderHook} from '@testing-library/react'
import {useSettledScroll} from '@/primitives/settledScroll'

test('a finger that leaves a picture rendered anew meanwhile still lets the scrolling settle', () => {
  jest.useFakeTimers()
  const node = document.createElement('div')
  const picture = node.appendChild(document.createElement('img'))
  const onSettled = jest.fn()
  const {result} = renderHook(() => useSettledScroll({onSettled}))
  act(() => result.current.scrollProps.ref({getScrollableNode: () => node} as never))

  picture.dispatchEvent(new Event('touchstart', {bubbles: true}))
  picture.remove()
  picture.dispatchEvent(new Event('touchend', {bubbles: true}))
  jest.runAllTimers()

  expect(onSettled).toHaveBeenCalledTimes(1)
  jest.useRealTimers()
})
