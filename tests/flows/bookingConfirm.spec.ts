import type {Page} from '@playwright/test'
import type {LoggedRequest} from '../../server/deskState'
import {LOGINS, VALID_CODE} from '../../server/logins'
import {
  openAsGuest,
  openAsPatient,
  openDoctors,
  openProfile,
  rest,
  stopClock,
  typeCredentials,
  typePin,
} from './patient'
import {expect, test} from './test'

test.beforeEach(({request}) => request.patch('/desk/appInfo', {data: {showAddVisitComment: false}}))

const times = (page: Page) => page.getByRole('button', {name: /^\d\d:\d\d$/})
const bookButton = (page: Page) => page.getByRole('button', {name: 'Записаться на прием'})
const openNextWeek = (page: Page) => page.getByRole('button', {name: / – /}).last().click()
const isBooked = (page: Page) =>
  expect(page.getByText('Вы успешно записаны на прием!')).toBeVisible()

/** Next week's first free time, since late in the evening today's are over. */
async function chooseTime(page: Page) {
  await openDoctors(page)
  await openNextWeek(page)
  const time = await times(page).first().innerText()
  await times(page).first().click()
  return time
}

async function writeReason(page: Page, reason: string) {
  await page.getByRole('button', {name: 'Причина обращения'}).click()
  await page.getByRole('textbox', {name: 'Причина обращения'}).last().fill(reason)
  await page.getByRole('button', {name: 'ОК', exact: true}).click()
}

test('a visit is booked once, and its time is gone for whoever looks next', async ({
  page,
  request,
}) => {
  await request.patch('/desk/appInfo', {data: {showAddVisitComment: true}})
  await openAsPatient(page, LOGINS.anna.login)
  const time = await chooseTime(page)
  await writeReason(page, 'Кашель')
  await bookButton(page).dblclick()
  await isBooked(page)
  await expect(page.getByRole('button', {name: 'Добавить в календарь'})).toContainText(
    time.replace(/^0/, ''),
  )

  const visits = await (await request.get('/desk/visits')).json()
  expect(visits[0]).toMatchObject({
    patient: 'Ковалёва Анна',
    comment: expect.stringMatching(/^Причина обращения: Кашель\r\nДМС полис: Северная страховая/),
  })
  expect(visits[0].start).toContain(time)

  // Back leads to the times, not to the form that was sent.
  await page.goBack()
  await expect(times(page).first()).toBeVisible()
  await expect(times(page).first()).not.toHaveText(time)
})

test('who looks for another doctor of the clinic finds the way back to the form', async ({
  page,
  request,
}) => {
  await request.patch('/desk/appInfo', {data: {showAddVisitComment: true}})
  await openAsPatient(page, LOGINS.anna.login)
  await chooseTime(page)
  await writeReason(page, 'Кашель')
  await page.getByRole('button', {name: /^Клиника/}).click()
  const clinicsDoctors = page.getByRole('button', {name: 'Запись на прием'})
  const surgeons = page.getByRole('button', {name: /^Хирург/})
  await clinicsDoctors.click()
  await surgeons.click()
  await openNextWeek(page)
  await expect(times(page).first()).toBeVisible()
  await page.goBack()
  await expect(surgeons).toBeVisible()
  await page.goBack()
  await expect(clinicsDoctors).toBeVisible()
  await page.goBack()
  await expect(page.getByRole('button', {name: 'Причина обращения, Кашель'})).toBeVisible()
})

test('what is done for a relative is the relative’s, and the next booking begins anew', async ({
  page,
  request,
}) => {
  await request.patch('/desk/appInfo', {data: {showAddVisitComment: true}})
  await openAsPatient(page, LOGINS.anna.login)
  await page.getByRole('button', {name: 'Анна Ковалёва'}).click()
  await page.getByRole('button', {name: /^Лебедева Нина/}).click()
  await expect(page.getByRole('button', {name: 'Нина Лебедева'})).toBeVisible()
  await request.delete('/desk/log')
  await chooseTime(page)
  await writeReason(page, 'Кашель')
  await bookButton(page).click()
  await isBooked(page)
  await page.getByRole('button', {name: 'На главную'}).click()
  await chooseTime(page)
  await expect(page.getByText('Лебедева Нина Петровна')).toBeVisible()
  await expect(page.getByText('Кашель')).toHaveCount(0)
  await page.goBack()
  await expect(times(page).first()).toBeVisible()
  await page.goBack()

  await openProfile(page)
  await page.getByRole('button', {name: 'Настройки'}).click()
  await page.getByRole('button', {name: 'Настройки уведомлений'}).click()
  await page.getByRole('switch').nth(1).click()

  const nina = '98114'
  const findSent = async (method: string, path: string) => {
    const log: LoggedRequest[] = await (await request.get('/desk/log')).json()
    return log.find(sent => sent.method === method && sent.path === path)
  }
  await expect
    .poll(() => findSent('POST', '/user/notificationSettings'))
    .toMatchObject({body: {mmkId: nina}})
  expect(await findSent('GET', '/invoice/debt')).toMatchObject({query: {mmkId: nina}})
  expect(await findSent('POST', '/visit/add')).toMatchObject({
    body: {mmkId: nina, contactPhone: '+79000000011'},
  })
})

test('a guest sends a request', async ({page, request}) => {
  await openAsGuest(page)
  await chooseTime(page)
  await page.getByRole('button', {name: 'Оставить заявку без регистрации'}).click()
  await page.getByLabel('Фамилия').fill('Лебедев')
  await page.getByLabel('Имя').fill('Пётр')
  await page.getByLabel('Дата рождения').fill('12.03.1985')
  await page.getByRole('button', {name: 'Продолжить'}).click()
  await page.getByLabel('Телефон', {exact: true}).fill('+7 (916) 123-45-67')
  await page.getByRole('button', {name: 'Продолжить'}).click()
  await page.getByRole('button', {name: 'Отправить заявку'}).click()
  await expect(page.getByText('Заявка отправлена')).toBeVisible()

  const nextMonday = await page.evaluate(() => {
    const day = new Date()
    day.setDate(day.getDate() + 7 - ((day.getDay() + 6) % 7))
    return day.toLocaleDateString('sv').replaceAll('-', '')
  })
  const letters = await (await request.get('/desk/letters')).json()
  expect(letters.at(-1)).toMatchObject({
    lastName: 'Лебедев',
    phone: '+79161234567',
    visitDate: `${nextMonday}000000`,
  })
})

test('the chosen time outlives a sign-in with a second factor and a new PIN', async ({page}) => {
  await openAsGuest(page)
  const time = await chooseTime(page)
  await typeCredentials(page, LOGINS.vera.login)
  await page.getByLabel('Введите код подтверждения').pressSequentially(VALID_CODE)
  await typePin(page, '12341234')
  await expect(page.getByText('Зайцева Вера Игоревна')).toBeVisible()
  await expect(page.getByText(new RegExp(`, ${time}$`))).toBeVisible()
  await bookButton(page).click()
  await isBooked(page)
})

test('a second tap on the time, on the booking button by then, books nothing', async ({page}) => {
  await page.clock.install()
  await openAsPatient(page, LOGINS.anna.login)
  await openDoctors(page)
  await openNextWeek(page)
  await times(page).first().waitFor()
  // A time that lies where the booking button will be.
  await page.mouse.move(195, 400)
  let time = {x: 0, y: 0}
  await expect(async () => {
    await page.mouse.wheel(0, 25)
    const places = await times(page).evaluateAll(buttons =>
      buttons.map(button => button.getBoundingClientRect()).map(({x, y}) => ({x, y})),
    )
    time = places.find(({x, y}) => x < 300 && y > 710 && y < 740) ?? time
    expect(time.y).toBeGreaterThan(0)
  }).toPass()
  const [x, y] = [time.x + 20, time.y + 15]
  await stopClock(page)
  await page.touchscreen.tap(x, y)
  await expect(async () => {
    await page.clock.runFor(20)
    expect(await bookButton(page).isVisible()).toBe(true)
  }).toPass({intervals: [20]})
  const sent: string[] = []
  page.on('request', request => request.url().includes('/visit/') && sent.push(request.url()))
  await page.touchscreen.tap(x, y)
  await page.clock.runFor(2000)
  expect(sent).toEqual([])
  await page.clock.resume()
  await bookButton(page).click()
  await isBooked(page)
})

test('a visit that was booked before a gateway gave up is told as booked', async ({
  page,
  request,
}) => {
  await openAsPatient(page, LOGINS.anna.login)
  await chooseTime(page)
  await request.post('/desk/rules', {data: {path: '/visit/add', after: true, status: 504}})
  await bookButton(page).click()
  await isBooked(page)
})

test('nobody leaves before the clinic has answered', async ({page, request}) => {
  await openAsPatient(page, LOGINS.anna.login)
  await chooseTime(page)
  await request.post('/desk/rules', {data: {path: '/visit/add', delay: 60_000}})
  // Who goes back before, while the clinic is asked for admission, books nothing.
  const sending = page.waitForRequest(/visit\/add/)
  await bookButton(page).click()
  await sending
  await expect(bookButton(page)).toHaveAttribute('aria-busy', 'true')
  await page.goBack()
  await rest(page)
  await expect(bookButton(page)).toHaveAttribute('aria-busy', 'true')
  await request.delete('/desk/rules')
  await isBooked(page)
})
