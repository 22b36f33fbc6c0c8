import Ionicons from '@expo/vector-icons/Ionicons'
import {CameraView, type FlashMode} from 'expo-camera'
import {useEffect, useRef, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {Image, Loader, TextButton, TouchableOpacity} from '@/components'
import {useSafeAreaInsets} from '@/hooks'
import {useTranslation} from '@/i18n'
import {tryRequestPermissions} from '@/platform/permissions'
import {lazily} from '@/primitives/lazily'
import {type CapturedMedia, useIsFocused, useNavigation, useRoute} from '@/scenes'
import {AppText, fonts, rem} from '@/theme'
import {showFlashMessage} from '@/utils/flashMessage'
import {EmptyListText} from './EmptyListText'

const LoopedVideo = lazily(() => import('./LoopedVideo'))

type Mode = 'picture' | 'video'
type Captured = CapturedMedia & {isVideo: boolean}

/** Takes one photo or video and hands it to whoever has asked for it. */
export function TakePhotoOrVideoScene() {
  const {t} = useTranslation()
  const navigation = useNavigation()
  const {bottom} = useSafeAreaInsets()
  const {onConfirmPhoto, popOnConfirm = false} = useRoute<'TakePhotoOrVideo'>().params
  const access = useAccess()
  const [captured, setCaptured] = useState<Captured>()

  const use = ({isVideo: _isVideo, ...media}: Captured) => {
    if (popOnConfirm && navigation.isFocused()) navigation.goBack()
    onConfirmPhoto(media)
  }

  return (
    <View style={[styles.screen, {paddingBottom: bottom}]}>
      {!access && <Loader fill />}
      {access && !access.camera && (
        <EmptyListText textStyle={styles.light}>
          {t('TakePhotoOrVideo.accessToCameraDenied')}
        </EmptyListText>
      )}
      {/* The camera stays mounted during the review, and keeps its mode and side. */}
      {access?.camera && (
        <Camera isMuted={!access.microphone} isActive={!captured} onCapture={setCaptured} />
      )}
      {captured && (
        <View style={[StyleSheet.absoluteFill, styles.screen, {paddingBottom: bottom}]}>
          {captured.isVideo ? (
            <LoopedVideo uri={captured.uri} fallback={<Loader fill />} />
          ) : (
            <Image source={{uri: captured.uri}} contentFit="contain" style={styles.fill} />
          )}
          <View style={styles.choice}>
            <TextButton textStyle={styles.light} onPress={() => setCaptured(undefined)}>
              {t('TakePhotoOrVideo.retake')}
            </TextButton>
            <TextButton textStyle={styles.light} onPress={() => use(captured)}>
              {t('TakePhotoOrVideo.use')}
            </TextButton>
          </View>
        </View>
      )}
    </View>
  )
}

/** Nothing until the patient has answered. Without a microphone videos are silent. */
function useAccess() {
  const [access, setAccess] = useState<{camera: boolean; microphone: boolean}>()
  useEffect(() => {
    const isGranted = async (kind: 'CAMERA' | 'MICROPHONE') =>
      ['granted', 'limited'].includes(await tryRequestPermissions(kind))
    const ask = async () => {
      const camera = await isGranted('CAMERA')
      setAccess({camera, microphone: await isGranted('MICROPHONE')})
    }
    ask()
  }, [])
  return access
}

interface CameraProps {
  isMuted: boolean
  isActive: boolean
  onCapture: (captured: Captured) => void
}

function Camera({isMuted, isActive, onCapture}: CameraProps) {
  const {t} = useTranslation()
  const isFocused = useIsFocused()
  const camera = useRef<CameraView>(null)
  const [facing, setFacing] = useState<'back' | 'front'>('back')
  const [flash, setFlash] = useState<FlashMode>('off')
  const [mode, setMode] = useState<Mode>('picture')
  const [isReady, setIsReady] = useState(false)
  /** Set while recording: whether the light was on at the beginning. */
  const [recording, setRecording] = useState<{isLit: boolean}>()
  const isRecording = !!recording

  const takePhoto = async () => {
    const photo = await camera.current?.takePictureAsync({quality: 0.9})
    if (photo) onCapture({uri: photo.uri, width: photo.width, height: photo.height, isVideo: false})
  }
  const takeVideo = async () => {
    const video = await camera.current?.recordAsync()
    // A browser records nothing.
    if (!video?.uri) throw new Error('No video')
    onCapture({uri: video.uri, isVideo: true})
  }
  const record = async () => {
    if (isRecording) return camera.current?.stopRecording()
    setRecording({isLit: flash === 'on'})
    await takeVideo().finally(() => setRecording(undefined))
  }
  const capture = () =>
    (mode === 'video' ? record() : takePhoto()).catch(() =>
      showFlashMessage({text: t(`TakePhotoOrVideo.failed.${mode}`), kind: 'danger'}),
    )

  return (
    <View style={styles.fill}>
      <TouchableOpacity
        accessibilityLabel={t('TakePhotoOrVideo.flash')}
        accessibilityState={{selected: flash === 'on'}}
        onPress={() => setFlash(flash === 'off' ? 'on' : 'off')}
        style={styles.flash}
      >
        <Ionicons
          aria-hidden
          name={flash === 'on' ? 'flash' : 'flash-off'}
          size={rem(18)}
          color="white"
        />
      </TouchableOpacity>
      <CameraView
        ref={camera}
        active={isActive && isFocused}
        facing={facing}
        flash={flash}
        enableTorch={recording?.isLit}
        onCameraReady={() => setIsReady(true)}
        mode={mode}
        mute={isMuted}
        style={styles.fill}
      />
      <View style={styles.modes}>
        {MODES.map(({id, title}) => (
          <TouchableOpacity
            key={id}
            disabled={isRecording}
            accessibilityState={{selected: id === mode}}
            onPress={() => setMode(id)}
            style={isRecording && styles.hidden}
          >
            <AppText style={[styles.mode, id === mode && styles.activeMode]}>{title}</AppText>
          </TouchableOpacity>
        ))}
      </View>
      <View style={styles.controls}>
        <View style={styles.third} />
        <TouchableOpacity
          accessibilityLabel={t('TakePhotoOrVideo.routeName')}
          disabled={!isReady}
          onPress={capture}
          style={styles.ring}
        >
          <View
            style={[styles.disc, mode === 'video' && styles.red, isRecording && styles.recording]}
          />
        </TouchableOpacity>
        <View style={styles.third}>
          <TouchableOpacity
            accessibilityLabel={t('TakePhotoOrVideo.turn')}
            onPress={() => setFacing(facing === 'back' ? 'front' : 'back')}
            style={styles.turn}
          >
            <Ionicons aria-hidden name="sync" size={20} color="white" />
          </TouchableOpacity>
        </View>
      </View>
    </View>
  )
}

/** The same in every language. */
const MODES = [
  {id: 'video', title: 'ВИДЕО'},
  {id: 'picture', title: 'ФОТО'},
] as const

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: 'black'},
  fill: {flex: 1},
  light: {color: 'white'},
  choice: {flexDirection: 'row', justifyContent: 'space-between', padding: rem(16)},
  flash: {
    alignSelf: 'flex-start',
    margin: rem(12),
    paddingVertical: rem(6),
    paddingHorizontal: rem(16),
    borderRadius: rem(16),
    borderWidth: 1,
    borderColor: 'white',
  },
  modes: {flexDirection: 'row', justifyContent: 'center', gap: rem(24), padding: rem(16)},
  hidden: {opacity: 0},
  mode: {fontSize: rem(12), color: 'white'},
  activeMode: {fontFamily: fonts.demiBold, color: 'rgb(250, 212, 114)'},
  controls: {flexDirection: 'row', alignItems: 'center', paddingBottom: rem(16)},
  third: {flex: 1, alignItems: 'flex-end', paddingRight: rem(24)},
  ring: {
    width: rem(68),
    height: rem(68),
    borderRadius: rem(34),
    borderWidth: 3,
    borderColor: 'white',
    alignItems: 'center',
    justifyContent: 'center',
  },
  disc: {width: rem(57), height: rem(57), borderRadius: rem(28.5), backgroundColor: 'white'},
  red: {backgroundColor: 'red'},
  recording: {borderWidth: rem(11), borderColor: 'black'},
  turn: {padding: rem(12), borderRadius: rem(24), backgroundColor: 'rgba(255, 255, 255, 0.1)'},
})
