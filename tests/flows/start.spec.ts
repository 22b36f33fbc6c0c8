import type {Page} from '@playwright/test'
import {LOGINS} from '../../server/logins'
import {
  comeBackAfterTenMinutes,
  openAsGuest,
  openAsPatient,
  startFirstTime,
  typePin,
} from './patient'
import {expect, test} from './test'

const isOpen = (page: Page) => expect(page.getByRole('tab', {name: 'Главная'})).toBeVisible()

test('a new patient swipes through the introduction', async ({page}) => {
  await page.goto('/')
  await page.getByRole('button', {name: 'ДЕТСКАЯ КЛИНИКА'}).click()
  await page.getByText('Добро пожаловать!').hover()
  for (const title of ['Записывайтесь к врачу', 'Получайте консультации', 'Храните все данные']) {
    await page.mouse.wheel(390, 0)
    await expect(page.getByText(title)).toBeInViewport({ratio: 1})
  }
  await page.getByRole('button', {name: 'Начать'}).click()
  await isOpen(page)

  await page.reload()
  await isOpen(page)
})

test('a server that fails at first is asked again', async ({page, request}) => {
  await request.post('/desk/rules', {data: {path: '/appInfo', status: 500}})
  await page.goto('/')
  const refreshButton = page.getByRole('button', {name: 'Обновить'})
  await expect(refreshButton).toBeVisible()
  await request.delete('/desk/rules')
  await refreshButton.click()
  await expect(page.getByText('Выберите вашу клинику')).toBeVisible()
})

test('a build that the server no longer takes leads to the store alone', async ({
  page,
  request,
}) => {
  await request.patch('/desk/appInfo', {data: {appVersionMin: 'ios: 1, Android: 1000'}})
  await page.goto('/')
  const store = page.waitForEvent('popup')
  await page.getByRole('button', {name: 'Обновить'}).click()
  await store
  await expect(page.getByText('Обновите приложение', {exact: true})).toBeVisible()
})

test('where a sign-in is demanded, a guest gets in with a demo account', async ({
  page,
  request,
}) => {
  await request.patch('/desk/appInfo', {data: {requireStartPageAuth: true}})
  await startFirstTime(page)
  const demoButton = page.getByRole('button', {name: 'Демо-вход'})
  await demoButton.click()
  await typePin(page, '12341234')
  await isOpen(page)

  await page.reload()
  await page.getByRole('button', {name: 'Выйти'}).click()
  await expect(demoButton).toBeVisible()
})

test('the app starts and tells so without a connection', async ({page, request}) => {
  await openAsGuest(page)
  // The next start needs the stored copy of the configuration, which is written a little later.
  await page.waitForFunction(() => JSON.stringify(localStorage).includes('appVersionMin'))
  await request.post('/desk/rules', {data: {path: '*', status: 0}})
  await page.reload()
  await isOpen(page)
  await page.context().setOffline(true)
  await expect(page.getByText('Вы офлайн')).toBeVisible()
})

test('whoever comes back after ten minutes is asked for the PIN', async ({page}) => {
  await page.clock.install()
  await openAsPatient(page, LOGINS.boris.login)
  await page.getByRole('tab', {name: 'Профиль'}).click()

  await comeBackAfterTenMinutes(page)
  await expect(page.getByRole('tab', {name: 'Главная'})).toBeHidden()
  await typePin(page, '1234')
  await expect(page.getByRole('tab', {name: 'Профиль', selected: true})).toBeVisible()
})
