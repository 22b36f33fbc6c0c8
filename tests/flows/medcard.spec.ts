import type {Page} from '@playwright/test'
import {LOGINS} from '../../server/logins'
import {askToSignOut, openAsPatient} from './patient'
import {expect, test} from './test'

const openCard = (page: Page) => page.getByRole('tab', {name: 'Медкарта'}).click()
const records = (page: Page) => page.getByRole('button', {name: /Оценка|Приём|анализ/})

/** The names of the documents that this device keeps. */
const keptFiles = (page: Page) =>
  page.evaluate(
    () =>
      new Promise<string[]>(resolve => {
        const opening = indexedDB.open('files')
        opening.onsuccess = () => {
          const reading = opening.result.transaction('files').objectStore('files').getAllKeys()
          reading.onsuccess = () => resolve(reading.result as string[])
        }
      }),
  )

test('a document opens again without a connection, and leaves with the patient', async ({
  page,
  context,
  request,
}) => {
  await openAsPatient(page, LOGINS.anna.login)
  await openCard(page)
  await page
    .getByRole('button', {name: /Приём: /})
    .first()
    .click()
  // The connection breaks while the code that shows documents is loading.
  await page.route('**/pdf.worker*', route => route.abort(), {times: 1})
  await page.getByRole('button', {name: 'История болезни PDF'}).click()
  await page.getByRole('button', {name: 'Повторить'}).click()
  await expect(page.getByRole('img', {name: '1 / 100'})).toBeVisible()
  await page.goBack()
  await page.getByRole('button', {name: 'Заключение врача PDF'}).click()
  await expect(page.getByRole('img', {name: '1 / 1'})).toBeVisible()
  await page.goBack()

  await request.post('/desk/expireTokens')
  await request.delete('/desk/log')
  await context.setOffline(true)
  await page.getByRole('button', {name: 'История болезни PDF'}).click()
  await expect(page.getByRole('img', {name: '1 / 100'})).toBeVisible()
  await context.setOffline(false)
  await page.goBack()
  // Two clinics may give the same number, so each is asked for and kept with its clinic.
  const ofClinic = expect.stringMatching(/file_\d+_\d+\.pdf$/)
  expect(await keptFiles(page)).toEqual([ofClinic, ofClinic])

  await (await askToSignOut(page)).click()
  await expect(page.getByRole('link', {name: 'войти'})).toBeVisible()
  expect(await keptFiles(page)).toEqual([])
})

test('an answer that is no picture can be asked for again', async ({page, request}) => {
  await openAsPatient(page, LOGINS.anna.login)
  await openCard(page)
  await page.getByRole('button', {name: /Рентгенография/}).click()
  await request.post('/desk/rules', {data: {path: '/mmk/file', status: 200, times: 1}})
  await page.getByRole('button', {name: 'Снимок IMAGE'}).click()
  await expect(page.getByText('Ошибка загрузки файла')).toBeVisible()
  await page.getByRole('button', {name: 'Повторить'}).click()
  await expect(page.locator('img[src^="blob:"]')).toBeVisible()
})

test('neither a failure nor a search without hits passes for an empty card', async ({
  page,
  request,
}) => {
  await request.post('/desk/rules', {data: {path: '/mmk/headers', status: 400}})
  await openAsPatient(page, LOGINS.anna.login)
  await openCard(page)
  await page.getByRole('button', {name: 'Попробовать снова'}).waitFor()
  await request.delete('/desk/rules')
  await page.getByRole('button', {name: 'Попробовать снова'}).click()
  await expect(records(page).first()).toBeVisible()

  // The answer comes while the patient goes on typing.
  await request.post('/desk/rules', {data: {path: '/mmk/headers', delay: 60_000}})
  const search = page.getByRole('textbox', {name: 'Поиск врача'})
  await search.click()
  const asked = page.waitForRequest(/mmk\/headers/)
  const answered = page.waitForResponse(/mmk\/headers/)
  await page.keyboard.type('нет')
  await asked
  await request.delete('/desk/rules')
  await answered
  await page.keyboard.type(' такого')
  await expect(page.getByText('Записей не найдено')).toBeVisible()
  await expect(search).toHaveValue('нет такого')
})

test('a visit booked by a referral belongs to it, and from then on the referral leads there', async ({
  page,
  request,
}) => {
  await request.patch('/desk/appInfo', {data: {showAddVisitComment: false}})
  await openAsPatient(page, LOGINS.anna.login)
  await page.getByRole('button', {name: 'Направления: Все'}).click()
  const referral = page.getByRole('button', {name: /^Онлайн-консультация/})
  await referral.click()
  await page.getByRole('button', {name: 'Записаться', exact: true}).last().click()
  await page.getByRole('button', {name: / – /}).last().click()
  await page
    .getByRole('button', {name: /^\d\d:\d\d$/})
    .first()
    .click()
  await page.getByRole('button', {name: 'Записаться на прием'}).click()
  await expect(page.getByText('Вы успешно записаны на прием!')).toBeVisible()

  for (const scene of ['Терапевт', 'Направление']) {
    await page.goBack()
    await expect(page.getByRole('heading', {name: scene, exact: true})).toBeInViewport()
  }
  await page.getByRole('button', {name: 'Перейти к записи'}).click()
  await expect(page.getByRole('button', {name: 'Отменить запись'})).toBeVisible()
})
