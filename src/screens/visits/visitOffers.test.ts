import type {AppInfo, Visit} from '@/api/schema'
import {isPaymentOffered} from './visitOffers'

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
