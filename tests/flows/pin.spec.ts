import {LOGINS} from '../../server/logins'
import {openAsGuest, openAsPatient, openSignIn, typeCredentials, typePin} from './patient'
import {expect, test} from './test'

test('the PIN is asked for at the next start, until the patient signs out', async ({page}) => {
  await openAsPatient(page, LOGINS.boris.login)
  await page.reload()
  await typePin(page, '4321')
  await expect(page.getByRole('progressbar', {name: 'Введите PIN-код'})).toHaveAttribute(
    'aria-valuenow',
    '0',
  )
  await typePin(page, '1234')
  await expect(page.getByRole('tab', {name: 'Главная'})).toBeVisible()

  await page.reload()
  await page.getByRole('button', {name: 'Выйти'}).click()
  await openSignIn(page)
  await expect(page.getByText('Вы уже наш пациент?')).toBeVisible()
})

test('a finger opens the app once the patient has agreed to it', async ({page}) => {
  await page.addInitScript(() => localStorage.setItem('pretendedBiometrics', 'TouchID'))
  await openAsGuest(page)
  await openSignIn(page)
  await typeCredentials(page, LOGINS.boris.login)
  await typePin(page, '12341234')
  await page.getByRole('button', {name: 'Да', exact: true}).click()
  await page.getByRole('button', {name: 'OK'}).click()
  await expect(page.getByRole('tab', {name: 'Главная'})).toBeVisible()

  await page.reload()
  await expect(page.getByRole('alertdialog')).toContainText('Приложите палец')
  await page.getByRole('button', {name: 'OK'}).click()
  await expect(page.getByRole('tab', {name: 'Главная'})).toBeVisible()
})
