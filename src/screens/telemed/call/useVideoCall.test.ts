import {act} from '@testing-library/react'
import type {VideoCallOperations} from '@/platform/videoCall.types'
import {
  applicationStore,
  forgetPatient,
  selectIsCallActive,
  selectIsCameraEnabled,
  setActiveConference,
  setIsCallActive,
  setIsCallHidden,
} from '@/store'
import {renderInApp} from '../../../../tests/unit/renderInApp'
import {useVideoCall} from './useVideoCall'

const {dispatch, getState} = applicationStore

let asked: string[]
const service = new Proxy({} as VideoCallOperations, {
  get: (_, name) => () => asked.push(String(name)),
})
const whatWasAsked = () => asked.splice(0).join(' ')
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds))
const tell = (action: Parameters<typeof dispatch>[0]) => act(() => void dispatch(action))

const data = {id: 5, userId: 1, contactId: 2, user: 'patient', password: 'secret'}
const setConference = (state: 'ACTIVE' | 'PAUSED' | 'INACTIVE') =>
  tell(
    setActiveConference({
      conference: {data: state === 'INACTIVE' ? null : data, state, timer: null},
    }),
  )

beforeEach(() => {
  jest.useFakeTimers()
  asked = []
  dispatch(forgetPatient())
})
afterEach(() => jest.useRealTimers())

function openCallScreen() {
  const onOpenChat = jest.fn()
  const {result, unmount} = renderInApp(() => useVideoCall({onOpenChat}))
  const {setService} = result.current
  setConference('ACTIVE')
  return {
    onOpenChat,
    unmount,
    setService: () => act(() => setService(service)),
    hear: (say: (events: typeof result.current.events) => void) =>
      act(() => say(result.current.events)),
    getCall: () => result.current,
  }
}

function joinCall() {
  const screen = openCallScreen()
  screen.setService()
  tell(setIsCallActive(true, false))
  pass(200)
  screen.hear(events => events.onServerStatus({isConnected: true, serverName: 'video'}))
  screen.hear(events => events.onLogin({isLoggedIn: true}))
  screen.hear(events => events.onConferenceStart())
  return screen
}

test('a call goes through all stages, is hidden and brought back, and ends', () => {
  const {hear} = joinCall()
  expect(whatWasAsked()).toBe('initSdk login joinConf showCallWindow')

  tell(setIsCallHidden(true))
  tell(setIsCallHidden(false))
  expect(whatWasAsked()).toBe('showCallWindow')

  hear(events => events.onConferenceEnd())
  expect(selectIsCallActive(getState())).toBe(false)
  expect(whatWasAsked()).toBe('hangup')
  // The service needs its time to leave the conference.
  pass(449)
  expect(whatWasAsked()).toBe('')
  pass(1)
  expect(whatWasAsked()).toBe('stopSdk')
  expect(selectIsCameraEnabled(getState())).toBe(true)
})

test('a call waits for a service whose code comes late', () => {
  const {setService} = openCallScreen()
  tell(setIsCallActive(true))
  pass(10_000)
  setService()
  expect(whatWasAsked()).toBe('initSdk')
})

test('a voice call right after another keeps its camera off, and hears nothing of the former one', () => {
  const {hear} = joinCall()
  tell(setIsCallActive(false))
  tell(setIsCallActive(true, false))
  hear(events => events.onConferenceEnd())
  whatWasAsked()
  pass(450)
  expect(whatWasAsked()).toBe('stopSdk')
  pass(200)
  expect(whatWasAsked()).toBe('initSdk')
  expect(selectIsCallActive(getState())).toBe(true)
  expect(selectIsCameraEnabled(getState())).toBe(false)
})

test.each([
  ['the doctor pauses it', () => setConference('PAUSED')],
  ['the doctor ends it', () => setConference('INACTIVE')],
  ['the patient signs out', () => tell(forgetPatient())],
])('a call is hung up when %s', (_, happen) => {
  joinCall()
  whatWasAsked()
  happen()
  pass(650)
  expect(whatWasAsked()).toBe('hangup stopSdk')
  expect(selectIsCallActive(getState())).toBe(false)
})

test('a call that is begun while it is paused ends at once', () => {
  const {setService} = openCallScreen()
  setService()
  setConference('PAUSED')
  tell(setIsCallActive(true))
  expect(selectIsCallActive(getState())).toBe(false)
  expect(whatWasAsked()).toBe('')
})

test('a refused login is not repeated, one without an answer is', () => {
  const {setService, hear} = openCallScreen()
  setService()
  tell(setIsCallActive(true))
  pass(200)
  hear(events => events.onStateChanged({isConnectedToServer: true}))
  pass(5000)
  expect(whatWasAsked()).toBe('initSdk login login')
  hear(events => events.onLogin({isLoggedIn: false}))
  pass(60_000)
  expect(whatWasAsked()).toBe('')
})

test("the service's own buttons do what those of the call screen do", () => {
  const {hear, getCall, onOpenChat} = joinCall()
  hear(events => events.onPressButton({kind: 'microphone', isEnabled: false}))
  hear(events => events.onPressButton({kind: 'audio', isEnabled: false}))
  hear(events => events.onPressButton({kind: 'camera'}))
  expect(getCall()).toMatchObject({
    isMicrophoneEnabled: false,
    isAudioEnabled: false,
    isCameraEnabled: true,
  })
  hear(events => events.onPressButton({kind: 'chat'}))
  expect(onOpenChat).toHaveBeenCalled()
  hear(events => events.onPressButton({kind: 'hangup'}))
  expect(selectIsCallActive(getState())).toBe(false)
})

test('the call ends with its screen', () => {
  const {unmount} = joinCall()
  whatWasAsked()
  unmount()
  expect(whatWasAsked()).toBe('hangup stopSdk')
  expect(selectIsCallActive(getState())).toBe(false)
})
