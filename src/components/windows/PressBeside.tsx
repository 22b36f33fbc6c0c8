import type {StyleProp, ViewStyle} from 'react-native'
import {DOUBLE_TAP} from '@/config/doubleTap'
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
  // Nobody takes the press for unheard who sees the window come, so a double tap's time is enough.
  return (
    <PressShield of={of} time={DOUBLE_TAP} style={[absoluteFill, style]}>
      <TouchableWithoutFeedback
        {...touchableProps}
        accessible={false}
        accessibilityRole="none"
        style={fill}
      />
    </PressShield>
  )
}
