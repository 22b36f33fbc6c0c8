import {expect, test} from '../test'

for (const {how, world} of [
  {how: 'with a finger', world: {}},
  {how: 'by voice', world: {hasFinger: false}},
  {how: 'without animations', world: {hasAnimations: false}},
]) {
  test(`a patient books a time ${how}, and finds the visit on the home tab`, async ({
    openPhone,
  }) => {
    const phone = await openPhone({world})
    await phone.signIn()
    await phone.tap('Записаться на прием')
    await phone.tap('Осипова Ольга')
    await phone.tap(/^\d\d:\d\d$/)
    await phone.tap('Причина обращения')
    await phone.fill('Причина обращения', 'Болит горло')
    // Above the sheet, which goes, and the keyboard with it.
    phone.device.touchPlace({x: 200, y: 20})
    phone.device.liftUp()
    await phone.pass(1000)
    expect(phone.device.isKeyboardShown()).toBe(false)
    await phone.tap('Причина обращения')
    await phone.fill('Причина обращения', 'Болит горло')
    await phone.tap('ОК')
    await phone.tap('Записаться на прием')
    await phone.tap('На главную')
    await phone.see(/Записи на прием.*Осипова Ольга Андреевна/)
  })
}

for (const {who, world} of [
  {who: 'whoever has turned animations off', world: {hasAnimations: false}},
  {who: 'whoever has no finger for it', world: {hasFinger: false}},
]) {
  test(`${who} reports the arrival by a long press alone`, async ({openPhone}) => {
    const phone = await openPhone({world})
    await phone.signIn()
    await phone.tap('Я пришел')
    await phone.pass(4000)
    expect(phone.seen()).not.toContain('Информация о Вашем прибытии')
    await phone.hold('Я пришел', 3500)
    await phone.see('Информация о Вашем прибытии передана врачу')
  })
}

test('a visit’s buttons are there at once, and stay under the finger whatever comes late or never', async ({
  phone,
  desk,
}) => {
  await desk('desk/rules', {path: '/planning/plExam', status: 500})
  await desk('desk/rules', {path: '/clinic/filials', delay: 15_000})
  await phone.signIn()
  await phone.goTo('VisitsList')
  await phone.tap(/Соколова Мария/)
  await phone.see('Отменить запись')
  const {y} = phone.device.middleOf('Отменить запись')
  await phone.see('ул. ')
  // By no more than the address’s second line, so that the finger still meets the same button.
  expect(Math.abs(phone.device.middleOf('Отменить запись').y - y)).toBeLessThan(23)
})

test('what was written to a booking stays until it is sent, here for a grandfather born in 1924', async ({
  openPhone,
  desk,
}) => {
  const phone = await openPhone({world: {date: Date.UTC(1924, 4, 12, 9)}})
  const chooseTime = async () => {
    await phone.tap('Записаться на прием')
    await phone.tap('Осипова Ольга')
    await phone.tap(/^\d\d:\d\d$/)
  }
  await phone.signIn()
  await chooseTime()
  await phone.tap('Я представитель')
  await phone.fill('Фамилия', 'Ковалёв')
  await phone.fill('Имя', 'Сергей')
  await phone.tap('Открыть календарь')
  await phone.tap('Причина обращения')
  await phone.fill('Причина обращения', 'Болит горло')
  // The lock takes the form away, not what was written; nor does a look at the other times.
  await phone.leaveFor(10 * 60_000)
  await phone.typePin('1234')
  await chooseTime()
  await phone.back()
  await phone.tap(/^\d\d:\d\d$/)
  // The result is also told when the patient is reading a message meanwhile.
  await desk('desk/rules', {path: '/visit/add', delay: 60_000})
  await phone.tap('Записаться на прием')
  phone.device.pressMessage({messageType: 'NewMmkRecord', recordId: '1', clinicId: '1'})
  await phone.see('Информация о событии')
  await desk('desk/rules', undefined, 'DELETE')
  await phone.see('Вы успешно записаны')
  const visits = await desk<{comment?: string}[]>('desk/visits')
  expect(visits[0]?.comment).toContain('Дата рождения: 12.05.1924')

  // What was sent doesn't come back.
  await phone.back()
  await phone.see('Осипова')
  expect(phone.seen()).not.toContain('Причина обращения')
})

test('a visit’s invoice is paid in the bank’s app, and the page’s answer counts', async ({
  phone,
}) => {
  await phone.signIn()
  await phone.tap('Профиль')
  await phone.tap('Оплата и счета')
  await phone.tap('Оплатить')
  await phone.see('Выберите метод оплаты')
  phone.device.pageGoes('http://clinic.example/pay/fail')
  await phone.see('Неоплаченные')
  // The list is back, but nobody presses as quickly as it comes.
  await phone.pass(500)
  await phone.tap('Оплатить')
  await phone.see('Выберите метод оплаты')

  // The phone won't tell whether there is an app for such a link.
  expect(await phone.device.pageAsksFor('bank100000000111://pay')).toBe(false)
  expect(phone.notes).toContainEqual({what: 'opened', details: 'bank100000000111://pay'})
  expect(await phone.device.pageAsksFor('https://bank.example/confirm')).toBe(true)

  // A slow phone goes there before the app has forbidden it.
  phone.device.world.isBusy = true
  await phone.device.pageAsksFor('bank100000000111://pay')
  await phone.pass(1000)
  expect(phone.seen()).not.toContain('Попробовать снова')
  phone.device.world.isBusy = false

  phone.device.pressPageField()
  await phone.until(phone.device.isPageAboveKeyboard, () => 'The keyboard covers the page')

  phone.device.setOnline(false)
  phone.device.pageGoes('https://bank.example/confirm')
  await phone.see('Попробовать снова')
  phone.device.setOnline(true)
  phone.device.pageGoes('http://clinic.example/pay/success')
  await phone.see('Консультация успешно оплачена!')
})

test('a doctor is called home, also from a small phone', async ({openPhone, desk}) => {
  const phone = await openPhone({width: 320, height: 568})
  const proceed = () => phone.tap('Продолжить')
  await phone.signIn()
  await phone.tap('Вызвать врача на дом')
  await proceed()
  await phone.see('Проверьте Ваши данные')
  await proceed()
  await phone.fill('Симптомы и жалобы', 'Температура\nКашель')
  await phone.tap(/COVID/)
  await phone.tap('Нет')
  await proceed()
  await phone.fill('Город', 'Москва')
  await phone.fill('Улица', 'Лесная')
  await phone.fill('Дом', '1')
  await proceed()
  await phone.see('Страховая компания')
  await proceed()
  await phone.see('Спасибо, ожидайте звонка')
  expect(JSON.stringify(await desk('desk/log'))).toMatch(/Температура\\+nКашель/)
})
