import type {Page} from '@playwright/test'
import {LOGINS} from '../../server/logins'
import {openAsGuest, openAsPatient, openDoctors, rest} from './patient'
import {expect, test} from './test'

const times = (page: Page) => page.getByRole('button', {name: /^\d\d:\d\d$/})
const openNextWeek = (page: Page) => page.getByRole('button', {name: / – /}).last().click()
const openPreviousWeek = (page: Page) => page.getByRole('button', {name: / – /}).first().click()

async function chooseSpeciality(page: Page, name: string) {
  await page.getByRole('button', {name: 'Фильтр'}).click()
  await page.getByRole('button', {name: /^Специализация/}).click()
  await page.getByRole('button', {name, exact: true}).click()
  await page.getByRole('button', {name: 'Применить'}).click()
  await expect(page.getByRole('heading', {name})).toBeVisible()
}

test('no time of one day stands under another; a day seen before is there at once', async ({
  page,
  request,
}) => {
  await openAsGuest(page)
  await openDoctors(page)
  await openNextWeek(page)
  await expect(times(page).first()).toBeVisible()

  await request.post('/desk/rules', {data: {path: '/planning/doctorsTimeSlots', delay: 60_000}})
  await openNextWeek(page)
  await expect(page.getByText('Семейная клиника на Лесной').first()).toBeVisible()
  await expect(times(page)).toHaveCount(0)
  await request.delete('/desk/rules')
  await expect(times(page).first()).toBeVisible()

  await request.post('/desk/rules', {data: {path: '*', status: 0}})
  await openPreviousWeek(page)
  await expect(times(page).first()).toBeVisible()
})

test('a doctor who takes no new patients refuses before the form', async ({page}) => {
  await openAsPatient(page, LOGINS.anna.login)
  await openDoctors(page)
  await chooseSpeciality(page, 'Психотерапевт')
  await openNextWeek(page)
  await page.getByText('Белова Ольга Сергеевна').waitFor()
  await times(page).first().click()
  await expect(page.getByText('Записаться нельзя')).toBeVisible()
  await page.getByRole('dialog').getByRole('button').last().click()
  await expect(page.getByText('Записаться нельзя')).toBeHidden()
  await expect(page.getByRole('heading', {name: 'Подтвердите данные'})).toHaveCount(0)
})

test('back from a time, the list of doctors stands where it was and has read nothing', async ({
  page,
  request,
}) => {
  await openAsGuest(page)
  await openDoctors(page)
  await openNextWeek(page)
  await expect(times(page).first()).toBeVisible()
  await page.mouse.move(200, 600)
  await page.mouse.wheel(0, 2500)
  await rest(page)
  const places = await times(page).evaluateAll(buttons =>
    buttons.map(b => b.getBoundingClientRect().y),
  )
  const time = times(page).nth(places.findIndex(y => y > 300 && y < 700))
  const place = await time.boundingBox()

  await request.delete('/desk/log')
  await time.click()
  await expect(page.getByLabel('Пароль', {exact: true})).toBeVisible()
  await rest(page)
  const log: {path: string}[] = await (await request.get('/desk/log')).json()
  expect(log.map(({path}) => path)).toEqual(['/visit/customCheck'])

  await page.goBack()
  await expect(page.getByLabel('Пароль', {exact: true})).toBeHidden()
  expect(await time.boundingBox()).toEqual(place)
})
