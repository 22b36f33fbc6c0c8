import {expect, test} from '../test'

test('a guest looks at a promotion with its picture, a clinic’s page and the clinics’ map', async ({
  openPhone,
}) => {
  const phone = await openPhone({world: {userAgent: 'Mozilla/5.0 (Linux; Android 15; Телефон)'}})
  await phone.enter()
  await phone.tap(/^Проверка сердца/)
  await phone.see('Подробные условия')
  await phone.until(
    () => phone.device.shownPictures().some(uri => uri.includes('promoPicture')),
    () => phone.device.shownPictures().join(),
  )
  await phone.back()

  await phone.tap('О клинике')
  await phone.tap('Семейная клиника на Лесной')
  await phone.see('м. Белорусская')
  await phone.back()

  await phone.tap('На карте')
  phone.device.pressMarker('Семейная клиника на Лесной')
  await phone.pass(1000)
  await phone.see('Москва, ул. Лесная')

  // The map would go on rendering behind other apps.
  phone.device.setAppState('background')
  await phone.pass(100)
  expect(() => phone.device.pressMarker('Семейная клиника на Лесной')).toThrow('The map shows no')
})
