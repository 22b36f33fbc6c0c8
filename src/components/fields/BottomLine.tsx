/*
 * Draws a thin grey track with a coloured line on it that is scaled between nothing and full
 * width. An error shows the line at full width even when the field isn't active, and its red wins
 * over the blue.
 */
import {StyleSheet, View} from 'react-native'
import Animated from 'react-native-reanimated'
import {useTheme} from '@/theme'

export interface BottomLineProps {
  isActive: boolean
  hasError: boolean
}

/** The underline of a field; the coloured one grows from its middle. */
export function BottomLine({isActive, hasError}: BottomLineProps) {
  const {colors} = useTheme()
  return (
    <View style={{backgroundColor: colors.lightGrey}}>
      <Animated.View
        style={[
          styles.line,
          growing,
          {
            backgroundColor: hasError ? colors.redBrick : colors.basedBlue,
            transform: [{scaleX: isActive || hasError ? 1 : 0}],
          },
        ]}
      />
    </View>
  )
}

/**
 * Only the transform is animated, so a change from blue to red is immediate.
 */
const growing = {
  transitionProperty: 'transform',
  transitionDuration: 200,
  transitionTimingFunction: 'ease-in-out',
} as const

const styles = StyleSheet.create({
  line: {height: 1},
})
