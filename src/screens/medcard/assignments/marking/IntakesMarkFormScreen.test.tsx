import {screen} from '@testing-library/react'
import {initialWindowMetrics, SafeAreaProvider} from 'react-native-safe-area-context'
import {drawInApp, signIn} from '../../../../../tests/unit/renderInApp'
import {scriptPaths} from '../../../../../tests/unit/scriptedServer'
import {IntakesMarkFormScreen} from './IntakesMarkFormScreen'

const MIDNIGHT = '20300502000000'

jest.mock('@/scenes', () => ({
  useNavigation: () => ({}),
  useRoute: () => ({params: {dateTime: MIDNIGHT}}),
}))

test('at midnight only what is due then can be marked, though the clinic answers with the whole day', async () => {
  signIn()
  scriptPaths({
    '/user/info': {lastName: 'Petrova', mmkList: [{clinicIds: [1]}]},
    '/mmk/linkedList': [],
    '/user/defaultMmkId': {defaultMmkId: 'parent'},
    '/mmk/prescriptionsByDate': [
      {date: MIDNIGHT, intakes: [{id: 1, drugName: 'Melatonin'}]},
      {date: '20300502080000', intakes: [{id: 2, drugName: 'Ibuprofen'}]},
    ],
  })
  drawInApp(
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <IntakesMarkFormScreen />
    </SafeAreaProvider>,
  )
  await screen.findByText('Melatonin')
  expect(screen.queryByText('Ibuprofen')).toBeNull()
})
