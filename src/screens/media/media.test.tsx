import {fireEvent, screen, waitFor} from '@testing-library/react'
import type {ReactNode} from 'react'
import {SafeAreaProvider} from 'react-native-safe-area-context'
import {tryRequestPermissions} from '@/platform/permissions'
import {photoLibrary} from '@/platform/photoLibrary'
import {showInApp} from '../../../tests/unit/renderInApp'
import {SelectMediaScene} from './SelectMediaScene'
import {TakePhotoOrVideoScene} from './TakePhotoOrVideoScene'

const mockSelect = jest.fn()

jest.mock('@/platform/permissions')
jest.mock('@/platform/photoLibrary', () => ({
  photoLibrary: {requestAccess: jest.fn(), readPage: jest.fn()},
}))
jest.mock('@/scenes', () => ({
  ...jest.requireActual('@/scenes'),
  useNavigation: () => ({isFocused: () => true}),
  useRoute: () => ({params: {onSelectMedia: mockSelect, onConfirmPhoto: () => {}}}),
}))

const metrics = {
  frame: {x: 0, y: 0, width: 390, height: 844},
  insets: {top: 0, right: 0, bottom: 0, left: 0},
}
const draw = (scene: ReactNode) =>
  showInApp(<SafeAreaProvider initialMetrics={metrics}>{scene}</SafeAreaProvider>)

test('a refused camera is told, and nothing else is offered', async () => {
  jest.mocked(tryRequestPermissions).mockResolvedValue('denied')
  draw(<TakePhotoOrVideoScene />)
  expect(await screen.findByRole('alert')).toBeTruthy()
  expect(screen.queryByRole('button')).toBeNull()
})

test('a library that fails once is read again, and gives the chosen picture', async () => {
  const picture = {id: '1', uri: 'file:///1.jpg', width: 4, height: 3, isVideo: false}
  jest.mocked(photoLibrary.requestAccess).mockResolvedValue(true)
  jest
    .mocked(photoLibrary.readPage)
    .mockRejectedValueOnce(new Error('busy'))
    .mockResolvedValue({items: [picture]})
  draw(<SelectMediaScene />)
  fireEvent.click(await screen.findByRole('button'))
  // The picture takes the button's place.
  await waitFor(() => expect(screen.queryByRole('alert')).toBeNull())
  fireEvent.click(await screen.findByRole('button'))
  expect(mockSelect).toHaveBeenCalledWith({uri: 'file:///1.jpg', width: 4, height: 3})
})
