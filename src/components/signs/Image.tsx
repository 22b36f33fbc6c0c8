import {Image as ExpoImage, type ImageProps as ExpoImageProps} from 'expo-image'
import Animated from 'react-native-reanimated'

const AnimatedImage = Animated.createAnimatedComponent(ExpoImage)

export interface ImageProps extends ExpoImageProps {
  /** Takes animated styles. */
  isAnimated?: boolean
}

/** Every picture of the app. The still ones share one cache. */
export const Image = ({isAnimated = false, ...imageProps}: ImageProps) =>
  isAnimated ? (
    <AnimatedImage {...imageProps} allowDownscaling />
  ) : (
    <ExpoImage {...imageProps} cachePolicy="memory-disk" allowDownscaling />
  )
