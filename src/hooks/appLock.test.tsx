/*
 * Tests the hooks behind the app lock, the PIN and biometry, against the platform modules. Single
 * methods are replaced by spies to make storage or the sensor fail, and the rest runs as it is.
 * The checks cover both what the hooks report and what stays stored on the device.
 */
import {act, renderHook, waitFor} from '@testing-library/react'
import {LanguageProvider} from '@/i18n'
import {biometrics} from '@/platform/biometrics'
import {secureStore} from '@/platform/secureStore'
import {getUseTouchId, getUseTouchIdAsked} from '@/storage/deviceFlags'
import {showAlert} from '@/utils/showAlert'
import {useBiometryInfo} from './useBiometryInfo'
import {usePinInfo} from './usePinInfo'

// Replaced by an automatic mock, so that the calls can be inspected and no alert appears.
jest.mock('@/utils/showAlert')

describe('the PIN', () => {
  test('is set only once the phone has kept it', async () => {
    const {result} = renderHook(usePinInfo)
    await waitFor(() => expect(result.current.isPinLoaded).toBe(true))

    // Only the next write fails; the second `setNewPin` reaches the store's own method again.
    jest.spyOn(secureStore, 'set').mockRejectedValueOnce(new Error('no space'))
    await expect(result.current.setNewPin('1234')).rejects.toThrow('no space')
    // A failed write must leave the state untouched, or the user would rely on a PIN that is gone
    // after a restart.
    expect(result.current.isPinSet).toBe(false)

    await act(() => result.current.setNewPin('1234'))
    expect(result.current.pin).toBe('1234')
    await act(() => result.current.removePin())
    // Asks the store itself, since the hook's state alone wouldn't prove the removal.
    expect(await secureStore.get('PIN_DATA')).toBeUndefined()
  })

  // Failure has its own flag, and loading stays unfinished, so a caller can tell a locked store
  // from an empty one.
  test('that can’t be read isn’t taken for none', async () => {
    jest.spyOn(secureStore, 'get').mockRejectedValueOnce(new Error('locked'))
    const {result} = renderHook(usePinInfo)
    await waitFor(() => expect(result.current.isPinUnreadable).toBe(true))
    expect(result.current.isPinLoaded).toBe(false)
  })
})

describe('finger or face', () => {
  // Waits until the hook has learnt the method; acting earlier would test it half loaded.
  async function openLock() {
    jest.spyOn(biometrics, 'isEnrolled').mockResolvedValue(true)
    jest.spyOn(biometrics, 'getMethod').mockResolvedValue('FaceID')
    const {result} = renderHook(useBiometryInfo, {wrapper: LanguageProvider})
    await waitFor(() => expect(result.current.isFaceIdSupported).toBe(true))
    return result
  }

  test('an accepted offer is remembered and checked at once', async () => {
    const check = jest.spyOn(biometrics, 'authenticate').mockResolvedValue(false)
    jest.spyOn(biometrics, 'hasOnlyDeviceSecret').mockResolvedValue(true)
    const lock = await openLock()
    await act(() => lock.current.authWithBiometry())
    // Before the offer is accepted, a call without an argument must not bring up the prompt.
    expect(check).not.toHaveBeenCalled()

    await act(() => lock.current.handleUseBiometry(true))
    expect([getUseTouchId(), getUseTouchIdAsked()]).toEqual([true, true])
    expect(lock.current).toMatchObject({isAuthFailed: true, isAuthorized: false, isEnrolled: false})
  })

  test('a prompt that breaks is told and switched off', async () => {
    jest.spyOn(biometrics, 'authenticate').mockRejectedValue(new Error('no sensor'))
    const lock = await openLock()
    await act(() => lock.current.authWithBiometry(true))
    // The mocked method is `FaceID`, so the message has to name Face ID.
    expect(showAlert).toHaveBeenCalledWith(expect.any(String), expect.stringContaining('Face ID'))
    expect(getUseTouchId()).toBeUndefined()
    expect(lock.current).toMatchObject({isAuthFailed: true, isAuthorizing: false})
  })
})
