import Animated from 'react-native-reanimated'

/** A scroll view whose position can drive animations. */
export const VirtualizedScrollView = Animated.ScrollView
