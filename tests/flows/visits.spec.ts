import type {Page} from '@playwright/test'
import {LOGINS} from '../../server/logins'
import {makeQuestionnairePage} from '../../src/screens/requests/questionnaire/questionnairePage'
import {openAsPatient, rest, stopClock} from './patient'
import {expect, test} from './test'

async function openVisits(page: Page) {
  await page.getByRole('tab', {name: 'Профиль'}).click()
  await page.getByRole('button', {name: 'Записи на прием'}).click()
}

/** The frame of the bank's page, once that listens: a press before is none for the app. */
async function openBank(page: Page) {
  const bank = page.frameLocator('iframe')
  await expect(bank.getByRole('button', {name: 'Оплатить картой'})).toBeVisible()
  await expect(page.getByRole('progressbar')).toHaveCount(0)
  return bank
}

test('a visit is paid by its invoice, also after the patient has left the bank’s page', async ({
  page,
}) => {
  await openAsPatient(page, LOGINS.zoya.login)
  await openVisits(page)
  await page.getByRole('button', {name: 'Оплатить'}).first().click()
  await page.getByRole('button', {name: /Оплатить счет/}).click()
  await openBank(page)
  await page.getByRole('button', {name: 'Назад'}).click()

  // The clinic refuses a payment while somebody else holds the invoice.
  await expect(page.getByRole('heading', {name: 'Неоплаченные счета'})).toBeVisible()
  const other = page.getByRole('button', {name: /^Счет №/}).nth(1)
  const [, number] = /№(\S+)/.exec(await other.innerText()) ?? []
  await other.click()
  await page.getByRole('button', {name: /Оплатить счет/}).click()
  await expect((await openBank(page)).getByRole('heading')).toHaveText(`Счёт № ${number}`)
  await page.getByRole('button', {name: 'Назад'}).click()

  await expect(page.getByRole('heading', {name: 'Неоплаченные счета'})).toBeVisible()
  const hold = page.waitForResponse(/invoice\/block/)
  await page.getByRole('button', {name: 'Оплатить'}).first().click()
  expect((await hold).status()).toBe(200)
  await (await openBank(page)).getByRole('button', {name: 'Оплатить картой'}).click()
  await expect(page.getByText('Консультация успешно оплачена!')).toBeVisible()

  // Once for each scene, however many pages the bank has shown.
  await page.goBack()
  await expect(page.getByRole('heading', {name: 'Неоплаченные счета'})).toBeVisible()
  await page.goBack()
  await expect(page.getByRole('tab', {name: 'Будущие'})).toBeVisible()
  await expect(page.getByText('Прием не оплачен')).toHaveCount(0)
})

test('who closes an invoice and opens another pays that one, where the clinic takes money for it', async ({
  page,
}) => {
  await openAsPatient(page, LOGINS.anna.login)
  await page.getByRole('tab', {name: 'Профиль'}).click()
  await page.getByRole('button', {name: 'Оплата и счета'}).click()
  await page.getByRole('tab', {name: 'Неоплаченные'}).click()
  const invoices = page.getByRole('button', {name: /^Счет №/})
  const payBill = page.getByRole('button', {name: /Оплатить счет/})
  await expect(page.getByRole('button', {name: 'Оплатить', exact: true})).toHaveCount(2)

  // The last one is to be paid at the clinic.
  await expect(invoices).toHaveCount(3)
  await invoices.last().click()
  await expect(page.getByRole('dialog').getByText('Не оплачен')).toBeVisible()
  await expect(payBill).toHaveCount(0)
  await page.goBack()
  await invoices.first().click()
  await expect(payBill).toBeVisible()
  await page.goBack()

  const [, number] = /№(\S+)/.exec(await invoices.nth(1).innerText()) ?? []
  await invoices.nth(1).click()
  await payBill.click()
  await expect((await openBank(page)).getByRole('heading')).toHaveText(`Счёт № ${number}`)
})

test('a cancelled visit is a past one; a refused cancellation changes nothing', async ({
  page,
  request,
}) => {
  // The clinic's message about it would have the lists read anew, too.
  await page.route('**/push/*', route => route.abort())
  await page.clock.install()
  await openAsPatient(page, LOGINS.anna.login)
  await openVisits(page)
  const visit = page.getByRole('button', {name: /Соколова Мария Ивановна/})
  await visit.click()
  const cancel = async () => {
    const button = page.getByRole('button', {name: 'Отменить запись'})
    await rest(page)
    await button.scrollIntoViewIfNeeded()
    const {x, y} = (await button.boundingBox()) ?? {x: 0, y: 0}
    await stopClock(page)
    for (const _ of ['opens the question', 'leaves it open']) {
      await page.touchscreen.tap(x + 20, y + 10)
      await page.clock.runFor(200)
    }
    await page.clock.resume()
    await page.getByRole('button', {name: 'Да', exact: true}).click()
  }
  await request.post('/desk/rules', {data: {path: '/visit/cancel', status: 400, times: 1}})
  await cancel()
  await page.getByRole('button', {name: 'OK'}).click()
  await cancel()
  await expect(page.getByText('Запись отменена')).toBeVisible()

  await page.getByRole('button', {name: 'На главную'}).click()
  await openVisits(page)
  await expect(page.getByRole('button', {name: /Кабинет УЗИ/})).toBeVisible()
  await expect(visit).toHaveCount(0)
  await page.getByRole('tab', {name: 'Прошедшие'}).click()
  await expect(visit).toBeVisible()
})

test('only a button that is held tells the doctor of an arrival', async ({page}) => {
  await page.clock.install()
  await openAsPatient(page, LOGINS.anna.login)
  await openVisits(page)
  const reports: string[] = []
  page.on('request', sent => {
    if (sent.url().includes('sendICameNotification')) reports.push(sent.method())
  })
  const button = page.getByRole('button', {name: 'Я пришел'})
  const hold = async (milliseconds: number) => {
    await button.hover()
    await page.mouse.down()
    await page.clock.runFor(milliseconds)
  }
  await stopClock(page)
  for (const tooShort of [50, 2500]) {
    await hold(tooShort)
    await page.mouse.up()
    await page.clock.runFor(1000)
  }
  expect(reports).toEqual([])
  await hold(3500)
  await page.clock.resume()
  await expect(page.getByText('Информация о Вашем прибытии передана врачу')).toBeVisible()
  await page.mouse.up()
  expect(reports).toHaveLength(1)
})

test('a visit of the list opens without a connection, and its list outlives it', async ({
  page,
  request,
}) => {
  await page.clock.install()
  await openAsPatient(page, LOGINS.anna.login)
  await openVisits(page)
  const visit = page.getByRole('button', {name: /Тихонов Илья Павлович/}).first()
  await expect(visit).toBeVisible()
  await request.post('/desk/rules', {data: {path: '*', status: 0}})
  // By now the app would like to read it anew.
  await page.clock.fastForward('03:00')
  let failures = 0
  page.on('requestfailed', failed => {
    if (failed.url().includes('specificRecordId')) failures++
  })
  await visit.click()
  await expect(page.getByText('Формат приема')).toBeVisible()
  // It is asked for three times before the app gives up.
  await expect.poll(() => failures).toBe(3)
  await expect(page.getByRole('button', {name: 'Открыть чат'})).toBeVisible()
  await page.goBack()
  await expect(visit).toBeVisible()
  await page.getByRole('tab', {name: 'Прошедшие'}).click()
  await expect(page.getByRole('button', {name: 'Попробовать снова'})).toBeVisible()
  await expect(visit).toHaveCount(0)
})

test('the form server shows a questionnaire and gets the answers', async ({
  page,
  request,
  clinic,
}) => {
  const connection = {serverAddress: `${clinic}/forms/`}
  const html = makeQuestionnairePage({...connection, token: 't"1', formGuid: 'f', objId: 'o'})
  await page.addInitScript(() => {
    const told: string[] = []
    Object.assign(window, {
      told,
      ReactNativeWebView: {postMessage: (text: string) => told.push(text)},
    })
  })
  await page.route('/form', route => route.fulfill({contentType: 'text/html', body: html}))
  await page.goto('/form')
  await page.getByLabel('Есть ли аллергия?').fill('На орехи')
  await page.getByRole('button', {name: 'Сохранить'}).click()
  expect(await page.evaluate('told.map(text => JSON.parse(text).type)')).toEqual([
    'ready',
    'connected',
    'formCreated',
    'saved',
  ])
  await expect
    .poll(async () => (await request.get('/desk/letters')).json())
    .toMatchObject([{token: 't"1', formGuid: 'f', objId: 'o', answer: 'На орехи'}])
})
