import {LOGINS} from '../../../server/logins'
import {viewsAt} from '../screen/touch'
import {expect, test} from '../test'

for (const pause of [100, 300]) {
  test(`a second tap after ${pause} ms presses nothing that the first has brought`, async ({
    phone,
    desk,
  }) => {
    await phone.signIn()
    await phone.tap('Анна Ковалёва')
    await phone.tap(/^Лебедева Нина/)
    await phone.tap('Нина Лебедева')
    await phone.doubleTap(/^Ковалёва Анна/, pause)
    await phone.see('Анна Ковалёва')

    await phone.doubleTap('Записаться на прием', pause)
    await phone.tap('Поиск врача по ФИО')
    await phone.doubleTap('Назад', pause)
    await phone.see('Поиск врача по ФИО')
    await phone.back()

    await phone.tap('Профиль')
    await phone.doubleTap('Записи на прием', pause)
    await phone.doubleTap(/Соколова Мария Ивановна/, pause)
    await phone.doubleTap('Отменить запись', pause)
    await phone.see('Да')
    expect(JSON.stringify(await desk('desk/log'))).not.toContain('/visit/cancel')
  })
}

test('a PIN counts however quickly it is typed', async ({phone, openPhone}) => {
  await phone.signIn(LOGINS.anna.login, '1123')
  const samePhone = await openPhone({kept: phone.stop()})
  for (const digit of '1123') await samePhone.hold(digit, 30, 50)
  await samePhone.see('Записаться на прием')
})

test('a PIN counts on a phone that is still rendering', async ({phone, openPhone}) => {
  await phone.signIn()
  const {device, ...samePhone} = await openPhone({kept: phone.stop(), world: {isRendering: true}})
  await samePhone.until(() => /1 . 2 . 3/.test(samePhone.seen()), samePhone.seen)
  for (const digit of '1234') {
    device.touchPlace(device.middleOf(digit))
    device.liftUp()
    await samePhone.pass(80)
  }
  await samePhone.see('Записаться на прием')
})

for (const pause of [200, 700]) {
  test(`a phone that is rendering the question takes no second tap after ${pause} ms for the answer`, async ({
    openPhone,
    desk,
  }) => {
    const phone = await openPhone({width: 360, height: 640})
    await phone.signIn()
    await phone.goTo('Settings')
    const {y} = phone.device.middleOf('Удалить профиль')
    const page = viewsAt(phone.device.shownTree(), phone.device.placeViews(), 250, y)
    const tap = () => {
      phone.device.touchPlace({x: 250, y})
      phone.device.liftUp()
    }
    tap()
    phone.device.world.isRendering = true
    await phone.pass(pause / 2)
    // The question isn't on the screen yet, so the page beneath gets this one.
    phone.device.touchDown(page, 250, y)
    phone.device.liftUp()
    await phone.pass(pause / 2)
    tap()
    await phone.see('Вы уверены')
    expect(JSON.stringify(await desk('desk/log'))).not.toContain('/auth/userAccount')

    await phone.pass(3000)
    tap()
    await phone.pass(1000)
    expect(JSON.stringify(await desk('desk/log'))).toContain('/auth/userAccount')
  })
}

test('whoever goes on tapping in one place answers no question', async ({openPhone, desk}) => {
  const phone = await openPhone({width: 360, height: 640})
  await phone.signIn()
  await phone.goTo('Settings')
  const {y} = phone.device.middleOf('Удалить профиль')
  for (let tap = 0; tap < 4; tap++) {
    phone.device.touchPlace({x: 250, y})
    phone.device.liftUp()
    await phone.pass(300)
  }
  await phone.see('Вы уверены')
  expect(JSON.stringify(await desk('desk/log'))).not.toContain('/auth/userAccount')
})
