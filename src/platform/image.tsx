import {Image as ExpoImage, type ImageProps as ExpoImageProps} from 'expo-image'
import type {ImageStyle, StyleProp} from 'react-native'
import Animated, {type AnimatedStyle} from 'react-native-reanimated'

const AnimatedImage = Animated.createAnimatedComponent(ExpoImage)

export interface ImageProps extends Omit<ExpoImageProps, 'style'> {
  style?: StyleProp<ImageStyle> | AnimatedStyle<ImageStyle>
  /** Takes animated styles. */
  isAnimated?: boolean
}

/** Every picture of the app. The still ones share one cache. */
export const Image = ({isAnimated = false, style, ...imageProps}: ImageProps) =>
  isAnimated ? (
    <AnimatedImage {...imageProps} style={style as StyleProp<ImageStyle>} allowDownscaling />
  ) : (
    <ExpoImage
      cachePolicy="memory-disk"
      {...imageProps}
      style={style as StyleProp<ImageStyle>}
      allowDownscaling
    />
  )
