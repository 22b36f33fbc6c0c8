import {LOGINS, PASSWORD} from '../../../server/logins'
import {expect, test} from '../test'

test('a new photo reaches the clinic, and who signs out leaves nothing to the next patient', async ({
  phone,
  desk,
}) => {
  await phone.signIn()
  await phone.tap('Профиль')
  await phone.tap('Изменить профиль')
  await phone.tap('Фото профиля')
  await phone.tap('Выбрать из галереи')
  await phone.tap('Выбрать')
  await phone.tap('Сохранить')
  await phone.see('Данные сохранены')
  expect(phone.notes).toContainEqual({what: 'announced', details: 'Данные сохранены'})
  await phone.tap('Сохранить')
  const sent = JSON.stringify(await desk('desk/log')).match(/"POST","path":"\/user\/photo"/g)
  expect(sent).toHaveLength(1)

  await phone.back()
  phone.device.setOnline(false)
  await phone.tap('Выйти')
  await phone.tap('Выйти')
  await phone.see('войти')
  phone.device.setOnline(true)

  // The phone would go on getting the first patient's messages.
  await phone.until(
    () => phone.notes.some(({what}) => what === 'push token deleted'),
    () => 'The first patient’s push token lives on',
  )
  await phone.tap('Медкарта')
  await phone.fill('Email или телефон', LOGINS.boris.login)
  await phone.fill('Пароль', PASSWORD)
  await phone.tap('Войти')
  await phone.typePin('12341234')
  await phone.tap('Не сейчас')
  await phone.see('Записаться на прием')
  expect(phone.seen()).not.toContain('Ковалёва')
})

test('a photo that is chosen while the name is being saved goes with it', async ({phone, desk}) => {
  await phone.signIn(LOGINS.egor.login)
  await phone.goTo('EditProfileStack', {screen: 'EditProfile', params: {}})
  await phone.fill('Имя', 'Георгий')
  await desk('desk/rules', {path: '/user/info', method: 'PATCH', delay: 60_000})
  await phone.tap('Сохранить')
  await phone.tap('Фото профиля')
  await phone.tap('Выбрать из галереи')
  await phone.tap('Выбрать')
  await desk('desk/rules', undefined, 'DELETE')
  await phone.see('Данные сохранены')
  expect(JSON.stringify(await desk('desk/log'))).toContain('"POST","path":"/user/photo"')
})

test('what is typed while an earlier name is being saved isn’t called saved', async ({
  phone,
  desk,
}) => {
  await phone.signIn(LOGINS.egor.login)
  await phone.goTo('EditProfileStack', {screen: 'EditProfile', params: {}})
  await phone.fill('Имя', 'Георгй')
  await desk('desk/rules', {path: '/user/info', method: 'PATCH', delay: 60_000})
  await phone.tap('Сохранить')
  await phone.fill('Имя', 'Георгий')
  await desk('desk/rules', undefined, 'DELETE')
  await phone.pass(2000)
  expect(phone.seen()).not.toContain('Данные сохранены')
  await phone.tap('Сохранить')
  await phone.see('Данные сохранены')
})

test('a number that another account has can be typed anew', async ({phone}) => {
  await phone.signIn()
  await phone.goTo('EditProfileStack', {
    screen: 'ChangeEmail',
    params: {type: 'phone', newPhone: '+7 (900) 000-00-03'},
  })
  await phone.see('уже используется')
  await phone.fill('Телефон', '+79000000077')
  await phone.tap('Продолжить')
  await phone.see('Введите код')
})

test('a new PIN is for whoever knows the old one', async ({phone}) => {
  await phone.signIn()
  await phone.goTo('PinAndTouchId')
  await phone.tap('Изменить PIN-код')
  await phone.typePin('4321')
  await phone.see('Введите текущий PIN-код')
  await phone.typePin('123456785678')
  await phone.see('PIN-код успешно изменен')
})
