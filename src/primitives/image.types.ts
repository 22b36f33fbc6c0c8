import type {ImageProps as ExpoImageProps} from 'expo-image'
import type {ImageStyle, StyleProp} from 'react-native'
import type {AnimatedStyle} from 'react-native-reanimated'

export interface ImageProps
  extends Pick<
    ExpoImageProps,
    'accessibilityLabel' | 'cachePolicy' | 'contentFit' | 'recyclingKey'
  > {
  /** For how many milliseconds it fades in. */
  transition?: number
  source?: number | string | {uri?: string}
  onLoad?: (event: {source: {width: number; height: number}}) => void
  onError?: () => void
  style?: StyleProp<ImageStyle> | AnimatedStyle<ImageStyle>
  /** Takes animated styles. */
  isAnimated?: boolean
}
