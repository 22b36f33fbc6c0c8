import {LOGINS} from '../../server/logins'
import {openAsPatient} from './patient'
import {expect, test} from './test'

test('marks go in the order of choosing, and one whose answer was lost shows as taken', async ({
  page,
  request,
}) => {
  await openAsPatient(page, LOGINS.anna.login)
  await page.getByRole('tab', {name: 'Профиль'}).click()
  await page.getByRole('button', {name: 'Назначения'}).click()
  const dueNow = page.getByRole('button', {name: /Ибупрофен|Лоратадин/})
  const taken = dueNow.getByRole('img', {name: 'Принято'})
  await dueNow.first().click()

  const take = page.getByRole('button', {name: 'Принято', exact: true})
  await expect(take).toHaveCount(3)
  for (const index of [2, 0, 1]) await take.nth(index).click()
  await request.post('/desk/rules', {
    data: {path: '/mmk/prescribedDrugState', status: 500, after: true, times: 1},
  })
  const confirm = page.getByRole('button', {name: 'Подтвердить'})
  await confirm.click()
  await page.getByRole('button', {name: 'OK'}).click()
  await page.goBack()
  await expect(taken).toHaveCount(1)
  await expect(
    dueNow.filter({hasText: 'Лоратадин', has: page.getByRole('img', {name: 'Принято'})}),
  ).toBeVisible()

  await dueNow.first().click()
  for (const index of [0, 1, 2]) await take.nth(index).click()
  let sentMarks = 0
  page.on('requestfinished', sent => {
    if (sent.url().endsWith('/mmk/prescribedDrugState')) sentMarks++
  })
  await confirm.dblclick()
  await expect.poll(() => sentMarks).toBe(3)
  await page.goBack()
  await expect(taken).toHaveCount(3)
})
