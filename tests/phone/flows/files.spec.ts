import {expect, test} from '../test'

test('links that a page within the app can’t show open in the phone’s browser', async ({
  phone,
  desk,
}) => {
  const links = {
    памятка: 'https://clinic.example/memo.PDF?v=2',
    'старый сайт': 'http://old.example/page',
    сайт: 'https://clinic.example/faq',
  }
  const text = Object.entries(links).map(([name, link]) => `[${name}](${link})`)
  const body = [{id: 7, subject: 'Ссылки', body: text.join('\n\n')}]
  await desk('desk/rules', {path: '/notification/list', status: 200, body})
  await phone.signIn()
  phone.device.pressMessage({messageType: 'PushReminder', vistuleMessageId: '7'})
  for (const name of Object.keys(links)) await phone.tap(name)
  const opened = phone.notes.filter(({what}) => what === 'opened').map(({details}) => details)
  expect(opened).toEqual([links.памятка, links['старый сайт']])
  expect(phone.notes).toContainEqual({what: 'page', details: links.сайт})
})

test('an agreement is read before it is accepted, as a PDF or in the phone’s browser', async ({
  phone,
  desk,
}) => {
  const url = 'http://clinic.example/Ridoruzovove/CentralService/agreement.pdf'
  const agreements = [
    {agreementId: 1, isRequired: true, description: 'согласие', url},
    {agreementId: 2, isRequired: true, description: 'условия', url: 'http://old.example/terms'},
  ]
  // Its form begins with the agreements.
  await desk('desk/appInfo', {uiType: 'petClinic'}, 'PATCH')
  await desk('desk/rules', {path: '/agreementTypes', status: 200, body: agreements})
  await desk('desk/rules', {path: '/agreement.pdf', status: 500, times: 1})
  await desk('desk/rules', {path: '/agreement.pdf', status: 200, body: 'PDF'})
  await phone.enter()
  await phone.goTo('SignUpWithEmail')
  await phone.tap('условия')
  expect(phone.notes).toContainEqual({what: 'opened', details: 'http://old.example/terms'})
  expect(phone.seen()).not.toContain('Принять соглашение')
  await phone.tap('согласие')
  await phone.tap('Попробовать снова')
  await phone.until(() => phone.notes.some(({what}) => what === 'document'), phone.seen)
})
