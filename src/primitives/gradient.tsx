import {LinearGradient} from 'expo-linear-gradient'
import type {GradientProps} from './gradient.types'

/** An area whose colour changes from one side to the other. */
export const Gradient = (props: GradientProps) => <LinearGradient {...props} />
