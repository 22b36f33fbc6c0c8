/*
 * Presses cancel twice in the rendered app and checks that the scene beneath, Notifications, stays
 * open.
 */
import {navigationService} from '@/scenes'
import {setSerpaneData} from '@/storage/session'
import {go, renderApp, shownPath} from '../../../../tests/unit/renderApp'
import {scriptPaths} from '../../../../tests/unit/scriptedServer'

test('two quick presses of the form’s own cancel button close one scene', async () => {
  jest.useFakeTimers()
  scriptPaths({})
  await setSerpaneData({serverAddress: 'https://forms.example/', token: 'token'})
  await renderApp()
  await go(
    () => navigationService.navigate('Notifications'),
    () => navigationService.navigate('Questionnaire', {formGuid: '1', objId: '2'}),
  )
  // Imitates what the page's `tell('canceled')` posts, with the iframe's window as the sender.
  const message = {
    data: JSON.stringify({type: 'canceled'}),
    origin: 'null',
    source: document.querySelector('iframe')?.contentWindow,
  }
  const cancel = () => window.dispatchEvent(new MessageEvent('message', message))
  // Both events go out in one step, before the first can take the scene away.
  await go(() => [cancel(), cancel()])
  expect(shownPath()).toBe('Home > Notifications')
})
