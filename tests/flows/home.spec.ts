import {LOGINS} from '../../server/logins'
import {
  askToSignOut,
  openAsGuest,
  openAsPatient,
  openSignIn,
  setVisibility,
  typeCredentials,
  typePin,
} from './patient'
import {expect, test} from './test'

test('nothing of one person is left on the home tab when another is chosen', async ({page}) => {
  await openAsPatient(page, LOGINS.anna.login)
  const visits = page.getByRole('heading', {name: 'Записи на прием'})
  await expect(visits).toBeVisible()
  await expect(page.getByRole('alert')).toContainText('Онлайн-консультация началась')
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

test('a guest chooses another clinic and watches its last two stories page by page', async ({
  page,
}) => {
  await openAsGuest(page)
  await page.getByRole('button', {name: 'СЕМЕЙНАЯ КЛИНИКА'}).click()
  await page.getByRole('button', {name: 'ДЕТСКАЯ КЛИНИКА'}).click()
  await page.getByRole('button', {name: 'Продолжить'}).click()

  await page.getByRole('button', {name: 'История 4'}).click()
  const film = page.locator('video')
  const isPlaying = () => film.evaluate((video: HTMLVideoElement) => !video.paused)
  await expect.poll(isPlaying).toBe(true)
  await setVisibility(page, 'hidden')
  await expect.poll(isPlaying).toBe(false)
  await setVisibility(page, 'visible')
  await expect.poll(isPlaying).toBe(true)

  const turnPage = () => page.touchscreen.tap(350, 400)
  await turnPage()
  await expect(film).toBeHidden()
  await expect(page.getByRole('img', {name: 'История 4'})).toBeInViewport()
  await turnPage()
  await expect(page.getByRole('img', {name: 'История 5'})).toBeInViewport({ratio: 1})
  await turnPage()
  await turnPage()
  await expect(page.getByRole('button', {name: 'Закрыть'})).toBeHidden()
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
