import {LOGINS, PASSWORD, VALID_CODE} from '../../../server/logins'
import {expect, test} from '../test'

test('a new patient registers on a small phone, and sees what they type', async ({openPhone}) => {
  const phone = await openPhone({width: 320, height: 568})
  const type = async (field: string, text: string) => {
    await phone.fill(field, text)
    expect(phone.device.isTypingSeen()).toBe(true)
  }
  await phone.enter()
  await phone.tap('Медкарта')
  await phone.tap(/зарегистрироваться/)
  await type('Фамилия', 'Зимина')
  await type('Имя', 'Ольга')
  await phone.tap('Пол')
  await phone.tap('Женский')
  await type('Дата рождения', '28.02.2001')
  await phone.tap('Продолжить')

  // A tab pressed by mistake would take all of it away.
  expect(phone.seen()).not.toContain('Профиль')
  await type('Телефон или email', 'olga@clinic.example')
  await phone.tap('обработку персональных данных')
  await phone.tap('Принять соглашение')
  await phone.tap('Продолжить')
  await type('Пароль', 'Snow-2030')
  await phone.tap('Продолжить')
  await phone.fill('Введите код подтверждения', VALID_CODE)
  await phone.see('Задайте PIN-код')
})

test('an expired password is changed, and what was about to be booked waits for the new sign-in', async ({
  phone,
}) => {
  await phone.enter()
  await phone.tap(/^Терапевт/)
  await phone.tap(/^\d\d:\d\d$/)
  await phone.fill('Email или телефон', LOGINS.daria.login)
  await phone.fill('Пароль', PASSWORD)
  await phone.tap('Войти')
  await phone.see('Придумайте новый пароль')
  await phone.fill('Пароль', 'Snow-2030')
  // When the connection comes back, the app reads a lot anew. What was typed must stay.
  for (const isOnline of [false, true]) {
    phone.device.setOnline(isOnline)
    await phone.pass(1000)
  }
  await phone.tap('Продолжить')
  await phone.fill('Введите код подтверждения', VALID_CODE)
  await phone.see('Понятно')
  await phone.back()
  await phone.see('Оставить заявку без регистрации')
  expect(phone.seen()).toContain(LOGINS.daria.login)
  expect(phone.seen()).not.toContain(PASSWORD)
})

test('whoever has left the sign-in isn’t signed in by a late answer', async ({phone, desk}) => {
  await phone.enter()
  await phone.tap('Медкарта')
  await phone.fill('Email или телефон', LOGINS.boris.login)
  await phone.fill('Пароль', PASSWORD)
  await desk('desk/rules', {path: '/auth/login', delay: 60_000, after: true})
  await phone.tap('Войти')
  await phone.back()
  await phone.see('Главная')
  await desk('desk/rules', undefined, 'DELETE')
  await phone.pass(3000)
  expect(phone.seen()).toContain('Главная')
})

test('a new password is told of also to a patient who has left the page', async ({phone, desk}) => {
  await phone.signIn(LOGINS.boris.login)
  await phone.goTo('ChangePassword')
  await phone.fill('Пароль', 'Snow-2030')
  await phone.tap('Продолжить')
  await desk('desk/rules', {path: '/auth/changePassword', delay: 60_000})
  await phone.fill('Введите код подтверждения', VALID_CODE)
  while (!phone.seen().includes('Записаться на прием')) await phone.back()
  await desk('desk/rules', undefined, 'DELETE')
  await phone.see('Ваш пароль изменен')
})
