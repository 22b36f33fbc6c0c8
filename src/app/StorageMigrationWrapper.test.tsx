/*
 * Makes the first migration fail and checks that the retry button appears instead of the app, then
 * that pressing it leads to the app.
 */
import {fireEvent, render, screen} from '@testing-library/react'
import {migrateFromLegacyStorage} from '@/storage/migration'
import {StorageMigrationWrapper} from './StorageMigrationWrapper'

jest.mock('@/storage/migration')
jest.mock('./App', () => ({App: () => 'the app'}))

test('the app starts only once everything stored has been moved', async () => {
  // Only the first call rejects, so the retry can succeed.
  jest.mocked(migrateFromLegacyStorage).mockRejectedValueOnce(new Error('unreadable'))
  render(<StorageMigrationWrapper />)

  const retryButton = await screen.findByText('Повторить')
  expect(screen.queryByText('the app')).toBeNull()

  fireEvent.click(retryButton)
  await screen.findByText('the app')
})
