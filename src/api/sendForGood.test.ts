import {translate} from '@/i18n'
import {NETWORK_FAILURE} from './errors'
import {sendLetter} from './sendForGood'

test.each([
  {case: 'the connection broke', failure: new TypeError(NETWORK_FAILURE), isTold: false},
  {case: 'a gateway gave up', failure: {status: 504}, isTold: false},
  {case: 'the clinic refused', failure: {status: 400, message: 'No phone'}, isTold: true},
])('when $case, nobody is asked to send a letter twice', async ({failure, isTold}) => {
  const outcome = sendLetter(() => Promise.reject(failure))
  const doubt = new Error(translate('errors.unknownArrival'))
  await expect(outcome).rejects.toEqual(isTold ? failure : doubt)
})
