/*
 * Opens the payment page for one person, chooses another while it is open, and checks that the
 * address stays and no new payment is asked for.
 */
import {act, waitFor} from '@testing-library/react'
import {chooseOwner, useChosenOwner} from '@/api'
import {renderInApp, signIn} from '../../../../tests/unit/renderInApp'
import {scriptPaths} from '../../../../tests/unit/scriptedServer'
import {usePaymentPage} from './usePaymentPage'

test('the bank’s page stays when another person is chosen over it', async () => {
  const nina = {number: '77', name: 'Nina', clinicIds: [1]}
  let defaultMmkId = 'parent'
  const requests = scriptPaths({
    '/user/info': {lastName: 'Petrova', mmkList: [{clinicIds: [1]}]},
    '/mmk/linkedList': [{number: nina.number, name: nina.name, clinicId: 1}],
    '/user/defaultMmkId': () => ({defaultMmkId}),
    '/invoice/block': {blockKey: 'key'},
    '/invoice/payInfo': {payLink: 'https://bank.example/15'},
  })
  signIn()
  // The choice is read beside the page, so the test can wait until it has taken hold; before that
  // an unchanged address would prove nothing.
  const {result} = renderInApp(() => ({
    page: usePaymentPage(15, 1),
    chosen: useChosenOwner().data?.number,
  }))
  const expectPage = () => expect(result.current.page.address).toBe('https://bank.example/15')
  await waitFor(expectPage)
  defaultMmkId = nina.number
  await act(() => chooseOwner(nina))
  await waitFor(() => expect(result.current.chosen).toBe(nina.number))
  expectPage()
  // One block and one link request: a third would mean that the payment began anew.
  expect(requests.filter(({path}) => path.startsWith('/invoice'))).toHaveLength(2)
})
