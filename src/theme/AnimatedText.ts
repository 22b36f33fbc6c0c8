import Animated from 'react-native-reanimated'

// A file of its own: the animation library is loaded with the first text that moves.
export const AnimatedText = Animated.Text
