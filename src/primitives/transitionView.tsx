import Animated from 'react-native-reanimated'
import type {TransitionViewProps} from './transitionView.types'

/** A view that slides, grows or fades when its style changes. */
export const TransitionView = ({style, transition, ...viewProps}: TransitionViewProps) => (
  <Animated.View {...viewProps} style={[style, transition]} />
)
