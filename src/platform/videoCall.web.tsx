import {useEffect, useImperativeHandle, useRef, useState} from 'react'
import {StyleSheet, Text, View} from 'react-native'
import type {
  VideoCallOperations,
  VideoCallViewProps,
  VideoCallView as View_,
} from './videoCall.types'

const STEP = 500

/** For trying what may go wrong: `videoCall.refuses = 'login'`, `videoCall.end()`. */
interface Levers {
  refuses?: 'server' | 'login' | 'conference'
  end?: () => void
  loseServer?: () => void
}
const levers: Levers = {}
Object.assign(globalThis, {videoCall: levers})

/** Plays the video service while the app is tried in a browser, and shows what it was asked for. */
function Simulator({
  ref,
  server,
  isAudioEnabled,
  isMicrophoneEnabled,
  isCameraEnabled,
  ...events
}: VideoCallViewProps) {
  const [stage, setStage] = useState('')
  const latest = useRef({server, events})
  latest.current = {server, events}
  const timers = useRef<ReturnType<typeof setTimeout>[]>([])
  const later = (answer: () => void) => timers.current.push(setTimeout(answer, STEP))
  const stop = () => timers.current.splice(0).forEach(clearTimeout)

  useImperativeHandle(ref, (): VideoCallOperations => {
    const tell = () => latest.current.events
    return {
      initSdk: () => {
        setStage('initSdk')
        later(() => {
          const serverName = latest.current.server
          if (!serverName || levers.refuses === 'server') return
          tell().onServerStatus({isConnected: true, serverName})
          tell().onStateChanged({isConnectedToServer: true})
        })
      },
      login: ({userId}) => {
        setStage(`login ${userId}`)
        later(() => tell().onLogin({isLoggedIn: levers.refuses !== 'login'}))
      },
      joinConf: conferenceId => {
        setStage(`joinConf ${conferenceId}`)
        later(() => levers.refuses !== 'conference' && tell().onConferenceStart())
      },
      showCallWindow: () => setStage('showCallWindow'),
      hangup: () => {
        stop()
        setStage('hangup')
      },
      stopSdk: () => {
        stop()
        setStage('stopSdk')
      },
    }
  })

  useEffect(() => {
    levers.end = () => latest.current.events.onConferenceEnd()
    levers.loseServer = () => latest.current.events.onServerStatus({isConnected: false})
    const pending = timers.current
    return () => pending.forEach(clearTimeout)
  }, [])

  const switches = [
    isAudioEnabled && 'sound',
    isMicrophoneEnabled && 'microphone',
    isCameraEnabled && 'camera',
  ].filter(Boolean)
  return (
    <View style={styles.view}>
      <Text style={styles.text}>{`Video call (simulator)\n${stage}\n${switches.join(', ')}`}</Text>
    </View>
  )
}

export const VideoCallView: View_ = Simulator

const styles = StyleSheet.create({
  view: {width: '100%', height: '100%', paddingTop: 120, backgroundColor: '#2F4858'},
  text: {textAlign: 'center', color: '#9FB8C6'},
})
