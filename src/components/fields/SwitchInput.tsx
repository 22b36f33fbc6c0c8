/*
 * Draws an on/off switch whose position follows `checked` alone. A press doesn't move the circle:
 * it passes the opposite value to `onChange`, and the circle slides once the owner has accepted
 * that value and rendered again.
 */
import {StyleSheet, View, type ViewStyle} from 'react-native'
import Animated from 'react-native-reanimated'
import {reach} from '@/primitives/reach'
import {rem, useTheme} from '@/theme'
import {TouchableOpacity} from '../buttons/touchables'

/**
 * The circle's way follows from these three sizes: before scaling, 42 - 16 - 2 * 3 = 20. Change
 * them here, not in the styles, or the circle stops short of the edge or runs past it.
 */
const WIDTH = rem(42)
const CIRCLE_SIZE = rem(16)
const CIRCLE_MARGIN = rem(3)

export interface SwitchInputProps {
  checked: boolean
  /** Without it the switch only shows the state, and a press goes to the view around it. */
  onChange?: (isChecked: boolean) => void
  /** What it switches. */
  accessibilityLabel?: string
}

/** Shows what its owner says; the owner changes that in `onChange`. */
export function SwitchInput({checked, onChange, accessibilityLabel}: SwitchInputProps) {
  const {colors, colorsLightTheme} = useTheme()

  const track = (
    <View style={[styles.track, {backgroundColor: colorsLightTheme.extraLightBlue}]}>
      <Animated.View
        style={[
          styles.circle,
          sliding,
          {
            backgroundColor: checked ? colors.basedBlue : colors.lightBlue,
            transform: [{translateX: checked ? WIDTH - CIRCLE_SIZE - 2 * CIRCLE_MARGIN : 0}],
          },
        ]}
      />
    </View>
  )
  if (!onChange) return track

  return (
    <TouchableOpacity
      accessibilityRole="switch"
      accessibilityState={{checked}}
      accessibilityLabel={accessibilityLabel}
      onPress={() => onChange(!checked)}
      style={reach(rem(11))}
    >
      {track}
    </TouchableOpacity>
  )
}

/**
 * Reanimated runs this as a CSS transition whenever `transform` changes, so no shared value is
 * needed. The colour isn't listed and changes at once.
 */
const sliding = {transitionProperty: 'transform', transitionDuration: '300ms'} as ViewStyle

const styles = StyleSheet.create({
  track: {width: WIDTH, height: rem(22), borderRadius: rem(11), justifyContent: 'center'},
  circle: {
    width: CIRCLE_SIZE,
    height: CIRCLE_SIZE,
    marginHorizontal: CIRCLE_MARGIN,
    borderRadius: CIRCLE_SIZE / 2,
  },
})
