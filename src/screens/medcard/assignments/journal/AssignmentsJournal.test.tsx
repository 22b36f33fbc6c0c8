import {act, screen} from '@testing-library/react'
import {qk, queryClient} from '@/api'
import {showInApp, signIn} from '../../../../../tests/unit/renderInApp'
import {failure, scriptPaths} from '../../../../../tests/unit/scriptedServer'
import {AssignmentsJournal} from './AssignmentsJournal'

jest.mock('@/scenes', () => ({useNavigation: () => ({navigate: () => {}})}))

test('a time whose own read fails shows what the whole day’s answer says of it', async () => {
  signIn()
  let state = 'Active'
  let doesTimeFail = false
  const slot = () => ({
    date: '20300502080000',
    intakes: [{id: 1, drugName: 'Ibuprofen', foodLink: 'none', state}],
  })
  scriptPaths({
    '/user/info': {lastName: 'Petrova', mmkList: [{clinicIds: [1]}]},
    '/mmk/linkedList': [],
    '/user/defaultMmkId': {defaultMmkId: 'parent'},
    '/drug/prescriptions': {},
    '/mmk/prescriptionsByDate': ({path}) =>
      doesTimeFail && path.includes('080000') ? failure(400) : [slot()],
  })
  showInApp(<AssignmentsJournal creationType="all" />)
  await screen.findByText('Ibuprofen')

  doesTimeFail = true
  state = 'Done'
  await act(() => queryClient.invalidateQueries({queryKey: qk.mmkPrescriptionsByDate}))
  await screen.findByRole('img', {name: 'Taken'})
})
