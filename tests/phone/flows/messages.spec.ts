import {test} from '../test'

test('a pressed message leads to what it is about, also when it started the app', async ({
  phone,
  openPhone,
  desk,
}) => {
  await phone.signIn()
  phone.device.pressMessage({messageType: 'NewMmkRecord', recordId: '1', clinicId: '1'})
  await phone.see('Информация о событии')

  // Of some kinds the data holds no text.
  const body = [{id: 7, subject: 'Напоминание', body: 'Завтра в 8:00, натощак'}]
  await desk('desk/rules', {path: '/notification/list', status: 200, body})
  phone.device.pressMessage({messageType: 'PushReminder', vistuleMessageId: '7'})
  await phone.see('Завтра в 8:00, натощак')

  const pressedMessage = {messageType: 'NewInvoice', clinicId: '1'}
  const samePhone = await openPhone({kept: phone.stop(), pressedMessage})
  await samePhone.typePin('1234')
  await samePhone.see('История операций')
})

test('a message to the open app is shown, and leads to what it is about', async ({phone}) => {
  await phone.signIn()
  const data = {messageType: 'NewMmkRecord', recordId: '1', clinicId: '1'}
  phone.device.messageArrives(data, {title: 'Новая запись', body: 'Общий анализ крови'})
  await phone.until(
    () => phone.device.shownMessages().some(({title}) => title === 'Новая запись'),
    () => 'The phone shows no message',
  )
  phone.device.pressShownMessage()
  await phone.see('Информация о событии')
})
