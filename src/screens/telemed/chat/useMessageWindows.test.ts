import {act, waitFor} from '@testing-library/react'
import {invalidate, QueryKeys} from '@/api'
import {applicationStore, setChatsState} from '@/store'
import {renderInApp, signIn} from '../../../../tests/unit/renderInApp'
import {scriptPaths} from '../../../../tests/unit/scriptedServer'
import {useMessageWindows} from './useMessageWindows'

const MINUTE = 60_000
const {dispatch} = applicationStore

/** Begins so many minutes from now, and takes half an hour. */
const visit = (doctorUserId: number, minutes: number) => {
  const start = Date.now() + minutes * MINUTE
  return {
    id: minutes,
    isOnlineConsultation: true,
    chatInfo: {doctorUserId},
    startDateTimeUTCZ: new Date(start).toISOString(),
    endDateTimeUTCZ: new Date(start + 30 * MINUTE).toISOString(),
  }
}

test('a parent can write during one child’s consultation, also while another child is chosen', async () => {
  signIn()
  dispatch(setChatsState({isActive: true, isVisible: true}))
  const requests = scriptPaths({
    '/appInfo': {chatMessagesAllowAfterVisit: 60},
    '/user/info': {firstName: 'Anna'},
    '/user/defaultMmkId': {defaultMmkId: '77'},
    '/mmk/linkedList': [{number: '77'}, {number: '88'}],
    '/visit/list': ({path}) => {
      if (path.includes('futureVisits=false')) return []
      return path.includes('mmkId=88') ? [visit(7, -5)] : [visit(7, 300), visit(8, 300)]
    },
  })
  const {result} = renderInApp(useMessageWindows)
  const canWriteTo = (userId: number) => result.current({userId})
  await waitFor(() => expect([7, 8].map(canWriteTo)).toEqual([true, false]))

  // On a slow connection a booking's own reads would wait for those of a closed chat.
  act(() => void dispatch(setChatsState({isActive: false})))
  requests.length = 0
  await act(async () => invalidate(QueryKeys.appointments))
  expect(requests).toEqual([])
  expect([7, 8].map(canWriteTo)).toEqual([true, false])
})
