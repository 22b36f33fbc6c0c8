import type {Page} from '@playwright/test'
import {LOGINS} from '../../server/logins'
import {openAsGuest, openAsPatient, openSignIn} from './patient'
import {expect, test} from './test'

test('the state-services portal signs in', async ({page}) => {
  await openAsGuest(page)
  await openSignIn(page)
  await page.getByRole('button', {name: 'Войти через Госуслуги'}).click()
  await page.frameLocator('iframe').getByRole('link', {name: 'Орлов Борис'}).click()
  await expect(page.getByText('Вы успешно авторизовались')).toBeVisible()
  await expect(page.getByText('Задайте PIN-код')).toBeVisible()
})

/** Gives the page a camera that sees nothing but this drawing. */
const showToCamera = (page: Page, svg: string) =>
  page.addInitScript(async drawing => {
    const image = new Image()
    image.src = `data:image/svg+xml,${encodeURIComponent(drawing)}`
    const canvas = Object.assign(document.createElement('canvas'), {width: 480, height: 640})
    const context = canvas.getContext('2d')
    setInterval(() => {
      if (!context) return
      context.fillStyle = '#fff'
      context.fillRect(0, 0, 480, 640)
      context.drawImage(image, 140, 220, 200, 200)
    }, 100)
    Object.assign(navigator.mediaDevices, {
      enumerateDevices: async () => [{kind: 'videoinput'}],
      getUserMedia: async () => canvas.captureStream(),
    })
  }, svg)

test('a browser is let in to the website from the app', async ({page, context}) => {
  const website = await context.newPage()
  await website.goto('/website')
  const code = website.locator('svg')
  await showToCamera(page, await code.evaluate(svg => svg.outerHTML))
  // Behind another page the app would hardly render.
  await page.bringToFront()

  await openAsPatient(page, LOGINS.boris.login)
  await page.getByRole('button', {name: 'Войти на сайте'}).click()
  await page.getByRole('button', {name: 'Подтвердить'}).click()
  await expect(website.getByText('Вы вошли: Борис Орлов')).toBeVisible()
})
