import {act, waitFor} from '@testing-library/react'
import {renderInApp, signIn} from '../../tests/unit/renderInApp'
import {failure, later, scriptPaths} from '../../tests/unit/scriptedServer'
import {useClinicDoctorsInfinite, useToggleFavoriteDoctor} from './doctors'

beforeEach(signIn)

function useDoctors() {
  const options = {initialCount: 2}
  const lists = [
    useClinicDoctorsInfinite({clinicId: 1}, options),
    useClinicDoctorsInfinite({clinicId: 2}, options),
  ]
  return {
    hearts: lists.map(({data}) => data?.pages[0]?.map(({review}) => !!review?.isFavorite)),
    isFetchingNextPage: lists[0]?.isFetchingNextPage,
    fetchNextPage: lists[0]?.fetchNextPage,
    ...useToggleFavoriteDoctor(),
  }
}

test('a heart flips on every list and back on a refusal, and the next page still comes', async () => {
  const toggle = later()
  scriptPaths({
    '/clinic/toggleFavoriteDoctor': () => toggle.promise,
    '/clinic/doctors': ({path}) =>
      path.includes('startIndex=2')
        ? new Promise(() => {})
        : [{doctor: {id: 5}}, {doctor: {id: 6}}],
  })
  const {result} = renderInApp(useDoctors)
  const expectHearts = (...hearts: boolean[]) =>
    waitFor(() => expect(result.current.hearts).toEqual([hearts, hearts]))

  await expectHearts(false, false)
  act(() => void result.current.fetchNextPage?.())
  const toggled = result.current.toggleFavoriteDoctor({doctor: {id: 5}, isFavorite: false})
  await expectHearts(true, false)
  toggle.answer(failure(400))
  await expect(toggled).rejects.toEqual({status: 400})
  await expectHearts(false, false)
  expect(result.current.isFetchingNextPage).toBe(true)
})
