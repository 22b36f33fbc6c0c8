import {FlashList} from '@shopify/flash-list'
import Animated from 'react-native-reanimated'

// A file of its own: a page with short lists needs neither of the libraries.
export const AnimatedFlashList = Animated.createAnimatedComponent(FlashList) as typeof FlashList
