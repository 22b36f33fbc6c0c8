/*
 * Shows a picture that can be pinched, double tapped and dragged. Scale and offset live in shared
 * values, so a gesture moves the picture without rendering, while isZoomed only records whether it
 * is enlarged, which switches dragging on and is passed to the parent. Pinch and double tap both
 * end in settle, which animates to the final scale.
 */
import {useState} from 'react'
import {StyleSheet, useWindowDimensions} from 'react-native'
import {Gesture, GestureDetector} from 'react-native-gesture-handler'
import Animated, {useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated'
import {scheduleOnRN} from 'react-native-worklets'
import {Image} from '@/primitives/image'
import {useChatTranslation} from '../../texts/ChatLanguageProvider'
import {ChatText} from '../parts/ChatText'
import {Loading} from '../parts/Loading'

interface ZoomableImageProps {
  source: string
  onZoom: (isZoomed: boolean) => void
}

/** The picture can't be pushed out of sight. */
const clamp = (distance: number, most: number) => {
  'worklet'
  // With a most of 100, a distance of 130 gives 100 and -130 gives -100.
  return Math.min(most, Math.max(-most, distance))
}

const LARGEST = 5
const DOUBLE_TAP_SCALE = 2.5
/** Android reads a picture in the size of its view. Enlarged, a prescription couldn't be read. */
const SHARPNESS = 3

/** Two fingers or a double tap enlarge it, one finger moves it then. */
export function ZoomableImage({source, onZoom}: ZoomableImageProps) {
  const {t} = useChatTranslation()
  const {width, height} = useWindowDimensions()
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading')
  const [isZoomed, setIsZoomed] = useState(false)
  const scale = useSharedValue(1)
  const scaleAtStart = useSharedValue(1)
  const x = useSharedValue(0)
  const y = useSharedValue(0)
  const xAtStart = useSharedValue(0)
  const yAtStart = useSharedValue(0)

  // Sets React state and calls the parent, so the worklets reach it through scheduleOnRN.
  const tell = (next: boolean) => {
    setIsZoomed(next)
    onZoom(next)
  }
  const settle = (next: number) => {
    'worklet'
    scale.set(withTiming(next))
    // Dragging is off at scale 1, so an offset left over would keep the picture off centre.
    if (next === 1) {
      x.set(withTiming(0))
      y.set(withTiming(0))
    }
    // Judges by the target, as the animated scale hasn't got there yet.
    scheduleOnRN(tell, next > 1)
  }

  // event.scale counts from the start of the pinch: from 2, a pinch of 1.5 gives 3, and one of 3
  // stops at 5. Below 1 it gives way until the fingers lift, then settles at 1.
  const pinch = Gesture.Pinch()
    .onBegin(() => scaleAtStart.set(scale.get()))
    .onUpdate(event => scale.set(Math.min(LARGEST, scaleAtStart.get() * event.scale)))
    .onEnd(() => settle(Math.max(1, scale.get())))
  const doubleTap = Gesture.Tap()
    .numberOfTaps(2)
    .onEnd(() => settle(scale.get() > 1 ? 1 : DOUBLE_TAP_SCALE))
  const move = Gesture.Pan()
    .enabled(isZoomed)
    .onBegin(() => {
      xAtStart.set(x.get())
      yAtStart.set(y.get())
    })
    .onUpdate(({translationX, translationY}) => {
      // The picture grows from its centre, so half of the extra size hangs over each side: 400
      // wide at scale 2.5 it is 1000 wide and moves up to 300 either way.
      x.set(clamp(xAtStart.get() + translationX, (width * (scale.get() - 1)) / 2))
      y.set(clamp(yAtStart.get() + translationY, (height * (scale.get() - 1)) / 2))
    })

  const style = useAnimatedStyle(() => ({
    transform: [{translateX: x.get()}, {translateY: y.get()}, {scale: scale.get()}],
  }))

  if (state === 'failed') {
    return (
      <ChatText role="alert" style={styles.error}>
        {t('fileError')}
      </ChatText>
    )
  }
  return (
    <GestureDetector gesture={Gesture.Simultaneous(pinch, doubleTap, move)}>
      <Animated.View style={[styles.fill, style]}>
        <Image
          source={{uri: source}}
          contentFit="contain"
          onLoad={() => setState('shown')}
          onError={() => setState('failed')}
          style={styles.picture}
        />
        {state === 'loading' && <Loading color="#fff" style={StyleSheet.absoluteFill} />}
      </Animated.View>
    </GestureDetector>
  )
}

const styles = StyleSheet.create({
  fill: {width: '100%', height: '100%', alignItems: 'center', justifyContent: 'center'},
  picture: {
    width: `${SHARPNESS * 100}%`,
    height: `${SHARPNESS * 100}%`,
    transform: [{scale: 1 / SHARPNESS}],
  },
  error: {color: '#fff'},
})
