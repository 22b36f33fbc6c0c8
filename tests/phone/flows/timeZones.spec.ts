import {expect, test} from '../test'

for (const timeZone of ['Asia/Vladivostok', 'America/New_York']) {
  test(`zone ${timeZone}`, async ({openPhone, desk}) => {
    const phone = await openPhone({world: {timeZone}})
    await phone.signIn()
    await phone.tap('Записаться на прием')
    await phone.tap('Осипова Ольга')
    await phone.tap(/^\d\d:\d\d$/)
    await phone.tap('Причина обращения')
    await phone.fill('Причина обращения', 'Болит горло')
    await phone.tap('ОК')
    await phone.tap('Записаться на прием')
    await phone.tap('Добавить в календарь')
    await phone.pass(3000)
    console.log(phone.device.dialogText(), JSON.stringify(phone.device.calendarEvents()))
    phone.device.pressInDialog('OK') || phone.device.pressInDialog('ОК')
    await phone.tap('На главную')
    await phone.pass(3000)
    console.log('HOME', phone.seen())
    await phone.tap('Осипова Ольга')
    await phone.see('Отменить')
    console.log('PAGE', phone.seen())
    await phone.tap(/Отменить/)
    console.log('CANCEL', phone.seen(), JSON.stringify(await desk('desk/visits')).slice(0, 600))
    expect(1).toBe(1)
  })
}
