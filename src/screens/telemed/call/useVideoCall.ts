import {useEffect, useEffectEvent, useRef, useState} from 'react'
import type {VideoCallOperations, VideoCallViewProps} from '@/platform/videoCall.types'
import {
  selectActiveConference,
  selectIsCallActive,
  selectIsCallHidden,
  selectIsCameraEnabled,
  setIsCallActive,
  setIsCameraEnabled,
  useAppDispatch,
  useAppSelector,
} from '@/store'

/** The video service answers to nothing earlier. */
const START_DELAY = 200
/** A login without an answer is tried again after it. */
const LOGIN_TIMEOUT = 5000
const RESET_DELAY = 450
const STOP_DELAY = 200

type Timers = Partial<Record<'start' | 'login' | 'reset' | 'stop', ReturnType<typeof setTimeout>>>

const nothing = {isConnectedToServer: false, isLoggedIn: false, isInConference: false}

/** Leads one consultation through the video service: connection, login, conference, end. */
export function useVideoCall() {
  const dispatch = useAppDispatch()
  const isCallActive = useAppSelector(selectIsCallActive)
  const isCallHidden = useAppSelector(selectIsCallHidden)
  const isCameraEnabled = useAppSelector(selectIsCameraEnabled)
  const conference = useAppSelector(selectActiveConference)?.conference
  const {id, user = '', password = ''} = conference?.data ?? {}
  const hasConference = !!conference?.data
  const isPaused = conference?.state === 'PAUSED'

  const service = useRef<VideoCallOperations>(null)
  const timers = useRef<Timers>({})
  const [isStarted, setIsStarted] = useState(false)
  const [status, setStatus] = useState(nothing)
  const [isAudioEnabled, setIsAudioEnabled] = useState(true)
  const [isMicrophoneEnabled, setIsMicrophoneEnabled] = useState(true)
  const {isConnectedToServer, isLoggedIn, isInConference} = status

  const wait = (name: keyof Timers, action: () => void, delay: number) => {
    clearTimeout(timers.current[name])
    timers.current[name] = setTimeout(action, delay)
  }

  const start = useEffectEvent(() => {
    service.current?.initSdk()
    wait('start', () => setIsStarted(true), START_DELAY)
  })

  const stop = () => {
    service.current?.stopSdk()
    wait(
      'stop',
      () => {
        setIsStarted(false)
        setStatus(nothing)
      },
      STOP_DELAY,
    )
  }

  const hangup = () => {
    clearTimeout(timers.current.start)
    clearTimeout(timers.current.login)
    service.current?.hangup(false)
    stop()
    setStatus(held => ({...held, isInConference: false}))
    dispatch(setIsCallActive(false))
    wait(
      'reset',
      () => {
        setIsAudioEnabled(true)
        setIsMicrophoneEnabled(true)
        dispatch(setIsCameraEnabled(true))
      },
      RESET_DELAY,
    )
  }
  const endCall = useEffectEvent(hangup)

  const login = useEffectEvent(() => {
    if (!user || !password) return
    service.current?.login({userId: user, password, encryptPassword: true, enableAutoLogin: false})
    wait('login', () => login(), LOGIN_TIMEOUT)
  })

  // A call that begins right after another keeps the switches that it was begun with.
  useEffect(() => {
    if (isCallActive) clearTimeout(timers.current.reset)
  }, [isCallActive])

  const shouldStart = isCallActive && hasConference && !isPaused && !isStarted
  useEffect(() => {
    if (shouldStart) start()
  }, [shouldStart])

  const shouldLogIn = isStarted && isConnectedToServer && !isLoggedIn
  useEffect(() => {
    if (shouldLogIn) login()
  }, [shouldLogIn])

  const shouldJoin = isCallActive && !isCallHidden && isLoggedIn && !isInConference && !isPaused
  useEffect(() => {
    if (shouldJoin && id) service.current?.joinConf(String(id))
  }, [shouldJoin, id])

  const isShown = !isCallHidden && isInConference
  useEffect(() => {
    if (isShown) service.current?.showCallWindow()
  }, [isShown])

  // The doctor has paused or ended it, or the patient has signed out.
  const isOver = isStarted && (isPaused || !hasConference || !isCallActive)
  useEffect(() => {
    if (isOver) endCall()
  }, [isOver])
  useEffect(() => {
    if (!hasConference) dispatch(setIsCallActive(false))
  }, [hasConference, dispatch])
  useEffect(() => () => endCall(), [])

  const events: Omit<
    VideoCallViewProps,
    'ref' | 'server' | 'isAudioEnabled' | 'isMicrophoneEnabled' | 'isCameraEnabled'
  > = {
    onServerStatus: ({isConnected, serverName}) => {
      if (serverName) setStatus(held => ({...held, isConnectedToServer: isConnected}))
      else hangup()
    },
    onStateChanged: state => setStatus(held => ({...held, ...state})),
    onLogin: answer => {
      clearTimeout(timers.current.login)
      setStatus(held => ({...held, isLoggedIn: answer.isLoggedIn}))
    },
    onLogout: () => setStatus(held => ({...held, isLoggedIn: false})),
    onConferenceStart: () => setStatus(held => ({...held, isInConference: true})),
    onConferenceEnd: hangup,
  }

  return {
    service,
    events,
    shouldRenderCall: hasConference || isStarted,
    isPaused,
    isConnectedToServer,
    isLoggedIn,
    isInConference,
    isAudioEnabled,
    isMicrophoneEnabled,
    isCameraEnabled,
    hangup,
    toggleAudio: () => setIsAudioEnabled(!isAudioEnabled),
    toggleMute: () => setIsMicrophoneEnabled(!isMicrophoneEnabled),
    toggleCamera: () => dispatch(setIsCameraEnabled(!isCameraEnabled)),
  }
}
