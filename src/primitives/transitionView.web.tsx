import {View, type ViewStyle} from 'react-native'
import type {Transition, TransitionViewProps} from './transitionView.types'

/** The browser has transitions of its own. The animation library would be a tenth of the start. */
export const TransitionView = ({style, transition, ...viewProps}: TransitionViewProps) => (
  <View {...viewProps} style={[style, toCss(transition)]} />
)

const list = <Value,>(values: Value | Value[] = [], toText: (value: Value) => string) =>
  [values]
    .flat()
    .map(value => toText(value as Value))
    .join()

const toHyphens = (name: string) => name.replace(/[A-Z]/g, letter => `-${letter.toLowerCase()}`)
const toTime = (milliseconds: number) => `${milliseconds}ms`

const toCss = ({
  transitionProperty,
  transitionDuration,
  transitionDelay = 0,
  transitionTimingFunction,
}: Transition) =>
  ({
    transitionProperty: list(transitionProperty, toHyphens),
    transitionDuration: list(transitionDuration, toTime),
    transitionDelay: list(transitionDelay, toTime),
    transitionTimingFunction,
  }) as ViewStyle
