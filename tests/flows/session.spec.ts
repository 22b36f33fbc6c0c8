import type {Page} from '@playwright/test'
import {LOGINS} from '../../server/logins'
import {askToSignOut, openAsPatient, typePin} from './patient'
import {expect, test} from './test'

test('of two tabs the later one is the app', async ({page, context}) => {
  await openAsPatient(page, LOGINS.boris.login)
  const laterPage = await context.newPage()
  await laterPage.goto('/')
  await typePin(laterPage, '1234')
  await expect(laterPage.getByRole('tab', {name: 'Главная'})).toBeVisible()

  await page.bringToFront()
  await page.getByRole('link', {name: 'Пробная клиника'}).click()
  await typePin(page, '1234')
  await expect(page.getByRole('tab', {name: 'Главная'})).toBeVisible()
  await expect(laterPage.getByRole('tab', {name: 'Главная'})).toBeHidden()
})

/** What the browser keeps of the app: all that is readable, and the names of the secrets. */
const readStorage = (page: Page) =>
  page.evaluate(async () => {
    const database = await new Promise<IDBDatabase>(resolve => {
      const opening = indexedDB.open('secure-store')
      opening.onsuccess = () => resolve(opening.result)
    })
    const names = await new Promise<IDBValidKey[]>(resolve => {
      const reading = database.transaction('secrets').objectStore('secrets').getAllKeys()
      reading.onsuccess = () => resolve(reading.result)
    })
    database.close()
    return JSON.stringify({...localStorage, names})
  })

test('nothing is left of a patient who closes the app right after "Log out", without a connection', async ({
  page,
  request,
}) => {
  await openAsPatient(page, LOGINS.anna.login)
  await expect.poll(() => readStorage(page)).toMatch(/Анна.*PIN_DATA/)

  const signOut = await askToSignOut(page)
  await request.post('/desk/rules', {data: {path: '*', status: 0}})
  await signOut.click({noWaitAfter: true})
  await page.reload()
  await expect(page.getByRole('tab', {name: 'Главная'})).toBeVisible()
  await expect.poll(() => readStorage(page)).toMatch(/"names":\[\]/)
  expect(await readStorage(page)).not.toContain('Анна')
})
