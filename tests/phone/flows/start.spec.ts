import {LOGINS, PASSWORD} from '../../../server/logins'
import {expect, test} from '../test'

test('a new patient signs in, and is asked for the PIN at the next start', async ({
  phone,
  openPhone,
  desk,
}) => {
  await phone.signIn(LOGINS.boris.login)
  await phone.see('Записаться на прием')

  const kept = phone.stop()
  await desk('desk/log', undefined, 'DELETE')
  const samePhone = await openPhone({kept})
  await samePhone.pass(3000)
  // Nothing is read before the PIN, not even when the connection seems lost for a moment.
  expect(await desk('desk/log')).toEqual([])
  await samePhone.typePin('1234')
  await samePhone.see('Записаться на прием')
})

test('an update from an earlier version leaves the patient signed in, and no password in the clear', async ({
  phone,
  openPhone,
}) => {
  await phone.signIn(LOGINS.boris.login)
  const kept = phone.stop()
  const isPin = ([name]: [string, string]) => name === 'PIN_DATA'
  const inTheClear = [
    ...(kept.stores['mmkv.default'] ?? []).map(([name, value]) => [name, String(value)]),
    ...kept.secrets.filter(secret => !isPin(secret)),
  ].map(([name = '', text]): [string, unknown] => [name.replaceAll('-47-', '/'), text])
  expect(JSON.stringify(inTheClear)).toContain(PASSWORD)

  const updated = await openPhone({
    kept: {...kept, stores: {'earlier version': inTheClear}, secrets: kept.secrets.filter(isPin)},
  })
  await updated.typePin('1234')
  await updated.see('Записаться на прием')
  const after = updated.stop()
  expect(JSON.stringify(after.stores)).not.toContain(PASSWORD)
  expect(JSON.stringify(after.secrets)).toContain(PASSWORD)
})

// React may try to render hidden scenes again and again: the phone gets warm, and a flow that waits fails.
test('an app that nobody touches rests', async ({phone}) => {
  await phone.signIn()
  for (const name of ['Профиль', 'Настройки', 'О приложении', 'Главная']) await phone.tap(name)
  await phone.pass(30_000)
})

test('the home tab of a patient without an online visit asks, writes and renders nothing', async ({
  phone,
  desk,
}) => {
  await phone.signIn(LOGINS.boris.login)
  await phone.pass(60_000)
  const getWork = async () => ({
    requests: (await desk<unknown[]>('desk/log')).length,
    writes: phone.device.countWrites(),
    renders: phone.device.countRenders(),
  })
  const before = await getWork()
  await phone.pass(60_000)
  expect(await getWork()).toEqual(before)
})

test('whoever comes back after ten minutes is asked for the PIN, also by a pressed message', async ({
  phone,
}) => {
  await phone.signIn(LOGINS.boris.login)
  await phone.leaveFor(10 * 60_000, () =>
    phone.device.pressMessage({
      messageType: 'PushReminder',
      subject: 'Анализ крови',
      body: 'Завтра в 8:00, натощак',
    }),
  )
  await phone.typePin('1234')
  await phone.see('Завтра в 8:00, натощак')
})
