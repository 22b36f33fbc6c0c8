import type {APIRequestContext, Page} from '@playwright/test'
import {LOGINS} from '../../server/logins'
import {askToSignOut, comeBackAfterTenMinutes, openAsPatient, rest, typePin} from './patient'
import {expect, test} from './test'

const input = (page: Page) => page.getByRole('textbox', {name: 'Напишите сообщение...'})

/** Opens the chat room of the online visit that is under way, and gives its address at the desk. */
async function openRunningVisit(page: Page, request: APIRequestContext) {
  await openAsPatient(page, LOGINS.anna.login)
  await page.getByRole('button', {name: 'Открыть чат'}).first().click()
  await expect(input(page)).toBeVisible()
  const {rooms} = await (await request.get('/desk/chat')).json()
  const room = rooms.find(({staff}: {staff: string}) => staff.startsWith('Тихонов'))
  return `/desk/chat/rooms/${room.key}`
}

test('doctor and patient write to each other, and a message that was refused is sent again', async ({
  page,
  request,
}) => {
  const room = await openRunningVisit(page, request)
  await request.post(`${room}/messages`, {data: {text: 'Как температура?'}})
  const question = page.getByText('Как температура?').last()
  await expect(question).toBeInViewport()
  // As when a phone's keyboard covers the lower part.
  await page.setViewportSize({width: 390, height: 400})
  await expect(question).toBeInViewport({ratio: 1})

  await request.post('/desk/chat/rules', {
    data: {event: 'privateMessage', answer: 'refused', times: 1},
  })
  await input(page).fill('Уже нормальная')
  await page.getByRole('button', {name: 'Отправить', exact: true}).click()
  await page.getByRole('button', {name: 'Ошибка отправки'}).click()
  await page.getByRole('button', {name: 'Отправить повторно'}).click()
  await expect(page.getByRole('button', {name: 'Ошибка отправки'})).toBeHidden()
  const {rooms} = await (await request.get('/desk/chat')).json()
  expect(JSON.stringify(rooms)).toContain('Уже нормальная')
})

test('a document opens with the patient’s token, and a film plays at once', async ({
  page,
  request,
}) => {
  const room = await openRunningVisit(page, request)
  await request.post(`${room}/messages`, {data: {kind: 'pdf'}})
  await request.post(`${room}/messages`, {data: {kind: 'video'}})
  // A chat stays open for longer than a token is good for.
  await request.post('/desk/expireTokens')
  await page.getByText('PDF', {exact: true}).click()
  await expect(page.getByRole('img', {name: '1 / 1'})).toBeVisible()
  await page.goBack()
  await page.getByRole('button', {name: 'Видео', exact: true}).click()
  await expect(page.locator('video')).toHaveJSProperty('paused', false)
  await page.getByRole('button', {name: 'Закрыть'}).last().click()
  await expect(page.locator('video')).toHaveCount(0)
})

test('what was open in the chat doesn’t lie over the PIN', async ({page, request}) => {
  await page.clock.install()
  const room = await openRunningVisit(page, request)
  await request.post(`${room}/messages`, {data: {kind: 'photo'}})
  await page.getByRole('button', {name: 'Изображение'}).click()
  const closePicture = page.getByRole('button', {name: 'Закрыть'})
  await expect(closePicture).toBeInViewport()
  await comeBackAfterTenMinutes(page)
  await typePin(page, '1234')
  await closePicture.click()

  await page.getByRole('button', {name: 'Прикрепить файл'}).click()
  await expect(page.getByText('Загрузить фото')).toBeVisible()
  await comeBackAfterTenMinutes(page)
  await typePin(page, '1234')
  await expect(input(page)).toBeVisible()
  await expect(page.getByText('Загрузить фото')).toBeHidden()
})

test('whoever reads old messages stays where they are', async ({page, request}) => {
  await openRunningVisit(page, request)
  await page.getByRole('button', {name: 'Чаты'}).click()
  await page
    .getByText(/^Соколова/)
    .last()
    .click()
  const header = page.getByRole('button', {name: /^Соколова/}).last()
  await expect(page.getByText('Это нормально. Гуляйте каждый день.').last()).toBeInViewport()
  await request.post('/desk/rules', {
    data: {path: '/chat/contact/messages', status: 500, times: 1},
  })
  await page.mouse.move(200, 400)
  await page.mouse.wheel(0, -4000)
  await page.getByRole('button', {name: 'Попробовать снова'}).click()
  await expect(page.getByText('Не удалось загрузить более ранние сообщения')).toBeHidden()
  for (let turn = 0; turn < 3; turn++) {
    await page.mouse.wheel(0, -400)
    await rest(page)
  }

  /** The day that stands in the middle of the screen, and how high. */
  const findPlace = () =>
    page.evaluate(() => {
      const days = [...document.querySelectorAll('[dir=auto]')].filter(({textContent}) =>
        /^\d+ [а-я]+( \d+)?$/.test(textContent ?? ''),
      )
      const place = days.map(day => ({day: day.textContent, top: day.getBoundingClientRect().top}))
      return place.find(({top}) => top > 250 && top < 600)
    })
  const place = await findPlace()
  expect(place).toBeDefined()

  await request.post('/desk/chat/rooms/user:1001-5001/messages', {data: {text: 'Новое'}})
  await expect(page.getByText('1', {exact: true}).last()).toBeInViewport()
  expect(await findPlace()).toEqual(place)

  await page.getByRole('button', {name: 'Поиск по сообщениям'}).click()
  await page.keyboard.type('нет такого')
  await expect(page.getByText(/не найдены$/)).toBeVisible()
  await page.goBack()
  await expect(header).toBeVisible()
  expect(await findPlace()).toEqual(place)

  await input(page).fill('Не отправлено')
  await page.mouse.move(180, 20)
  await page.mouse.down()
  await page.mouse.move(180, 300, {steps: 10})
  await page.mouse.up()
  await expect(header).not.toBeInViewport()
  // The first one is that of the visit.
  await page.getByRole('button', {name: 'Открыть чат'}).nth(1).click()
  await expect(header).toBeInViewport()
  await expect.poll(findPlace).toEqual(place)
  await expect(input(page)).toHaveValue('Не отправлено')
})

test('a call is joined, hidden and brought back, and ends with the sign-out', async ({
  page,
  request,
}) => {
  await page.addInitScript(() =>
    Object.assign(navigator.mediaDevices, {getUserMedia: async () => new MediaStream()}),
  )
  const room = await openRunningVisit(page, request)
  await request.post(`${room}/call`, {data: {event: 'startConference'}})
  await page.getByRole('button', {name: 'Видеозвонок', exact: true}).click()
  await expect(page.getByText(/^Осталось: /)).toBeVisible()

  await page.goBack()
  await page.getByRole('button', {name: /^Идет консультация/}).click()
  await expect(page.getByText(/^Осталось: /)).toBeInViewport()
  await page.goBack()
  await expect(page.getByText(/^Осталось: /)).not.toBeInViewport()
  await page.getByRole('button', {name: 'Чаты'}).click()
  await page.getByRole('button', {name: 'Закрыть'}).click()
  await (await askToSignOut(page)).click()
  await expect(page.getByRole('link', {name: 'войти'})).toBeVisible()
  await expect(page.getByText(/^Идет консультация/)).toBeHidden()
})
