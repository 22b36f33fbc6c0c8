import {Image as ExpoImage, type ImageProps as ExpoImageProps} from 'expo-image'
import type {ImageStyle, StyleProp} from 'react-native'
import type {AnimatedStyle} from 'react-native-reanimated'
import {AnimatedImage} from './animatedImage'

export interface ImageProps extends Omit<ExpoImageProps, 'style'> {
  style?: StyleProp<ImageStyle> | AnimatedStyle<ImageStyle>
  /** Takes animated styles. */
  isAnimated?: boolean
}

/** Every picture of the app. The still ones share one cache. Without a label it only adorns. */
export const Image = ({
  isAnimated = false,
  accessibilityLabel = '',
  style,
  ...imageProps
}: ImageProps) =>
  isAnimated ? (
    <AnimatedImage
      {...imageProps}
      accessibilityLabel={accessibilityLabel}
      style={style as StyleProp<ImageStyle>}
      allowDownscaling
    />
  ) : (
    <ExpoImage
      cachePolicy="memory-disk"
      {...imageProps}
      accessibilityLabel={accessibilityLabel}
      style={style as StyleProp<ImageStyle>}
      allowDownscaling
    />
  )
