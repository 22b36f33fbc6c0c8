import {expect, test} from '@playwright/test'
import {LOGINS} from '../../server/logins'
import {
  askToSignOut,
  openAsGuest,
  openAsPatient,
  openSignIn,
  typeCredentials,
  typePin,
} from './patient'

test.beforeEach(({request}) => request.post('/desk/reset'))

test('nothing of one person is left on the home tab when another is chosen', async ({page}) => {
  await openAsPatient(page, LOGINS.anna.login)
  const visits = page.getByRole('heading', {name: 'Записи на прием'})
  await expect(visits).toBeVisible()
  await page.getByRole('button', {name: 'Анна Ковалёва'}).click()
  await page.getByRole('button', {name: /^Ковалёв Михаил/}).click()
  await expect(page.getByRole('button', {name: 'Михаил Ковалёв'})).toBeVisible()
  await expect(visits).toBeHidden()
})

test('a failure is never told as "nothing there"', async ({page, request}) => {
  await request.post('/desk/rules', {data: {path: '/visit/list', status: 400}})
  await openAsPatient(page, LOGINS.anna.login)
  const again = page.getByRole('button', {name: 'Попробовать снова'})
  await again.waitFor()
  await request.delete('/desk/rules')
  await again.click()
  await expect(page.getByRole('heading', {name: 'Записи на прием'})).toBeVisible()
})

test('a guest chooses another clinic and watches its stories to their end', async ({page}) => {
  await openAsGuest(page)
  await page.getByRole('button', {name: 'СЕМЕЙНАЯ КЛИНИКА'}).click()
  await page.getByRole('button', {name: 'ДЕТСКАЯ КЛИНИКА'}).click()
  await page.getByRole('button', {name: 'Продолжить'}).click()

  await page.getByRole('button', {name: 'История 5'}).click()
  const close = page.getByRole('button', {name: 'Закрыть'})
  await expect(close).toBeVisible()
  await expect(page.locator('video')).toBeVisible()
  await expect(async () => {
    await page.touchscreen.tap(350, 400)
    await expect(close).toBeHidden({timeout: 500})
  }).toPass()
  // The last touch has pressed nothing that lay beneath.
  await expect(page.getByRole('button', {name: 'История 5'})).toBeVisible()
})

test('what a guest asked for opens after the sign-in, unless it was given up', async ({page}) => {
  const callDoctor = page.getByRole('button', {name: 'Вызвать врача на дом'})
  const signIn = async () => {
    await typeCredentials(page, LOGINS.anna.login)
    await typePin(page, '12341234')
  }
  await openAsGuest(page)
  await callDoctor.click()
  await page.getByRole('button', {name: 'Назад'}).click()
  await openSignIn(page)
  await signIn()
  await expect(page.getByRole('button', {name: 'Анна Ковалёва'})).toBeVisible()

  await (await askToSignOut(page)).click()
  await callDoctor.click()
  await signIn()
  await expect(page.getByRole('button', {name: 'Продолжить'})).toBeVisible()
})

test('a story that the clinic withdraws closes', async ({page, request}) => {
  await openAsGuest(page)
  await page.getByRole('button', {name: 'История 2'}).click()
  await request.post('/desk/rules', {data: {path: '/story/list', status: 200, body: {stories: []}}})
  await page.getByRole('button', {name: 'Нравится'}).click()
  await expect(page.getByRole('button', {name: 'Закрыть'})).toBeHidden()
})

test('a double press opens one scene, and Back leaves one', async ({page}) => {
  await openAsGuest(page)
  await page.getByRole('button', {name: 'Записаться на прием'}).dblclick()
  const next = page.getByRole('button', {name: 'Поиск врача по ФИО'})
  await expect(next).toBeVisible()
  await next.click()
  await page.getByRole('button', {name: 'Назад'}).last().dblclick()
  await expect(next).toBeVisible()
})
