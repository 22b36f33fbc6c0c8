/*
 * Draws a round picture whose animated style and layout callback come from the parent, so that a
 * header can measure it and then move and shrink it. The icon is rendered at all times and the
 * image lies over it, so a missing or broken photo leaves the icon in view.
 */
import {brandImagesColors} from '@brand/assets/imagesColors'
import {useState} from 'react'
import {type LayoutChangeEvent, StyleSheet, type ViewStyle} from 'react-native'
import Animated, {type AnimatedStyle} from 'react-native-reanimated'
import {useMakeApiImageUri} from '@/api'
import {Image} from '@/components'
import {createStylesHook, rem, TavIcon} from '@/theme'
import {PHOTO_SIZE} from './useHeaderAnimation'

interface PhotoProps {
  photoUrl?: string
  style: AnimatedStyle<ViewStyle>
  onLayout: (event: LayoutChangeEvent) => void
}

/** The doctor's large round photo, or the sign of a doctor in its place. */
export function Photo({photoUrl, style, onLayout}: PhotoProps) {
  const styles = useStyles()
  const uri = useMakeApiImageUri(photoUrl)
  // Keeps the address that failed instead of a flag. When photoUrl changes, the new uri differs
  // from the failed one and is tried without a reset.
  const [failedUri, setFailedUri] = useState<string>()

  return (
    <Animated.View onLayout={onLayout} style={[styles.photo, style]}>
      <TavIcon name="docPhoto" style={styles.sign} />
      {uri && uri !== failedUri && (
        <Image source={{uri}} onError={() => setFailedUri(uri)} style={StyleSheet.absoluteFill} />
      )}
    </Animated.View>
  )
}

const useStyles = createStylesHook(colors => ({
  photo: {
    alignItems: 'center',
    justifyContent: 'center',
    width: PHOTO_SIZE,
    height: PHOTO_SIZE,
    marginBottom: rem(15),
    borderRadius: PHOTO_SIZE / 2,
    overflow: 'hidden',
    backgroundColor: colors.lightBlue,
    pointerEvents: 'none',
  },
  sign: {fontSize: PHOTO_SIZE - 30, color: brandImagesColors.iconMain},
}))
