import {expect, test} from '@playwright/test'
import {LOGINS} from '../../server/logins'
import {openAsPatient, typePin} from './patient'

test.beforeEach(({request}) => request.post('/desk/reset'))

test('of two tabs the later one is the app', async ({page, context}) => {
  await openAsPatient(page, LOGINS.boris.login)
  const laterPage = await context.newPage()
  await laterPage.goto('/')
  await typePin(laterPage, '1234')
  await expect(laterPage.getByRole('tablist')).toBeVisible()

  await page.bringToFront()
  await page.getByRole('link', {name: 'Пробная клиника'}).click()
  await typePin(page, '1234')
  await expect(page.getByRole('tablist')).toBeVisible()
  await expect(laterPage.getByRole('tablist')).toBeHidden()
})
