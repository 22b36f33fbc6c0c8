import {expect, test} from '../test'

// With some VPNs the phone says that the internet can't be reached.
test('with a VPN a record’s document is shown and saved, and another clinic opens', async ({
  openPhone,
  desk,
}) => {
  const phone = await openPhone({world: {connection: 'vpn'}})
  await phone.signIn()
  await phone.tap('Медкарта')
  await phone.tap('Общий анализ крови')
  // When a patient reads for long, the token expires that the document's address contains.
  await desk('desk/expireTokens', {})
  await phone.tap('PDF')
  await phone.doubleTap('Сохранить', 100)
  await phone.until(() => phone.notes.some(({what}) => what === 'saved'), phone.seen)
  await phone.tap('OK')

  await phone.tap('Назад')
  await phone.tap('Назад')
  await phone.tap('Главная')
  await phone.tap('СЕМЕЙНАЯ КЛИНИКА')
  await phone.tap('ДЕТСКАЯ КЛИНИКА')
  await phone.see(/Рады маленьким пациентам/)
})

test('a dose that was taken is no longer due on its medicine’s page', async ({phone}) => {
  const openDose = () => phone.tap(/^\d\d:\d\d/)
  await phone.signIn()
  await phone.goTo('Assignments')
  await phone.tap('Список')
  await phone.tap(/Ибупрофен/)
  await openDose()
  await phone.tap('Принято')
  await phone.tap('Подтвердить')
  await phone.back()
  await phone.see('Схема приема')
  await expect(openDose()).rejects.toThrow('among the buttons')
})
