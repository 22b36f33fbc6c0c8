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

test('a heart shows what was chosen on every list and turns back on a refusal, and the next page still comes', async () => {
  const toggle = later()
  const requests = scriptPaths({
    '/clinic/toggleFavoriteDoctor': () => toggle.promise,
    '/clinic/doctors': ({path}) =>
      path.includes('startIndex=2')
        ? new Promise(() => {})
        : // One of the lists is older than the other.
          [{doctor: {id: 5}, review: {isFavorite: path.includes('clinicId=2')}}, {doctor: {id: 6}}],
  })
  const {result} = renderInApp(useDoctors)
  const expectHearts = (...hearts: boolean[][]) =>
    waitFor(() => expect(result.current.hearts).toEqual(hearts))
  const press = () => result.current.toggleFavoriteDoctor({doctor: {id: 5}, isFavorite: false})

  await expectHearts([false, false], [true, false])
  act(() => void result.current.fetchNextPage?.())
  const pressed = press()
  await expectHearts([true, false], [true, false])
  // From a list that doesn't show it yet; the server would flip back.
  await press()
  expect(requests.filter(({method}) => method === 'POST')).toHaveLength(1)

  toggle.answer(failure(400))
  await expect(pressed).rejects.toEqual({status: 400})
  await expectHearts([false, false], [false, false])
  expect(result.current.isFetchingNextPage).toBe(true)
})
