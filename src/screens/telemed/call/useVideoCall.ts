import {useEffect, useEffectEvent, useLayoutEffect, useState} from 'react'
import type {VideoCallEvents, VideoCallOperations} from '@/platform/videoCall.types'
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

type Stage = 'off' | 'starting' | 'running' | 'leaving' | 'stopping'

/** How long the video service needs before it takes the next step, in milliseconds. */
const STEPS: Partial<Record<Stage, {lasts: number; next: Stage}>> = {
  starting: {lasts: 200, next: 'running'},
  leaving: {lasts: 450, next: 'stopping'},
  stopping: {lasts: 200, next: 'off'},
}
/** After this time, a login without an answer is tried again. */
const LOGIN_TIMEOUT = 5000

interface Connection {
  isConnectedToServer: boolean
  /** Absent until the server has answered. */
  isLoggedIn?: boolean
  isInConference: boolean
}
const noConnection: Connection = {isConnectedToServer: false, isInConference: false}

const ignore = () => {}

/**
 * Leads one consultation through the video service. It runs as long as it is active in the store, so it
 * is ended by changing that.
 */
export function useVideoCall({onOpenChat}: {onOpenChat: () => void}) {
  const dispatch = useAppDispatch()
  const isCallActive = useAppSelector(selectIsCallActive)
  const isCallHidden = useAppSelector(selectIsCallHidden)
  const isCameraEnabled = useAppSelector(selectIsCameraEnabled)
  const conference = useAppSelector(selectActiveConference)?.conference
  const {id, user = '', password = ''} = conference?.data ?? {}
  const isPaused = conference?.state === 'PAUSED'
  const hasConference = !!conference?.data

  const [service, setService] = useState<VideoCallOperations | null>(null)
  const [stage, setStage] = useState<Stage>('off')
  const [connection, setConnection] = useState(noConnection)
  const [isAudioEnabled, setIsAudioEnabled] = useState(true)
  const [isMicrophoneEnabled, setIsMicrophoneEnabled] = useState(true)
  const {isConnectedToServer, isLoggedIn = false, isInConference} = connection
  const isOn = stage === 'starting' || stage === 'running'

  const change = (news: Partial<Connection>) => setConnection(held => ({...held, ...news}))
  /** A login that was refused is tried again with the next connection. */
  const connect = (isConnected: boolean) =>
    setConnection(held =>
      held.isConnectedToServer === isConnected
        ? held
        : {...held, isConnectedToServer: isConnected, isLoggedIn: held.isLoggedIn || undefined},
    )
  const end = () => {
    dispatch(setIsCallActive(false))
  }

  // The doctor has paused or ended it.
  const isImpossible = isCallActive && (isPaused || !hasConference)
  useEffect(() => {
    if (isImpossible) dispatch(setIsCallActive(false))
  }, [isImpossible, dispatch])

  const shouldStart = isCallActive && !isImpossible && !!service && stage === 'off'
  const shouldLeave = !isCallActive && isOn
  useEffect(() => {
    if (shouldStart) setStage('starting')
    if (shouldLeave) setStage('leaving')
  }, [shouldStart, shouldLeave])

  const enterStage = useEffectEvent(() => {
    if (stage === 'off') setConnection(noConnection)
    if (stage === 'starting') service?.initSdk()
    if (stage === 'leaving') {
      change({isInConference: false})
      service?.hangup(false)
    }
    if (stage === 'stopping') {
      service?.stopSdk()
      setIsAudioEnabled(true)
      setIsMicrophoneEnabled(true)
      // A call that has begun meanwhile has chosen itself whether the camera is on.
      if (!isCallActive) dispatch(setIsCameraEnabled(true))
    }
  })
  useEffect(() => {
    enterStage()
    const step = STEPS[stage]
    if (!step) return
    const timer = setTimeout(() => setStage(step.next), step.lasts)
    return () => clearTimeout(timer)
  }, [stage])

  const logIn = useEffectEvent(() =>
    service?.login({userId: user, password, encryptPassword: true, enableAutoLogin: false}),
  )
  const shouldLogIn =
    stage === 'running' && isConnectedToServer && connection.isLoggedIn === undefined
  const hasCredentials = !!user && !!password
  useEffect(() => {
    if (!shouldLogIn || !hasCredentials) return
    logIn()
    const timer = setInterval(() => logIn(), LOGIN_TIMEOUT)
    return () => clearInterval(timer)
  }, [shouldLogIn, hasCredentials])

  const canJoin = stage === 'running' && isLoggedIn && !isInConference
  const shouldJoin = canJoin && isCallActive && !isCallHidden
  useEffect(() => {
    if (shouldJoin && id) service?.joinConf(String(id))
  }, [shouldJoin, id, service])

  const isShown = !isCallHidden && isInConference
  useEffect(() => {
    if (isShown) service?.showCallWindow()
  }, [isShown, service])

  const leaveAtOnce = useEffectEvent(() => {
    if (!isOn) return
    service?.hangup(false)
    service?.stopSdk()
    end()
  })
  // A layout effect, since it must run before the service's view is removed.
  useLayoutEffect(() => () => leaveAtOnce(), [])

  /** Ignores the service's events while it leaves a call: they would change the next one. */
  const whileOn =
    <News extends unknown[]>(hear: (...news: News) => void) =>
    (...news: News) => {
      if (isOn) hear(...news)
    }

  const events: VideoCallEvents = {
    onServerStatus: whileOn(({isConnected, serverName}) => {
      if (serverName) connect(isConnected)
      else end()
    }),
    onStateChanged: whileOn(state => connect(state.isConnectedToServer)),
    onLogin: whileOn(({isLoggedIn}) => change({isLoggedIn})),
    onLogout: whileOn(() => change({isLoggedIn: undefined})),
    onConferenceStart: whileOn(() => change({isInConference: true})),
    onConferenceEnd: whileOn(end),
    onPressButton: whileOn(({kind, isEnabled = true}) => {
      if (kind === 'audio') setIsAudioEnabled(isEnabled)
      if (kind === 'microphone') setIsMicrophoneEnabled(isEnabled)
      if (kind === 'camera') dispatch(setIsCameraEnabled(isEnabled))
      if (kind === 'chat') onOpenChat()
      if (kind === 'hangup') end()
    }),
    onInvite: ignore,
    onAccept: ignore,
    onReject: ignore,
    onRejectTimeout: ignore,
    onUserStatusUpdate: ignore,
  }

  return {
    setService,
    events,
    shouldRenderCall: hasConference || stage !== 'off',
    isActive: isCallActive,
    isPaused,
    isConnectedToServer,
    isLoggedIn,
    isInConference,
    isAudioEnabled,
    isMicrophoneEnabled,
    isCameraEnabled,
    hangup: end,
    toggleAudio: () => setIsAudioEnabled(!isAudioEnabled),
    toggleMute: () => setIsMicrophoneEnabled(!isMicrophoneEnabled),
    toggleCamera: () => dispatch(setIsCameraEnabled(!isCameraEnabled)),
  }
}
