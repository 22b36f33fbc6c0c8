/*
 * Renders the whole app against scripted answers and checks that the booking form appears only for
 * a direction still open.
 */
import {screen} from '@testing-library/react'
import {navigationService} from '@/scenes'
import {go, renderApp} from '../../../../tests/unit/renderApp'
import {scriptPaths} from '../../../../tests/unit/scriptedServer'

test('a referral offers a choice until it is booked', async () => {
  jest.useFakeTimers()
  // The planning id decides the outcome: 0 counts as not booked, so direction 7 shows the form
  // with its clinic field, while 5 is a visit, so direction 8 shows none.
  const toReferral = (id: number, planningId: number) => ({id, dirAnswList: [{planningId}]})
  scriptPaths({
    '/user/info': {lastName: 'Petrova', mmkList: [{clinicIds: [1]}]},
    '/mmk/linkedList': [],
    '/user/defaultMmkId': {defaultMmkId: 'parent'},
    '/mmk/directions': ({path}) => [path.includes('=7') ? toReferral(7, 0) : toReferral(8, 5)],
    '/clinic/filials': [],
  })
  await renderApp()
  await go(() => navigationService.navigate('DirectionNewVisit', {id: 7}))
  expect(screen.queryByText('Clinic')).toBeTruthy()
  await go(() => navigationService.navigate('DirectionNewVisit', {id: 8}))
  expect(screen.queryByText('Clinic')).toBeNull()
  jest.useRealTimers()
})
