import {Image as ExpoImage} from 'expo-image'
import type {ImageStyle, StyleProp} from 'react-native'
import {AnimatedImage} from './animatedImage'
import type {ImageProps} from './image.types'

export type {ImageProps}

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
