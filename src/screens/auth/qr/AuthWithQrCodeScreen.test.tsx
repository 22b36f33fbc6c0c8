/*
 * Walks through the QR sign-in in the rendered app, with scans made by calling a function instead
 * of using a camera.
 */
import {fireEvent, screen} from '@testing-library/react'
import {navigationService} from '@/scenes'
import {go, renderApp} from '../../../../tests/unit/renderApp'
import {scriptPaths} from '../../../../tests/unit/scriptedServer'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

/**
 * Set whenever the mocked scanner renders, so it holds the latest callback and can't be called
 * before the scanner has been shown.
 */
let mockScan: (key: string) => void
jest.mock('./ScanQrCode', () => ({
  ScanQrCode: ({onQrCodeScanned}: {onQrCodeScanned: (key: string) => void}) => {
    mockScan = onQrCodeScanned
    return 'scanning'
  },
}))

test('after a code that has been used the next one is looked up', async () => {
  const data = {ip: '192.0.2.17', userAgent: {os: {name: 'Windows'}}}
  scriptPaths({
    '/auth/temporaryKey': ({path}) => {
      // The key decides the answer: `used` comes back as `success`, which counts as invalid here,
      // and other keys as `waiting`.
      const key = new URLSearchParams(path.split('?')[1]).get('key')
      return {key, status: key === 'used' ? 'success' : 'waiting', data}
    },
  })
  await renderApp()
  await go(() => navigationService.navigate('AuthWithQrCode'))

  await go(() => mockScan('used'))
  expect(screen.queryByText(/QR code is invalid/)).not.toBeNull()
  await go(() => fireEvent.click(screen.getByText('Try again')))
  await go(() => mockScan('new'))
  // The `$` proves that a missing version or browser leaves nothing after the system's name.
  expect(screen.queryByText(/ip: 192\.0\.2\.17\s+Windows$/)).not.toBeNull()
})
