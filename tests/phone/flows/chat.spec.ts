import {expect, test} from '../test'

type Message = {_id: string; content: string; messageType: string}
type Room = {key: string; staff: string; messages: Message[]}

async function findRoom(desk: <Answer>(path: string) => Promise<Answer>) {
  const {rooms} = await desk<{rooms: Room[]}>('desk/chat')
  return rooms.find(({staff}) => staff.startsWith('Тихонов')) as Room
}

test('a patient writes to the doctor who calls, and sends a photo', async ({phone, desk}) => {
  const arrived = async () => (await findRoom(desk)).messages.at(-1)
  await phone.signIn()
  await phone.tap('Перейти')
  await phone.see('Напишите сообщение...')

  // A message for a doctor without a chat mustn't go to the doctor whose chat is open.
  phone.device.pressMessage({messageType: 'ChatEvent', lastSenderChatId: '99999'})
  await phone.see('Соколова')
  // Operators answer in a group.
  phone.device.pressMessage({messageType: 'ChatEvent', lastSenderChatId: '9001'})
  await phone.see('Пишите сюда')

  // The message makes way for its scene, and that scene opens the chat again.
  const [, doctor = ''] = (await findRoom(desk)).key.split('-')
  phone.device.pressMessage({messageType: 'ChatEvent', lastSenderChatId: doctor})
  await phone.pass(2000)
  const field = 'Напишите сообщение...'
  const height = phone.device.heightOfField(field)
  await phone.fill(field, 'Добрый день\nГорло ещё болит')
  expect(phone.device.heightOfField(field)).toBeGreaterThan(height)
  await phone.tap('Отправить')
  await phone.pass(1000)
  expect(await arrived()).toMatchObject({content: 'Добрый день\nГорло ещё болит'})

  await desk(`desk/chat/rooms/${(await findRoom(desk)).key}/messages`, {
    text: 'Или звоните: +7 (900) 123-45-67',
  })
  await phone.pass(1000)
  await phone.tap('+7 (900) 123-45-67')
  await phone.tap('Позвонить')
  expect(phone.notes).toContainEqual({what: 'opened', details: 'tel:+79001234567'})

  await phone.tap('Поиск по сообщениям')
  await phone.fill('Поиск по сообщениям', 'горло')
  // What the doctor takes back is no longer to be read, wherever it stands.
  await phone.see('полощите горло')
  const {key, messages} = await findRoom(desk)
  const advice = messages.find(({content}) => content.includes('полощите горло'))
  await desk(`desk/chat/rooms/${key}/messages/${advice?._id}`, undefined, 'DELETE')
  await phone.see('Сообщение удалено')
  expect(phone.seen()).not.toContain('полощите горло')
  await phone.tap('Прикрепить файл')
  await phone.tap('Загрузить фото')
  await phone.tap('Изображение')
  await phone.tap('Закрыть')
  expect(await arrived()).toMatchObject({messageType: 'image'})
})

test('a patient whose clock is wrong can write to the doctor during their consultation', async ({
  phone,
  desk,
}) => {
  const rules = {chatMessagesAllowBeforeVisit: 0, chatMessagesAllowAfterVisit: 0}
  await desk('desk/appInfo', rules, 'PATCH')
  await phone.signIn()
  // The clinic's time stands almost still meanwhile.
  await phone.leaveFor(35 * 60_000)
  await phone.typePin('1234')
  await phone.tap('Перейти')
  await phone.see('Напишите сообщение...')
})

test('a photo reaches the doctor where no socket gets through, and so does what follows', async ({
  openPhone,
  desk,
}) => {
  const phone = await openPhone({world: {hasSockets: false}})
  await phone.signIn()
  await phone.tap('Перейти')
  await phone.tap('Прикрепить файл')
  await phone.tap('Загрузить фото')
  await phone.fill('Напишите сообщение...', 'Вот снимок')
  await phone.tap('Отправить')
  await phone.pass(1000)
  const {messages} = await findRoom(desk)
  expect(messages.slice(-2)).toMatchObject([{messageType: 'image'}, {content: 'Вот снимок'}])
})

test('a document comes from a cloud without a stop, and one that the connection can’t carry is refused', async ({
  phone,
  desk,
}) => {
  await phone.signIn()
  await phone.tap('Перейти')
  const attach = async (size: number) => {
    phone.device.world.pickedSize = size
    await phone.tap('Прикрепить файл')
    await phone.tap('Загрузить документ')
  }
  await attach(17 * 1024 * 1024)
  await phone.see(/слишком большой/)
  await attach(5)
  await phone.pass(1000)
  expect((await findRoom(desk)).messages.at(-1)).toMatchObject({messageType: 'file'})
  expect(phone.notes.filter(({what}) => what === 'stood still')).toEqual([])
})
