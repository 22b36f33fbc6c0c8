// Ready before the first screen is rendered.
import 'react-native-gesture-handler'

/** The gesture system reaches as far as this view. */
export {GestureHandlerRootView as GestureRoot} from 'react-native-gesture-handler'
