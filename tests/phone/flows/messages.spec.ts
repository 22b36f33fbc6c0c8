import {expect, test} from '../test'

test('a pressed message leads to what it is about, also when it started the app', async ({
  phone,
  openPhone,
  desk,
}) => {
  await phone.signIn()
  phone.device.pressMessage({messageType: 'NewMmkRecord', recordId: '1', clinicId: '1'})
  await phone.see('Информация о событии')

  // Some kinds of messages have no text in their data.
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

test('whoever presses a message changes the patient’s calendar only with the PIN', async ({
  phone,
  desk,
}) => {
  await phone.signIn()
  await phone.tap('Записаться на прием')
  await phone.tap('Осипова Ольга')
  await phone.tap('19:00')
  await phone.tap('Причина обращения')
  await phone.fill('Причина обращения', 'Болит горло')
  await phone.tap('ОК')
  await phone.tap('Записаться на прием')
  await phone.tap('Добавить в календарь')
  await phone.until(phone.device.dialogText, () => 'Nothing was added to the calendar')
  phone.device.pressInDialog('OK')
  const [visit] = await desk<{id: number}[]>('desk/visits')

  const countEvents = () => phone.device.calendarEvents().length
  const data = {messageType: 'VisitCancelled', recordId: String(visit?.id), clinicId: '1'}
  await phone.leaveFor(11 * 60_000, () => phone.device.pressMessage(data))
  expect(countEvents()).toBe(1)
  await phone.typePin('1234')
  await phone.until(
    () => countEvents() === 0,
    () => 'The cancelled visit is still in the calendar',
  )
})
