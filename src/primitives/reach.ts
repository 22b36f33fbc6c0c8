import type {ViewStyle} from 'react-native'

/**
 * Space for a finger around a small button that doesn't move its neighbours. On a phone the first tiny
 * move of a finger loses what `hitSlop` adds beyond 8 points.
 */
export const reach = (distance: number): ViewStyle => ({
  padding: distance,
  // In a browser one `margin` for all sides would win over the button's own `marginRight`.
  marginTop: -distance,
  marginRight: -distance,
  marginBottom: -distance,
  marginLeft: -distance,
})
