import {expect, type Page} from '@playwright/test'
import {PASSWORD} from '../../server/logins'

/** The first start: the clinic is chosen and the introduction put away. */
export async function startFirstTime(page: Page) {
  await page.goto('/')
  await page.getByRole('button', {name: 'СЕМЕЙНАЯ КЛИНИКА'}).click()
  await page.getByRole('button', {name: 'Закрыть'}).click()
}

export async function openAsGuest(page: Page) {
  await startFirstTime(page)
  await expect(page.getByRole('tab', {name: 'Главная'})).toBeVisible()
}

/** The medical card is for patients only, so its tab asks a guest to sign in. */
export const openSignIn = (page: Page) => page.getByRole('tab', {name: 'Медкарта'}).click()

export async function typeCredentials(page: Page, login: string, password = PASSWORD) {
  await page.getByLabel('Email или телефон').fill(login)
  await page.getByLabel('Пароль', {exact: true}).fill(password)
  await page.getByRole('button', {name: 'Войти', exact: true}).click()
}

export async function typePin(page: Page, pin: string) {
  for (const digit of pin) await page.getByRole('button', {name: digit, exact: true}).click()
}

/** As when the patient goes to another app and comes back. */
export const setVisibility = (page: Page, visibilityState: 'hidden' | 'visible') =>
  page.evaluate(state => {
    Object.defineProperty(document, 'visibilityState', {configurable: true, value: state})
    document.dispatchEvent(new Event('visibilitychange'))
  }, visibilityState)

/** Until nothing moves any more: scenes and sheets slide in, lists find their place, spinners go. */
export const rest = (page: Page) =>
  page.waitForFunction(async () => {
    const look = () => {
      const places = [...document.querySelectorAll('body *')].map(part =>
        part.getBoundingClientRect(),
      )
      return document.body.innerHTML + JSON.stringify(places)
    }
    const before = look()
    await new Promise(resolve => setTimeout(resolve, 200))
    return look() === before
  })

/**
 * The page's own clock stands still from here on, and moves only when it is told to: a busy machine may
 * take its time between two quick taps. Needs a clock that was installed at the beginning.
 */
export async function stopClock(page: Page) {
  const now = await page.evaluate(() => Date.now())
  await page.clock.pauseAt(now + 10_000)
}

/** With a clock that was installed at the beginning. */
export async function comeBackAfterTenMinutes(page: Page) {
  await setVisibility(page, 'hidden')
  await page.clock.fastForward('10:00')
  await setVisibility(page, 'visible')
}

/** From the first start to the tabs, with the PIN 1234. */
export async function openAsPatient(page: Page, login: string) {
  await openAsGuest(page)
  await openSignIn(page)
  await typeCredentials(page, login)
  await typePin(page, '12341234')
  await expect(page.getByRole('tab', {name: 'Главная'})).toBeVisible()
}

/** The doctors of the first speciality that the home tab offers. */
export const openDoctors = (page: Page) => page.getByRole('button', {name: /^Терапевт/}).click()

export const openProfile = (page: Page) => page.getByRole('tab', {name: 'Профиль'}).click()

export async function openPasswordChange(page: Page) {
  await openProfile(page)
  await page.getByRole('button', {name: 'Настройки'}).click()
  await page.getByRole('button', {name: 'Сменить пароль'}).click()
}

/** Up to the press that signs out. */
export async function askToSignOut(page: Page) {
  await openProfile(page)
  await page.getByRole('button', {name: 'Выйти'}).click()
  return page.getByRole('dialog').getByRole('button', {name: 'Выйти'})
}
