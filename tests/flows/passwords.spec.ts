import type {Page} from '@playwright/test'
import {LOGINS, VALID_CODE} from '../../server/logins'
import {
  openAsGuest,
  openAsPatient,
  openPasswordChange,
  openSignIn,
  typeCredentials,
} from './patient'
import {expect, test} from './test'

const NEW_PASSWORD = 'Snow-2030'

const field = (page: Page, name: string) => page.getByRole('textbox', {name, exact: true})
const goOn = (page: Page) => page.getByRole('button', {name: 'Продолжить'}).click()
const typeCode = (page: Page, code: string) =>
  field(page, 'Введите код подтверждения').pressSequentially(code)

async function typeNewPassword(page: Page) {
  await field(page, 'Пароль').fill(NEW_PASSWORD)
  await goOn(page)
}

test('a forgotten password is replaced with the help of a code', async ({page}) => {
  await openAsGuest(page)
  await openSignIn(page)
  await page.getByLabel('Email или телефон').fill('Boris@Clinic.example')
  await page.getByRole('button', {name: 'Забыли пароль?'}).click()
  await goOn(page)
  await typeCode(page, '00000')
  await expect(field(page, 'Введите код подтверждения')).toHaveValue('')
  await typeCode(page, VALID_CODE)
  await typeNewPassword(page)
  await page.getByRole('button', {name: 'Понятно'}).click()

  await expect(page.getByLabel('Email или телефон')).toHaveValue(LOGINS.boris.login)
  await typeCredentials(page, LOGINS.boris.login, NEW_PASSWORD)
  await expect(page.getByText('Задайте PIN-код')).toBeVisible()
})

test('a patient chooses where the code for a new password goes, and signs in again', async ({
  page,
}) => {
  await openAsPatient(page, LOGINS.anna.login)
  await openPasswordChange(page)
  await page.getByRole('button', {name: 'Куда отправить код подтверждения?'}).click()
  await page.getByRole('button', {name: LOGINS.anna.login}).click()
  await goOn(page)
  await typeNewPassword(page)
  await expect(page.getByText('на номер +79***01')).toBeVisible()
  await typeCode(page, VALID_CODE)
  await page.getByRole('button', {name: 'Понятно'}).click()
  await expect(page.getByLabel('Email или телефон')).toHaveValue(LOGINS.anna.login)
})

test('a changed expired password signs in by itself, or says why not', async ({page, request}) => {
  await openAsGuest(page)
  await openSignIn(page)
  await typeCredentials(page, LOGINS.gleb.login)
  await expect(page.getByText('Вы уже наш пациент?')).toBeHidden()
  await typeNewPassword(page)
  await request.post('/desk/rules', {data: {path: '/auth/login', status: 503, times: 1}})
  await typeCode(page, VALID_CODE)
  await expect(page.getByRole('alertdialog')).toContainText('503')
  await page.getByRole('alertdialog').getByRole('button').click()

  await typeCredentials(page, LOGINS.gleb.login, NEW_PASSWORD)
  await expect(page.getByText('Задайте PIN-код')).toBeVisible()
})
