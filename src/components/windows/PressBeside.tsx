import type {StyleProp, ViewStyle} from 'react-native'
import {useCommonStyles} from '@/theme'
import {TouchableWithoutFeedback} from '../buttons/touchables'

interface PressBesideProps {
  disabled?: boolean
  onPress?: () => void
  style?: StyleProp<ViewStyle>
}

/** The area behind a window's card. A press there closes the window. */
export const PressBeside = ({style, ...touchableProps}: PressBesideProps) => (
  <TouchableWithoutFeedback
    {...touchableProps}
    accessible={false}
    accessibilityRole="none"
    style={[useCommonStyles().absoluteFill, style]}
  />
)
