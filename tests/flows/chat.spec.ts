import {type APIRequestContext, expect, type Page, test} from '@playwright/test'
import {LOGINS} from '../../server/logins'
import {askToSignOut, openAsPatient} from './patient'

test.beforeEach(({request}) => request.post('/desk/reset'))

const input = (page: Page) => page.getByRole('textbox', {name: 'Напишите сообщение...'})

/** The room of the online visit that is under way, and its address at the desk. */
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
  await expect(page.getByText('Как температура?').last()).toBeVisible()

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
