import {Component, createContext} from 'react'
import {Animated, StyleSheet, View, type ViewProps} from 'react-native'

interface SceneViewProps extends ViewProps {
  /** 0 when another scene or tab covers this one. */
  activityState?: number
}

export const InnerScreen = View

/**
 * Takes the place of the screens package's own view in a browser (see `metro.config.js`). That one
 * takes a covered scene out of the layout: its lists lose their place, and read on as if they had
 * reached their end. The phone keeps both. Remove it when the package does the same here.
 */
export class NativeScreen extends Component<SceneViewProps> {
  render() {
    const {activityState, style, children, pointerEvents, onLayout} = this.props
    const isCovered = activityState === 0
    return (
      <View
        aria-hidden={isCovered}
        onLayout={onLayout}
        style={[style, {pointerEvents}, isCovered && styles.covered]}
      >
        {children}
      </View>
    )
  }
}

const Screen = Animated.createAnimatedComponent(NativeScreen)
export default Screen

export const ScreenContext = createContext(Screen)

const styles = StyleSheet.create({
  // Unlike transparency it keeps focus and screen reader away as well.
  covered: {visibility: 'hidden'} as object,
})
