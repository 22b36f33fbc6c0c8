import {act, renderHook} from '@testing-library/react'
import {useForm} from './useForm'

test('fields without a value hold an empty text, also after a reset', () => {
  const phone = null as string | null
  const {result} = renderHook(() => useForm({phone, name: 'Anna'}))
  expect(result.current.values).toEqual({phone: '', name: 'Anna'})
  act(() => result.current.onChange('name', name => `${name}-Maria`))
  act(() => result.current.onMerge({phone: '+7'}))
  expect(result.current.values).toEqual({phone: '+7', name: 'Anna-Maria'})
  act(() => result.current.onReset())
  expect(result.current.values).toEqual({phone: '', name: 'Anna'})
})
