import {act} from '@testing-library/react'
import type {AppInfo, Visit} from '@/api/schema'
import brandConfig from '@/config/brandConfig'
import {renderInApp} from '../../../tests/unit/renderInApp'
import {isPaymentOffered, useIsArrivalOffered} from './visitOffers'

const appInfo: AppInfo = {isPaymentsEnabled: true, showPayVisitButton: 'all'}
const chatInfo = {doctorUserId: 7}

test.each<{case: string; visit?: Partial<Visit>; info?: Partial<AppInfo>; isOffered: boolean}>([
  {case: 'an unpaid visit at one of the patient’s branches', isOffered: true},
  {case: 'a visit elsewhere', visit: {clinicId: 9}, isOffered: false},
  {case: 'a visit without a clinic', visit: {clinicId: undefined}, isOffered: false},
  {case: 'a paid visit', visit: {isPaid: true}, isOffered: false},
  {case: 'a cancelled visit', visit: {isCancelled: true}, isOffered: false},
  {case: 'no payments at all', info: {isPaymentsEnabled: false}, isOffered: false},
  {case: 'an unknown setting', info: {showPayVisitButton: undefined}, isOffered: false},
  {case: 'a visit in person, online only', info: {showPayVisitButton: 'online'}, isOffered: false},
  {
    case: 'an online visit, online only',
    visit: {chatInfo},
    info: {showPayVisitButton: 'online'},
    isOffered: true,
  },
])('$case: payment offered $isOffered', ({visit, info, isOffered}) => {
  const user = {mmkList: [{clinicIds: [1]}, {clinicIds: [2, 3]}]}
  const given = {id: 5, clinicId: 2, ...visit}
  expect(isPaymentOffered(given, {...appInfo, ...info}, user)).toBe(isOffered)
})

test('an arrival can be reported until the visit ends before the patient’s eyes', () => {
  jest.useFakeTimers({now: new Date('2030-05-01T10:10')})
  jest.replaceProperty(brandConfig.abilities, 'is_visit_came_enabled', true)
  const times = {startDateTime: '20300501100000', endDateTime: '20300501103000'}
  const visit = {id: 5, canAcceptICameMessage: true, ...times}
  const {result} = renderInApp(useIsArrivalOffered, visit)
  act(() => jest.advanceTimersByTime(19 * 60_000))
  expect(result.current).toBe(true)
  act(() => jest.advanceTimersByTime(2 * 60_000))
  expect(result.current).toBe(false)
  jest.useRealTimers()
})
