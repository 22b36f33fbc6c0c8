import {expect, test} from '../test'

test('what the clinic has nothing to say of leaves the app alone', async ({phone, desk}) => {
  const answers = {
    '/notification/list': [{id: 1, type: 'constructor', subject: 'Важное', body: null}, null],
    '/story/list': {stories: null},
    '/mmk/directions': null,
    '/visit/list': [{id: 1, doctor: null, startDateTimeUTCZ: '2099-02-31T10:00:00Z'}],
  }
  for (const [path, body] of Object.entries(answers)) {
    await desk('desk/rules', {path, status: 200, body})
  }
  await phone.signIn()
  await phone.see('Важное')
})

test('a scene that can’t be rendered says so, and Back leads to the others', async ({
  phone,
  desk,
}) => {
  await phone.signIn()
  await desk('desk/rules', {path: '/clinic/doctors', status: 200, body: [{doctor: null}]})
  const opening = phone.goTo('ChooseDoctor').then(() => phone.see('Врачи'))
  await expect(opening).rejects.toThrow('A part of the app can’t be rendered')
  await phone.see('что-то пошло не так')
  await phone.tap('Назад')
  await phone.see('Записаться на прием')
})

test('who can’t be named has nobody else’s data, and their own still open', async ({
  phone,
  desk,
}) => {
  const ofNina = {query: {mmkId: '98114'}, status: 200}
  await phone.signIn()
  await phone.see('кардиолог')
  await phone.tap('Анна Ковалёва')
  await phone.see('Лебедева Нина')
  await desk('desk/rules', {path: '/user/info', body: null, ...ofNina})
  await desk('desk/rules', {path: '/mmk/directions', body: {}, ...ofNina})
  await phone.tap(/^Лебедева Нина/)
  await phone.see('Попробовать снова')
  expect(phone.seen()).not.toContain('кардиолог')
  await phone.tap('Медкарта')
  await phone.tap(/Приём: /)
  await phone.see('Вид документа')
})

test('where the clinic can’t say who was chosen last, the patient does, and nobody stands in before', async ({
  phone,
  desk,
}) => {
  await desk('desk/rules', {path: '/user/defaultMmkId', status: 500})
  await desk('desk/rules', {path: '/user/info', query: {withPhoto: 'true'}, status: 500})
  await phone.signIn()
  await phone.see('Чьи данные показать?')
  await phone.tap('Медкарта')
  await phone.see('Попробовать снова')
  await phone.tap('Главная')
  expect(phone.seen()).not.toContain('кардиолог')
  await phone.goTo('Invoices', {paymentStatus: 'Unpaid', invoice: {id: 1, clinicId: 1}})
  await phone.see('Попробовать снова')
  await phone.back()
  await phone.back()
  await phone.tap('Ковалёв Михаил')
  await phone.tap('OK')
  await phone.see(/КЛИНИКА \| Ковалёв Михаил/)
  // The clinic names the former person again as soon as it can.
  await desk('desk/rules', undefined, 'DELETE')
  await phone.leaveFor(3000)
  await phone.pass(2000)
  await phone.see(/КЛИНИКА \| Михаил Ковалёв/)
})
