/*
 * Presses the call button's hook inside the real app store, with only the permissions and the
 * video service replaced. Each test then reads from the store whether a call is active, and from
 * the screen what the patient was told.
 */
import {act, fireEvent, screen} from '@testing-library/react'
import {tryRequestPermissions} from '@/platform/permissions'
import * as service from '@/platform/videoCall'
import {
  applicationStore,
  forgetPatient,
  selectIsCallActive,
  selectIsCameraEnabled,
  setActiveConference,
} from '@/store'
import {renderInApp} from '../../../../tests/unit/renderInApp'
import {useStartCall} from './useStartCall'

jest.mock('@/platform/permissions')
// With __esModule the namespace import is this very object and not a copy, so the last test can
// take VideoCallView away from the hook as well.
jest.mock('@/platform/videoCall', () => ({__esModule: true, VideoCallView: () => null}))

const {dispatch, getState} = applicationStore
const permissions = jest.mocked(tryRequestPermissions)

// Signing out first clears what the test before left behind, such as an active call. The
// conference must be set after it.
beforeEach(() => {
  dispatch(forgetPatient())
  const data = {id: 5, userId: 1, contactId: 2}
  dispatch(setActiveConference({conference: {data, state: 'ACTIVE', timer: null}}))
  permissions.mockReset().mockResolvedValue('granted')
})

/**
 * Returns the press, so that a test can repeat it on the same mounted hook, whose guard against
 * double presses lives in a ref.
 */
async function pressVoiceCall() {
  const {result} = renderInApp(useStartCall)
  const press = () => act(() => result.current({isCameraEnabled: false}))
  await press()
  return press
}

test('a voice call begins with the camera off', async () => {
  await pressVoiceCall()
  expect(selectIsCallActive(getState())).toBe(true)
  expect(selectIsCameraEnabled(getState())).toBe(false)
})

test.each([
  ['CAMERA', 'as camera permission is not granted'],
  ['MICROPHONE', 'as microphone permission is not granted'],
  ['both', 'as camera and microphone permissions are not granted'],
])(
  'a refusal of %s is named, with the way to the settings, and the next press calls',
  async (refused, title) => {
    // 'blocked' is neither 'granted' nor 'limited', so it counts as a refusal.
    permissions.mockImplementation(async kind =>
      refused === kind || refused === 'both' ? 'blocked' : 'granted',
    )
    const pressAgain = await pressVoiceCall()
    expect(screen.getByRole('alertdialog').textContent).toContain(title)
    expect(screen.getByRole('button', {name: 'Open settings'})).toBeTruthy()
    fireEvent.click(screen.getByRole('button', {name: 'Cancel'}))
    expect(selectIsCallActive(getState())).toBe(false)

    permissions.mockResolvedValue('granted')
    // Works only if the refused attempt has released the guard.
    await pressAgain()
    expect(selectIsCallActive(getState())).toBe(true)
  },
)

test('nobody is called who has signed out while the permission was asked for', async () => {
  // The sign-out happens while the hook awaits the answer. The permission is granted, so only the
  // fresh look at the store can stop the call.
  permissions.mockImplementation(async () => {
    dispatch(forgetPatient())
    return 'granted'
  })
  await pressVoiceCall()
  expect(selectIsCallActive(getState())).toBe(false)
})

test('without a video service nothing is asked for, and the patient is told', async () => {
  // Nothing puts the view back, so a test added below this one would run without a video service.
  Object.assign(service, {VideoCallView: undefined})
  await pressVoiceCall()
  expect(screen.getByRole('alertdialog').textContent).toContain('not yet available')
  expect(permissions).not.toHaveBeenCalled()
  expect(selectIsCallActive(getState())).toBe(false)
})
