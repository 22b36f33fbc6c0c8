import {LOGINS} from '../../../server/logins'
import type {Phone} from '../phone'
import {expect, test} from '../test'

const MINUTES = 60_000
const reminder = {messageType: 'PushReminder', subject: 'Анализ крови', body: 'Завтра, натощак'}

test('after another size of the display everything works as before', async ({phone}) => {
  await phone.signIn()
  const listeners = phone.device.countListeners()
  phone.device.replaceActivity()
  await phone.pass(2000)
  expect(phone.device.countListeners()).toEqual(listeners)

  phone.device.messageArrives(reminder, {title: 'Анализ крови'})
  await phone.pass(500)
  expect(phone.device.shownMessages()).toHaveLength(1)
  phone.device.pressShownMessage()
  await phone.see('Завтра, натощак')
  await phone.back()
  await phone.tap('Профиль')
  await phone.tap('Изменить профиль')
  await phone.tap('Фото профиля')
  await phone.tap('Выбрать из галереи')
  await phone.tap('Выбрать')
  await phone.tap('Сохранить')
  await phone.see('Данные сохранены')

  await phone.leaveFor(11 * MINUTES)
  await phone.typePin('1234')
  await phone.see('Профиль')
})

// On Android 14 Back does this to an app that was started by a message.
test('when Back has ended the activity, the PIN is asked for after ten minutes, and no message opens again', async ({
  phone,
  openPhone,
}) => {
  await phone.signIn(LOGINS.boris.login)
  const samePhone = await openPhone({kept: phone.stop(), pressedMessage: reminder})
  const {device} = samePhone
  await samePhone.typePin('1234')
  await samePhone.see(reminder.body)

  device.endActivity()
  await samePhone.leaveFor(5 * MINUTES, device.startActivity)
  await samePhone.see('Записаться на прием')
  device.endActivity()
  await samePhone.leaveFor(3 * 60 * MINUTES, device.startActivity)
  await samePhone.typePin('1234')
  await samePhone.see('Записаться на прием')
  expect(samePhone.seen()).not.toContain(reminder.body)
})

const countRestarts = ({notes}: Phone) => notes.filter(({what}) => what === 'started anew').length

test('another time zone waits until what was begun is left for long', async ({phone}) => {
  await phone.enter()
  await phone.tap('Медкарта')
  await phone.fill('Email или телефон', LOGINS.boris.login)
  await phone.back()
  phone.device.world.timeZone = 'Asia/Yekaterinburg'
  await phone.leaveFor(MINUTES)
  expect(countRestarts(phone)).toBe(0)
  await phone.leaveFor(10 * MINUTES)
  expect(countRestarts(phone)).toBe(1)
})

test('in another time zone the app starts anew, and takes what is asked for along', async ({
  phone,
  openPhone,
}) => {
  await phone.signIn(LOGINS.boris.login)
  await phone.leaveFor(10 * MINUTES)
  expect(countRestarts(phone)).toBe(0)
  phone.device.world.timeZone = 'Asia/Yekaterinburg'
  await phone.leaveFor(10 * MINUTES, () => phone.device.pressMessage(reminder))
  expect(countRestarts(phone)).toBe(1)

  const world = {timeZone: 'Asia/Yekaterinburg'}
  const samePhone = await openPhone({kept: phone.stop(), world})
  await samePhone.typePin('1234')
  await samePhone.see(reminder.body)
  await samePhone.leaveFor(10 * MINUTES)
  expect(countRestarts(samePhone)).toBe(0)

  const thirdPhone = await openPhone({kept: samePhone.stop()})
  await thirdPhone.typePin('1234')
  await thirdPhone.see('Записаться на прием')
})

test('what an alert has to tell waits until the patient is back', async ({phone, desk}) => {
  await phone.enter()
  await phone.tap('Медкарта')
  await phone.fill('Email или телефон', LOGINS.boris.login)
  await phone.fill('Пароль', 'Wrong1!')
  await desk('desk/rules', {path: '/auth/login', delay: 3000})
  await phone.tap('Войти')
  phone.device.setAppState('background')
  await phone.pass(5000)
  phone.device.setAppState('active')
  await phone.see('Неверный')
})
