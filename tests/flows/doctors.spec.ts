import type {Page} from '@playwright/test'
import {LOGINS} from '../../server/logins'
import {openAsGuest, openAsPatient} from './patient'
import {expect, test} from './test'

const back = (page: Page) => page.getByRole('button', {name: 'Назад'})
const heading = (page: Page, name: string) => page.getByRole('heading', {name})

async function findDoctor(page: Page, name: string) {
  await page.getByRole('button', {name: 'Записаться на прием'}).click()
  await page.getByRole('button', {name: 'Поиск врача по ФИО'}).click()
  await page.getByRole('textbox').fill(name)
  await page.getByRole('button', {name}).click()
  await expect(heading(page, name)).toBeVisible()
}

async function openFavorites(page: Page) {
  await page.getByRole('tab', {name: 'Профиль'}).click()
  await page.getByRole('button', {name: 'Избранные врачи'}).click()
}

test('another doctor on the open page has nothing of the first one', async ({page, request}) => {
  await openAsGuest(page)
  await findDoctor(page, 'Крылов Степан Ильич')
  await page.getByRole('button', {name: 'Другие врачи'}).click()
  await expect(heading(page, 'Крылов')).toHaveCount(0)
  // Today everybody's time may be over.
  await page.getByRole('button', {name: / – /}).last().click()
  const other = page.getByRole('button', {name: /\S+ \S+ \S+ Офтальмолог$/}).first()
  const name = ((await other.textContent()) ?? '').replace('Офтальмолог', '')

  // The row has told the name; whose times these are only the page's own answer tells.
  await request.post('/desk/rules', {data: {path: '/clinic/doctors', delay: 60_000}})
  await other.click()
  await page.getByRole('tab', {name: 'Расписание'}).click()
  await expect(heading(page, name)).toBeVisible()
  await expect(heading(page, 'Крылов')).toHaveCount(0)
  await expect(page.getByRole('progressbar')).toBeVisible()
  await request.delete('/desk/rules')
  await expect(page.getByRole('button', {name: 'Офтальмолог', exact: true})).toBeVisible()
  await expect(page.getByRole('button', {name: 'Крылов'})).toHaveCount(0)
  await page.goBack()
  await expect(page.getByRole('button', {name: `${name} Офтальмолог`})).toBeInViewport()
})

test('let go half-way, the header closes or opens, and the way back stays where it is', async ({
  page,
}) => {
  await page.clock.install()
  await openAsGuest(page)
  await findDoctor(page, 'Соколова Мария Ивановна')
  const name = heading(page, 'Соколова Мария Ивановна')
  const stars = page.getByRole('button', {name: /из 5/})
  const getTop = async () => (await name.boundingBox())?.y
  const place = await back(page).boundingBox()
  const openTop = await getTop()

  // For a moment the place of the press that opened the page takes nothing.
  await page.clock.runFor(1000)
  // A finger on the header moves the page as well.
  await page.mouse.move(200, 150)
  await page.mouse.wheel(0, 100)
  await expect.poll(getTop).toBe(15)
  expect(await back(page).boundingBox()).toEqual(place)
  await expect(stars).not.toBeInViewport()
  await page.mouse.wheel(0, -100)
  await expect.poll(getTop).toBe(openTop)
  await stars.click()
  await expect(heading(page, 'Отзывы о враче')).toBeVisible()
})

test('a review is sent once and counts at once; its form doesn’t come back', async ({
  page,
  request,
}) => {
  await openAsPatient(page, LOGINS.anna.login)
  await openFavorites(page)
  await page.getByRole('button', {name: 'Никитина Елена Викторовна'}).click()
  await page.getByRole('button', {name: 'Все', exact: true}).click()
  await page.getByRole('button', {name: 'Оставить отзыв'}).click()
  const send = page.getByRole('button', {name: 'Оставить отзыв'})
  await expect(send).toBeDisabled()
  await page.getByRole('radio', {name: '4 из 5'}).click()
  await page.getByLabel('Текст отзыва').fill('Сын больше не боится врачей')

  const path = '/clinic/doctorReview'
  await request.post('/desk/rules', {data: {path, status: 400, times: 1}})
  await send.click()
  await page.getByRole('button', {name: 'OK'}).click()
  await request.delete('/desk/log')
  await request.post('/desk/rules', {data: {path, delay: 60_000}})
  await send.dblclick()
  await request.delete('/desk/rules')
  await page.getByRole('button', {name: 'Закрыть'}).click()
  await expect(page.getByText('Сын больше не боится врачей').last()).toBeVisible()
  const log: {path: string}[] = await (await request.get('/desk/log')).json()
  expect(log.filter(sent => sent.path === path)).toHaveLength(1)

  await back(page).click()
  await expect(heading(page, 'Никитина Елена Викторовна')).toBeVisible()
})

test('a heart is taken back only with the clinic’s consent', async ({page, request}) => {
  await openAsPatient(page, LOGINS.anna.login)
  await openFavorites(page)
  const hearts = page.getByRole('switch')
  await expect(hearts).toHaveCount(2)
  const path = '/clinic/toggleFavoriteDoctor'
  await request.post('/desk/rules', {data: {path, status: 400, times: 1}})
  await Promise.all([page.waitForResponse(`**${path}`), hearts.last().click()])
  await expect(hearts).toHaveCount(2)
  await hearts.last().click()
  await expect(hearts).toHaveCount(1)
})

test('a doctor who can’t be loaded is no dead end', async ({page, request}) => {
  await openAsPatient(page, LOGINS.anna.login)
  await page.getByRole('tab', {name: 'Профиль'}).click()
  await page.getByRole('button', {name: 'Записи на прием'}).click()
  await page.getByRole('button', {name: /Соколова Мария Ивановна/}).click()
  await request.post('/desk/rules', {data: {path: '/clinic/doctors', status: 400}})
  await page.getByRole('button', {name: 'Соколова М. И.'}).click()
  await page.getByRole('button', {name: 'Попробовать снова'}).waitFor()
  await request.delete('/desk/rules')
  await page.getByRole('button', {name: 'Попробовать снова'}).click()
  await expect(heading(page, 'Соколова Мария Ивановна')).toBeVisible()
  await back(page).click()
  await expect(heading(page, 'Информация о событии')).toBeVisible()
})
