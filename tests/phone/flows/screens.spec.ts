import dayjs from 'dayjs'
import 'dayjs/locale/ru'
import type {Phone} from '../phone'
import {DENSITY} from '../screen/tree'
import {expect, test} from '../test'

const SCREENS = [
  {width: 320, height: 568},
  {width: 360, height: 740},
  // What most phones have isn't a whole number of points.
  {width: 1080 / DENSITY, height: 2340 / DENSITY},
  {width: 412, height: 915},
]
const WEEK_DAYS = ['пн', 'вт', 'ср', 'чт', 'пт', 'сб', 'вс']

/** Each day must stand below the name of its weekday. */
function expectDaysBelowTheirNames(phone: Phone, count: number) {
  const columns = WEEK_DAYS.map(name => phone.device.middleOf(new RegExp(`^${name}$`, 'i')).x)
  const days = Array.from({length: count}, (_, index) => dayjs().add(index, 'day').locale('ru'))
  const nameAbove = (day: dayjs.Dayjs) => {
    const {x} = phone.device.middleOf(new RegExp(`^${day.format('D MMMM')}(,|$)`))
    return WEEK_DAYS[columns.findIndex(column => Math.abs(column - x) < 2)]
  }
  expect(days.map(nameAbove)).toEqual(days.map(day => day.format('dd')))
}

for (const screen of SCREENS) {
  const size = `${Math.round(screen.width)} × ${Math.round(screen.height)}`

  test(`calendars, sheets and windows on a screen of ${size}`, async ({openPhone}) => {
    const phone = await openPhone({...screen, world: {buttons: 0}})
    await phone.signIn()

    await phone.goTo('Assignments')
    expectDaysBelowTheirNames(phone, 6)
    await phone.goTo('AssignmentForm')
    await phone.tap(/^Расписание/)
    expectDaysBelowTheirNames(phone, 14)
    await phone.back()
    await phone.goTo('Doctors')
    await phone.tap('Март')
    expectDaysBelowTheirNames(phone, 14)
    await phone.back()

    // What stands at the foot of a sheet or a window can be pressed.
    await phone.goTo('Invoices')
    await phone.tap('11 марта')
    phone.device.setButtons(48)
    await phone.tap(/^Оплатить счет/)
    await phone.see('Выберите метод оплаты')

    await phone.goTo('Clinics')
    await phone.tap(/^Семейная клиника на Лесной/)
    await phone.tap('Фото')
    await phone.tap('Фото 1 / 4')
    await phone.tap('Следующее фото')
    await phone.see('2 / 4')
    await phone.back()

    // A field in a sheet is seen before anything is typed.
    await phone.goTo('EditProfileStack', {screen: 'EditProfile'})
    await phone.tap('Email')
    phone.device.pressField('Email')
    await phone.pass(1000)
    expect(phone.device.isTypingSeen()).toBe(true)
  })
}
