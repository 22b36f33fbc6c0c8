import type {Page} from '@playwright/test'
import {LOGINS, VALID_CODE} from '../../server/logins'
import {openAsGuest, openSignIn, rest} from './patient'
import {expect, test} from './test'

const PASSWORD = 'Snow-2030'

const field = (page: Page, name: string) => page.getByRole('textbox', {name, exact: true})
const goOn = (page: Page) => page.getByRole('button', {name: 'Продолжить'}).click()

async function openSignUp(page: Page) {
  await openAsGuest(page)
  await openSignIn(page)
  await page.getByRole('link', {name: 'зарегистрироваться'}).click()
}

async function typePersonalData(page: Page) {
  await field(page, 'Фамилия').fill('Зимина')
  await field(page, 'Имя').fill('Ольга')
  await page.getByRole('button', {name: 'Пол', exact: true}).click()
  await page.getByRole('button', {name: 'Женский'}).click()
  await field(page, 'Дата рождения').fill('28.02.2001')
  await goOn(page)
}

test('a new patient is led past every mistake to an account of their own', async ({page}) => {
  await openSignUp(page)
  await field(page, 'Фамилия').fill('Ольга')
  await field(page, 'Имя').fill('Ольга')
  await expect(page.getByText('Имя не должно совпадать с фамилией')).toBeVisible()
  await typePersonalData(page)

  await field(page, 'Телефон или email').fill('89991234567')
  await goOn(page)
  await page.getByRole('link', {name: 'обработку персональных данных'}).click()
  await expect(page.getByText('Я разрешаю клинике')).toBeVisible()
  await page.getByRole('button', {name: 'Принять соглашение'}).click()
  await expect(page.getByRole('checkbox').first()).toBeChecked()
  await goOn(page)

  await field(page, 'Пароль').fill(PASSWORD)
  await goOn(page)
  await expect(page.getByText('на номер +79***67')).toBeVisible()
  await field(page, 'Введите код подтверждения').pressSequentially('00000')
  await page.getByRole('alertdialog').getByRole('button').click()
  await expect(field(page, 'Введите код подтверждения')).toHaveValue('')
  await page.keyboard.type(VALID_CODE)
  await expect(page.getByText('Задайте PIN-код')).toBeVisible()
})

test('a refused registration loses nothing that was typed', async ({page}) => {
  await openSignUp(page)
  await typePersonalData(page)
  await field(page, 'Телефон или email').fill(LOGINS.boris.login)
  await page.getByRole('checkbox').first().click()
  await goOn(page)
  await field(page, 'Пароль').fill(PASSWORD)
  await goOn(page)
  await expect(page.getByRole('alertdialog')).toContainText('уже зарегистрирован')
  await page.getByRole('alertdialog').getByRole('button').click()

  await page.getByRole('button', {name: 'Назад'}).click()
  await field(page, 'Телефон или email').fill('olga@clinic.example')
  await goOn(page)
  await expect(field(page, 'Пароль')).toHaveValue(PASSWORD)
  await goOn(page)
  await expect(page.getByText('на почту o***@clinic.example')).toBeVisible()
})

test('nobody registers without the consent that couldn’t be asked for at first', async ({
  page,
  request,
}) => {
  await request.post('/desk/rules', {data: {path: '/agreementTypes', status: 404}})
  await openSignUp(page)
  await typePersonalData(page)
  await field(page, 'Телефон или email').fill('olga@clinic.example')
  await goOn(page)
  await field(page, 'Пароль').fill(PASSWORD)
  await goOn(page)
  await page.getByRole('alertdialog').getByRole('button').click()

  await request.delete('/desk/rules')
  await goOn(page)
  await expect(page.getByRole('alertdialog')).toContainText('примите условия')
  await page.getByRole('alertdialog').getByRole('button').click()
  await page.getByRole('checkbox').first().click()
  await goOn(page)
  await expect(field(page, 'Пароль')).toHaveValue(PASSWORD)
  await goOn(page)
  await expect(page.getByText('на почту o***@clinic.example')).toBeVisible()
})

test('a clinic for pets asks for no names', async ({page, request}) => {
  await request.patch('/desk/appInfo', {data: {uiType: 'petClinic', authIdentifiers: 'phone'}})
  await openSignUp(page)
  await page.getByRole('checkbox').first().click()
  await field(page, 'Телефон').fill('olga@clinic.example')
  await goOn(page)
  await expect(page.getByText('Некорректный формат')).toBeVisible()
  await field(page, 'Телефон').fill('89991234567')
  await rest(page)
  await goOn(page)
  await field(page, 'Пароль').fill(PASSWORD)
  await goOn(page)
  await expect(page.getByText('на номер +79***67')).toBeVisible()
})
