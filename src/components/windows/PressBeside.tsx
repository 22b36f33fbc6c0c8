import type {StyleProp, ViewStyle} from 'react-native'
import {useCommonStyles} from '@/theme'
import {PressShield} from '../buttons/PressShield'
import {TouchableWithoutFeedback} from '../buttons/touchables'

interface PressBesideProps {
  /** Another value is another window: the second tap of a double one doesn't put it away either. */
  of?: string | number
  disabled?: boolean
  onPress?: () => void
  style?: StyleProp<ViewStyle>
}

/** What lies behind a window's card: a press there puts the window away. */
export function PressBeside({of, style, ...touchableProps}: PressBesideProps) {
  const {absoluteFill, fill} = useCommonStyles()
  return (
    <PressShield of={of} style={[absoluteFill, style]}>
      <TouchableWithoutFeedback
        {...touchableProps}
        accessible={false}
        accessibilityRole="none"
        style={fill}
      />
    </PressShield>
  )
}
