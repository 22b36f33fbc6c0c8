/*
 * Checks that the portal scene offers another try, not the cached page, when a new link can't be
 * fetched.
 */
import {screen} from '@testing-library/react'
import {queryClient} from '@/api'
import {navigationService} from '@/scenes'
import {go, renderApp} from '../../../../tests/unit/renderApp'
import {failure, scriptPaths} from '../../../../tests/unit/scriptedServer'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('a link of an earlier visit that could not be renewed is not opened', async () => {
  scriptPaths({'/auth/esiaAuthLink': failure(400)})
  await renderApp({isGuest: true})
  const old = {link: 'https://portal.example'}
  // `updatedAt: 1` dates the link to 1970, so it is stale and opening the scene asks the server,
  // which answers 400.
  queryClient.setQueryData(['get', '/auth/esiaAuthLink', {}], old, {updatedAt: 1})

  await go(() => navigationService.navigate('SignInEsia'))
  expect(screen.queryByText('Try again')).not.toBeNull()
})
