import {test} from '../test'

test('a pressed message leads to what it is about, also when it started the app', async ({
  phone,
  openPhone,
}) => {
  await phone.signIn()
  phone.device.pressMessage({messageType: 'NewMmkRecord', recordId: '1', clinicId: '1'})
  await phone.see('Информация о событии')

  const pressedMessage = {messageType: 'NewInvoice', clinicId: '1'}
  const samePhone = await openPhone({kept: phone.stop(), pressedMessage})
  await samePhone.typePin('1234')
  await samePhone.see('История операций')
})
