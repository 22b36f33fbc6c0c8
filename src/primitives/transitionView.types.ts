import type {StyleProp, ViewProps, ViewStyle} from 'react-native'

type Several<Value> = Value | Value[]

/** Times are milliseconds. */
export interface Transition {
  transitionProperty?: Several<keyof ViewStyle>
  transitionDuration?: Several<number>
  transitionDelay?: Several<number>
  transitionTimingFunction?: 'linear' | 'ease' | 'ease-in' | 'ease-out' | 'ease-in-out'
}

export interface TransitionViewProps extends Omit<ViewProps, 'style'> {
  style: StyleProp<ViewStyle>
  transition: Transition
}
