import {LOGINS} from '../../../server/logins'
import {test} from '../test'

test('a new patient signs in, and is asked for the PIN at the next start', async ({
  phone,
  openPhone,
}) => {
  await phone.signIn(LOGINS.boris.login)
  await phone.see('Записаться на прием')

  const samePhone = await openPhone({kept: phone.stop()})
  await samePhone.typePin('1234')
  await samePhone.see('Записаться на прием')
})
