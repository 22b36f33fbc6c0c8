/*
 * Binds the platform's video view to the state that useVideoCall keeps, and lays a panel with the
 * name, the time left and the buttons over it. The view gets its server and switches as props and
 * reports back through the events spread onto it. Until the conference is joined, a box in the
 * middle names the current step of the connection. Opening the chat hides the call through the
 * store instead of ending it, and the same function is handed to useVideoCall, so both ways to the
 * chat follow the same rule.
 */
import {View} from 'react-native'
import {Loader, TouchableOpacity} from '@/components'
import {useSafeAreaInsets} from '@/hooks'
import {useTranslation} from '@/i18n'
import {VideoCallView} from '@/platform/videoCall'
import {Gradient} from '@/primitives/gradient'
import {
  openChat,
  selectActiveConference,
  selectIsPinOwed,
  setIsCallHidden,
  useAppDispatch,
  useAppSelector,
} from '@/store'
import {AppText, createStylesHook, type IconName, rem, TavIcon, withOpacity} from '@/theme'
import {getConferenceEnd, useConferenceTimeLeft} from './useConferenceTimeLeft'
import {useVideoCall} from './useVideoCall'

/** "https://video.clinic.example/" as the video service wants it. */
const toHost = (address?: string) => address?.replace(/^https?:\/\//, '').replace(/\/$/, '')

/** The doctor's picture, how far the connection is, and the switches of the call. */
export function CallScreen() {
  const {t} = useTranslation()
  const styles = useStyles()
  const {top, bottom} = useSafeAreaInsets()
  const mirror = useAppSelector(selectActiveConference)
  const timeLeft = useConferenceTimeLeft()
  const goToChat = useGoToChat(mirror?.contactId)
  const call = useVideoCall({onOpenChat: goToChat})
  // Comes after the hooks, so that their order stays the same in each render. VideoCallView can be
  // undefined, and then there is nothing to draw.
  if (!call.shouldRenderCall || !VideoCallView) return null

  const {setService, isAudioEnabled, isCameraEnabled, isMicrophoneEnabled, isInConference} = call
  // The three switches appear only after both steps, while the chat and hang-up buttons are there
  // from the start.
  const isReady = call.isConnectedToServer && call.isLoggedIn
  // A switch that is on leaves false, which the filter drops. With camera and microphone off, two
  // lines remain, and they are shown only inside the conference.
  const offLabels = [
    !isAudioEnabled && t('Video.audioDisabled'),
    !isCameraEnabled && t('Video.cameraDisabled'),
    !isMicrophoneEnabled && t('Video.microphoneDisabled'),
  ].filter(Boolean)

  // While the call is paused the view gets no server at all. The status box ignores touches, so
  // they reach what lies beneath it. The events are spread last and would win over a prop of the
  // same name.
  return (
    <View style={[styles.screen, {paddingTop: top}]}>
      <VideoCallView
        ref={setService}
        server={call.isPaused ? undefined : toHost(mirror?.conference.data?.serverAddress)}
        isAudioEnabled={isAudioEnabled}
        isMicrophoneEnabled={isMicrophoneEnabled}
        isCameraEnabled={isCameraEnabled}
        isFadeTransitionEnabled
        timeLeftTitleText={t('TelemedCallStatus.timeLeft')}
        conferenceEndsAt={mirror ? getConferenceEnd(mirror.conference) : undefined}
        {...call.events}
      />
      {call.isActive && !isInConference && (
        <View pointerEvents="none" style={styles.status}>
          <View style={styles.statusBox}>
            <Loader bare small color="#fff" />
            <AppText role="status" style={styles.text}>
              {t(`Video.connectionStatus.${getStage(call)}`)}
            </AppText>
          </View>
        </View>
      )}
      <Gradient
        colors={['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.6)']}
        style={[styles.panel, {paddingBottom: bottom + rem(16)}]}
      >
        <AppText type="h2" align="center" style={styles.text}>
          {mirror?.username}
        </AppText>
        {isInConference && !!timeLeft && (
          <AppText type="bodySecondary" align="center" style={styles.text}>
            {`${t('Video.timeLeft')}: ${timeLeft}`}
          </AppText>
        )}
        <View style={styles.buttons}>
          <CallButton icon="tm-chat" label={t('Telemed.openChat')} onPress={goToChat} />
          {isReady && (
            <>
              <CallButton
                isOn={isAudioEnabled}
                isActive={!isAudioEnabled}
                icon="tm-audio-muted"
                label={t('Video.audio')}
                onPress={call.toggleAudio}
              />
              <CallButton
                isOn={isCameraEnabled}
                isActive={isCameraEnabled}
                icon="tm-camera"
                label={t('Video.camera')}
                onPress={call.toggleCamera}
              />
              <CallButton
                isOn={isMicrophoneEnabled}
                isActive={!isMicrophoneEnabled}
                icon="tm-mic-muted"
                label={t('Video.microphone')}
                onPress={call.toggleMute}
              />
            </>
          )}
          <CallButton isEnd icon="tm-hangup" label={t('Video.hangup')} onPress={call.hangup} />
        </View>
        <AppText align="center" style={styles.labels}>
          {isInConference ? offLabels.join('\n') : ''}
        </AppText>
      </Gradient>
    </View>
  )
}

/**
 * The order matters: login is looked at only once the server is connected. Connected but not
 * logged in gives 'authorizing', and both give 'connectingToConference'. The result is the last
 * part of a translation key, so a new stage needs a text too.
 */
function getStage({isConnectedToServer, isLoggedIn}: ReturnType<typeof useVideoCall>) {
  if (!isConnectedToServer) return 'connecting'
  return isLoggedIn ? 'connectingToConference' : 'authorizing'
}

/** Time for the call to slide away before the chat comes. */
const CHAT_DELAY = 250

/**
 * Returns a function that hides the call first and opens the chat with this doctor after
 * CHAT_DELAY. The doctor is undefined when there is no active conference.
 */
function useGoToChat(doctor?: number) {
  const dispatch = useAppDispatch()
  const isPinOwed = useAppSelector(selectIsPinOwed)
  return () => {
    // While a PIN is owed the press does nothing: the call stays in view and no chat is scheduled.
    if (isPinOwed) return
    dispatch(setIsCallHidden(true))
    setTimeout(() => dispatch(openChat({doctor})), CHAT_DELAY)
  }
}

/**
 * What sets the buttons of the panel apart. The chat and hang-up buttons leave out isOn and
 * isActive, as they have no state to show.
 */
interface CallButtonProps {
  icon: IconName
  label: string
  onPress: () => void
  /** A switch's state for screen readers. Two of the icons light up when it is off. */
  isOn?: boolean
  /**
   * Lights up the background. For sound and microphone it is the opposite of isOn, since their
   * icons show the muted state; for the camera both are equal.
   */
  isActive?: boolean
  /** Ends the call. */
  isEnd?: boolean
}

/**
 * Without isOn the selected state stays undefined, so a plain button isn't announced as a switch
 * that is off. The style for the end comes last and wins over the lit background.
 */
function CallButton({icon, label, onPress, isOn, isActive, isEnd = false}: CallButtonProps) {
  const styles = useStyles()
  return (
    <TouchableOpacity
      accessibilityLabel={label}
      accessibilityState={{selected: isOn}}
      onPress={onPress}
      style={[styles.button, isActive && styles.active, isEnd && styles.end]}
    >
      <TavIcon name={icon} style={styles.icon} />
    </TouchableOpacity>
  )
}

/**
 * The panel is absolute and lies over the picture. The minimum height of the labels holds their
 * place while the text is empty, so the buttons don't jump when a first line appears.
 */
const useStyles = createStylesHook(colors => ({
  screen: {flex: 1, backgroundColor: '#000'},
  text: {color: colors.staticWhite},
  status: {
    position: 'absolute',
    width: '100%',
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
  },
  statusBox: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(10),
    padding: rem(12),
    borderRadius: rem(12),
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  panel: {position: 'absolute', left: 0, right: 0, bottom: 0, gap: rem(8), paddingTop: rem(32)},
  buttons: {flexDirection: 'row', justifyContent: 'center', gap: rem(12), marginTop: rem(8)},
  button: {
    width: rem(54),
    height: rem(54),
    borderRadius: rem(27),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: withOpacity(colors.staticWhite, 20),
  },
  active: {backgroundColor: withOpacity(colors.staticWhite, 60)},
  end: {backgroundColor: colors.redBrick},
  icon: {fontSize: rem(28), color: colors.staticWhite},
  labels: {minHeight: rem(52), fontSize: rem(14), color: colors.staticWhite},
}))
