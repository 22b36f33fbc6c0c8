import {screen} from '@testing-library/react'
import {navigationService} from '@/scenes'
import {go, renderApp} from '../../../../tests/unit/renderApp'
import {later, scriptPaths} from '../../../../tests/unit/scriptedServer'

test('the steps wait for the contacts that they depend on', async () => {
  jest.useFakeTimers()
  const contacts = later()
  scriptPaths({'/user/info': () => contacts.promise})
  await renderApp()
  await go(() => navigationService.navigate('ChangePassword'))
  expect(screen.queryByText('Create a new password')).toBeNull()

  await go(() => contacts.answer({email: 'anna@clinic.example', phone: '+79000000001'}))
  expect(screen.queryByText('Where to send the confirmation code?')).not.toBeNull()
  jest.useRealTimers()
})
