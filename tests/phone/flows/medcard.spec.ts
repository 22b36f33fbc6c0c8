import {test} from '../test'

test('a record’s document is shown, and saved where the patient chooses', async ({phone}) => {
  await phone.signIn()
  await phone.tap('Медкарта')
  await phone.tap('Общий анализ крови')
  await phone.tap('PDF')
  await phone.tap('Сохранить')
  await phone.until(() => phone.notes.some(({what}) => what === 'saved'), phone.seen)
})
