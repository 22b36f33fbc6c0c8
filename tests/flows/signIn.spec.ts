import {LOGINS, VALID_CODE} from '../../server/logins'
import {openAsGuest, openSignIn, rest, typeCredentials} from './patient'
import {expect, test} from './test'

test.beforeEach(async ({page}) => {
  await openAsGuest(page)
  await openSignIn(page)
})

test('the button stands still from the first moment, so that an early press meets it', async ({
  page,
}) => {
  await page.goBack()
  await rest(page)
  // In slow motion, or the first moment would be over before it is looked at.
  const browser = await page.context().newCDPSession(page)
  await browser.send('Animation.enable')
  await browser.send('Animation.setPlaybackRate', {playbackRate: 0.05})
  await openSignIn(page)
  const button = page.getByRole('button', {name: 'Войти', exact: true})
  const place = await button.boundingBox()
  await page.waitForFunction(() =>
    document.getAnimations().some(({currentTime}) => Number(currentTime) > 10),
  )
  expect(await button.boundingBox()).toEqual(place)
})

test('after a wrong password the form waits for the right one', async ({page}) => {
  await typeCredentials(page, LOGINS.boris.login, 'wrong')
  await expect(page.getByRole('alertdialog')).toContainText('Неверный логин или пароль')
  await page.getByRole('button', {name: 'OK'}).click()
  await expect(page.getByLabel('Email или телефон')).toHaveValue(LOGINS.boris.login)

  await page.getByLabel('Пароль', {exact: true}).fill('Patient1!')
  await page.getByLabel('Пароль', {exact: true}).press('Enter')
  await expect(page.getByText('Задайте PIN-код')).toBeVisible()
})

test('a second factor opens the app only with the right code', async ({page}) => {
  await typeCredentials(page, LOGINS.vera.login)
  await expect(page.getByText('на номер +79***03')).toBeVisible()
  const code = page.getByLabel('Введите код подтверждения')
  await code.pressSequentially('00000')
  await expect(page.getByText('Неверный код')).toBeVisible()

  await expect(code).toHaveValue('')
  await code.pressSequentially(VALID_CODE)
  await expect(page.getByText('Задайте PIN-код')).toBeVisible()
})

test('an expired password has to be changed first', async ({page}) => {
  await typeCredentials(page, LOGINS.gleb.login)
  await expect(page.getByRole('heading', {name: 'Смена пароля'})).toBeVisible()
})

test('a captcha is solved, or closed without a message', async ({page, request}) => {
  await request.patch('/desk/switches', {data: {captchaPath: '/auth/login'}})
  await typeCredentials(page, LOGINS.boris.login)
  await expect(page.getByText('Проверка безопасности')).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(page.getByText('Проверка безопасности')).toBeHidden()
  await expect(page.getByRole('alertdialog')).toHaveCount(0)

  await page.getByRole('button', {name: 'Войти', exact: true}).click()
  // A press within a frame doesn't wait for the sheet around it to arrive.
  await page.locator('iframe').hover()
  await page.frameLocator('iframe').getByRole('button', {name: 'Я не робот'}).click()
  await expect(page.getByText('Задайте PIN-код')).toBeVisible()
})
