import {expect, test} from '../test'

const PLACES = [
  {
    timeZone: 'Asia/Vladivostok',
    yours: '17 марта, 02:00',
    onCard: '02:00',
    atClinic: '16 марта, 19:00',
  },
  {timeZone: 'America/New_York', yours: '12:00', onCard: '12:00', atClinic: '19:00'},
]
for (const {timeZone, yours, onCard, atClinic} of PLACES) {
  test(`a patient in ${timeZone} knows when to be at a clinic in Moscow`, async ({
    openPhone,
    desk,
  }) => {
    const phone = await openPhone({world: {timeZone}})
    await phone.signIn()
    // The clinic has told of it some minutes ago. By the phone's clock that is hours ago, or still to come.
    await phone.see('Онлайн-консультация началась')

    await phone.tap('Записаться на прием')
    await phone.tap('Осипова Ольга')
    await phone.tap('19:00')
    await phone.tap('Причина обращения')
    await phone.fill('Причина обращения', 'Болит горло')
    await phone.tap('ОК')
    await desk('desk/rules', {path: '/visit/list', delay: 3000})
    await phone.tap('Записаться на прием')
    await phone.tap('Добавить в календарь')
    await phone.until(phone.device.dialogText, () => 'Nothing was added to the calendar')
    expect(phone.device.calendarEvents()).toMatchObject([{startDate: '2027-03-16T16:00:00.000Z'}])
    phone.device.pressInDialog('OK')
    await desk('desk/rules', undefined, 'DELETE')
    await phone.see('Вы успешно записаны')

    await phone.tap('На главную')
    await phone.see('в клинике')
    expect(phone.seen()).toContain(`${onCard} | в клинике ${atClinic}`)
    await phone.tap('Записи на прием: Все')
    await phone.tap(/Осипова Ольга/)
    await phone.see('По Вашему времени')
    expect(phone.seen()).toContain(`16 марта, 19:00 | По Вашему времени | ${yours}`)
    await phone.tap('Отменить запись')
    await phone.see('16 марта 2027')
  })
}
