import {Image} from 'expo-image'
import Animated from 'react-native-reanimated'

// A file of its own: the animation library is loaded with the first picture that moves.
export const AnimatedImage = Animated.createAnimatedComponent(Image)
