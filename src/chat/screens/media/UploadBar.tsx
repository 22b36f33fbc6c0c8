import {useEffect} from 'react'
import {StyleSheet, View} from 'react-native'
import Animated, {
  Easing,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import {chatRem} from '../../theme/chatStyles'

const BYTES_PER_SECOND = 2 * 1024 * 1024
const STEP = {duration: 300, easing: Easing.out(Easing.ease)}
/** From here on the file is being sent, and the progress is only estimated. */
const SENDING = 0.7
const ALMOST = 0.95

/** Milliseconds that a file of so many bytes may take. */
export const estimateUploadDurationMs = (bytes?: number) =>
  bytes ? Math.min(15_000, Math.max(1000, (bytes / BYTES_PER_SECOND) * 1000)) : 3000

interface UploadBarProps {
  uploadProgress: number
  fileSizeBytes?: number
}

/** Moves on while the file is being sent. It never gets full: it goes once the file has arrived. */
export function UploadBar({uploadProgress, fileSizeBytes}: UploadBarProps) {
  const share = useSharedValue(0)
  useEffect(() => {
    if (uploadProgress < SENDING) share.set(withTiming(uploadProgress, STEP))
    else {
      const duration = estimateUploadDurationMs(fileSizeBytes)
      // A guess by the clock, which goes on where animations are turned off.
      const reduceMotion = ReduceMotion.Never
      share.set(withTiming(ALMOST, {duration, easing: Easing.out(Easing.quad), reduceMotion}))
    }
  }, [uploadProgress, fileSizeBytes, share])

  const fill = useAnimatedStyle(() => ({width: `${Math.round(share.get() * 100)}%`}))
  return (
    <View role="progressbar" aria-valuenow={Math.round(uploadProgress * 100)} style={styles.track}>
      <Animated.View style={[styles.fill, fill]} />
    </View>
  )
}

const styles = StyleSheet.create({
  track: {
    height: chatRem(4),
    borderRadius: 2,
    overflow: 'hidden',
    backgroundColor: 'rgba(255, 255, 255, 0.3)',
  },
  fill: {height: '100%', borderRadius: 2, backgroundColor: 'rgba(255, 255, 255, 0.9)'},
})
