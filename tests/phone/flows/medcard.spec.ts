import {test} from '../test'

// Of some VPNs the phone says that they lead nowhere.
test('with a VPN a record’s document is shown and saved, and another clinic opens', async ({
  openPhone,
}) => {
  const phone = await openPhone({world: {line: 'vpn'}})
  await phone.signIn()
  await phone.tap('Медкарта')
  await phone.tap('Общий анализ крови')
  await phone.tap('PDF')
  await phone.tap('Сохранить')
  await phone.until(() => phone.notes.some(({what}) => what === 'saved'), phone.seen)
  await phone.tap('OK')

  await phone.tap('Назад')
  await phone.tap('Назад')
  await phone.tap('Главная')
  await phone.tap('СЕМЕЙНАЯ КЛИНИКА')
  await phone.tap('ДЕТСКАЯ КЛИНИКА')
  await phone.see(/Рады маленьким пациентам/)
})
