import {useEffect, useEffectEvent, useImperativeHandle, useRef, useState} from 'react'
import {StyleSheet, Text, View} from 'react-native'
import type {
  VideoCallOperations,
  VideoCallViewProps,
  VideoCallView as View_,
} from './videoCall.types'

const STEP = 500

/**
 * Stands for the video service while the app is tried in a browser, and shows what it was asked for. The
 * first word of the server's name tells what goes wrong; the mock server's desk chooses it.
 */
function Simulator({
  ref,
  server,
  isAudioEnabled,
  isMicrophoneEnabled,
  isCameraEnabled,
  ...events
}: VideoCallViewProps) {
  const [asked, setAsked] = useState('')
  const trouble = server?.split('.')[0]
  const getLatest = useEffectEvent(() => ({server, trouble, events}))
  const timers = useRef<ReturnType<typeof setTimeout>[]>([])

  useImperativeHandle(ref, (): VideoCallOperations => {
    const tell = () => getLatest().events
    const fails = (trouble: string) => getLatest().trouble === trouble
    const later = (answer: () => void) => timers.current.push(setTimeout(answer, STEP))
    const stop = () => timers.current.splice(0).forEach(clearTimeout)
    return {
      initSdk: () => {
        setAsked('initSdk')
        later(() => {
          const serverName = getLatest().server
          if (!serverName || fails('no-server')) return
          tell().onServerStatus({isConnected: true, serverName})
          tell().onStateChanged({isConnectedToServer: true})
        })
      },
      login: ({userId}) => {
        setAsked(`login ${userId}`)
        later(() => {
          if (!fails('silent-login')) tell().onLogin({isLoggedIn: !fails('no-login')})
        })
      },
      joinConf: conferenceId => {
        setAsked(`joinConf ${conferenceId}`)
        later(() => {
          if (!fails('no-conference')) tell().onConferenceStart()
        })
      },
      showCallWindow: () => setAsked('showCallWindow'),
      hangup: () => {
        stop()
        setAsked('hangup')
      },
      stopSdk: () => {
        stop()
        setAsked('stopSdk')
      },
    }
  }, [])

  useEffect(() => {
    if (trouble === 'ends-call') getLatest().events.onConferenceEnd()
    if (trouble === 'loses-server') getLatest().events.onServerStatus({isConnected: false})
  }, [trouble])
  useEffect(() => {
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
      <Text style={styles.text}>{`Video call (simulator)\n${asked}\n${switches.join(', ')}`}</Text>
    </View>
  )
}

export const VideoCallView: View_ = Simulator

const styles = StyleSheet.create({
  view: {width: '100%', height: '100%', paddingTop: 120, backgroundColor: '#2F4858'},
  text: {textAlign: 'center', color: '#9FB8C6'},
})
