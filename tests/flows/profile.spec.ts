import type {APIRequestContext, Page} from '@playwright/test'
import {LOGINS} from '../../server/logins'
import {openAsPatient, openProfile} from './patient'
import {expect, test} from './test'

const press = (page: Page, name: string | RegExp) => page.getByRole('button', {name}).click()

async function readSent(request: APIRequestContext, method: string, path: string) {
  const log: {method: string; path: string; body: unknown}[] = await (
    await request.get('/desk/log')
  ).json()
  return log.filter(entry => entry.method === method && entry.path === path).map(({body}) => body)
}

test('the person in the middle is the one that the whole app shows', async ({page, request}) => {
  await openAsPatient(page, LOGINS.anna.login)
  await openProfile(page)
  const misha = page.getByText('Ковалёв Михаил Андреевич')
  await expect(page.getByText('Ковалёва Анна Сергеевна')).toBeInViewport({ratio: 1})
  await expect(misha).not.toBeInViewport({ratio: 1})
  const goOn = async () => {
    await page.mouse.move(200, 100)
    await page.mouse.wheel(350, 0)
  }

  await request.post('/desk/rules', {
    data: {path: '/user/defaultMmkId', method: 'POST', status: 500},
  })
  await goOn()
  await press(page, 'OK')
  await expect(page.getByRole('alertdialog')).toBeHidden()
  await expect(page.getByText('Ковалёва Анна Сергеевна')).toBeInViewport({ratio: 1})
  await request.delete('/desk/rules')

  await request.post('/desk/rules', {
    data: {path: '/user/defaultMmkId', method: 'POST', delay: 60_000},
  })
  const debt = page.getByRole('button', {name: /Оплата и счета.*₽/})
  await expect(debt).toBeVisible()
  await goOn()
  await expect(misha).toBeInViewport({ratio: 1})
  // Anna's would stand beside his name until the clinic has answered.
  await expect(debt).toBeHidden()
  await request.delete('/desk/rules')
  await page.getByRole('tab', {name: 'Главная'}).click()
  await expect(page.getByRole('button', {name: 'Михаил Ковалёв'})).toBeVisible()
})

test('saving leaves alone what the clinic has changed meanwhile', async ({page, request}) => {
  await openAsPatient(page, LOGINS.egor.login)
  await openProfile(page)
  await press(page, 'Изменить профиль')
  await page.getByLabel('Имя').fill('Георгий')
  const patients: {id: number; info: {firstName: string}}[] = await (
    await request.get('/desk/patients')
  ).json()
  const egor = patients.find(({info}) => info.firstName === 'Егор')
  await request.patch(`/desk/patients/${egor?.id}`, {data: {lastName: 'Власов-Раевский'}})

  await press(page, 'Сохранить')
  await expect(page.getByText('Данные сохранены')).toBeVisible()
  await press(page, 'Отмена')
  await expect(page.getByText('Власов-Раевский Георгий')).toBeVisible()
})

test('a new e-mail address counts once its code has been typed', async ({page, request}) => {
  await openAsPatient(page, LOGINS.egor.login)
  await openProfile(page)
  await press(page, 'Изменить профиль')
  await request.post('/desk/rules', {
    data: {path: '/user/info', method: 'PATCH', status: 500, times: 1},
  })
  await press(page, 'Email')
  await page.getByRole('textbox', {name: 'Email'}).fill('egor@clinic.example')
  await press(page, 'Продолжить')

  await press(page, 'Попробовать снова')
  const code = page.getByLabel('Введите код подтверждения')
  await expect(code).toBeFocused()
  await page.keyboard.type('11111')
  await expect(page.getByText('Неверный код')).toBeVisible()
  await expect(code).toHaveValue('')
  // The clinic takes the code, and its answer gets lost.
  await request.post('/desk/rules', {
    data: {path: '/user/confirmNewEmail', after: true, status: 0, times: 1},
  })
  await page.keyboard.type('12345')
  await expect(page.getByText('Спасибо, Ваш email изменен')).toBeVisible()
  expect(await readSent(request, 'PATCH', '/user/info')).toHaveLength(2)

  await press(page, 'Понятно')
  await press(page, 'Изменить профиль')
  await expect(page.getByRole('button', {name: 'egor@clinic.example'})).toBeVisible()
})

test('a new phone number opens the brand’s other clinic as well', async ({page}) => {
  await openAsPatient(page, LOGINS.anna.login)
  await openProfile(page)
  await press(page, 'Изменить профиль')
  await press(page, /^Телефон/)
  await page.getByRole('textbox', {name: 'Телефон'}).fill('+79005550011')
  await press(page, 'Продолжить')
  await expect(page.getByLabel('Введите код подтверждения')).toBeFocused()
  await page.keyboard.type('12345')
  await press(page, 'Понятно')

  await page.getByRole('tab', {name: 'Главная'}).click()
  await page.getByRole('button', {name: 'СЕМЕЙНАЯ КЛИНИКА', exact: true}).click()
  await press(page, 'ДЕТСКАЯ КЛИНИКА')
  await press(page, 'Продолжить')
  await expect(page.getByRole('button', {name: 'Анна Ковалёва'})).toBeVisible()
})

test('two switches pressed one after the other both move', async ({page, request}) => {
  await openAsPatient(page, LOGINS.boris.login)
  await openProfile(page)
  await press(page, 'Настройки')
  await press(page, 'Настройки уведомлений')
  await request.post('/desk/rules', {
    data: {path: '/user/notificationSettings', method: 'POST', delay: 60_000},
  })
  const [email, sms] = [1, 2].map(place => page.getByRole('switch').nth(place))
  await email?.click()
  await sms?.click()
  await request.delete('/desk/rules')
  await expect(page.getByRole('switch', {checked: true})).toHaveCount(7)
})

test('a device that is signed out here loses its access', async ({page, browser, baseURL}) => {
  const other = await (await browser.newContext({baseURL, locale: 'ru-RU'})).newPage()
  await openAsPatient(other, LOGINS.boris.login)
  await openAsPatient(page, LOGINS.boris.login)
  for (const device of [page, other]) {
    await openProfile(device)
    await press(device, 'Настройки')
  }
  await press(page, 'Привязанные устройства')
  await press(page, 'Отвязать')
  await expect(page.getByText('Текущее устройство')).toBeVisible()
  await expect(page.getByRole('button', {name: 'Отвязать'})).toHaveCount(0)

  await press(other, 'Привязанные устройства')
  await expect(other.getByText('вам необходимо войти')).toBeVisible()
})
