/*
 * Draws a row of dots whose colours follow the scroll position of a pager. The shared value is
 * read inside the animated style, so the dots change without React rendering again. For a single
 * person no dots are drawn, but the row keeps its minimum height.
 */
import {StyleSheet, View} from 'react-native'
import Animated, {
  interpolateColor,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated'
import {rem, useTheme} from '@/theme'

interface MarkersProps {
  scrollX: SharedValue<number>
  pageWidth: number
  total: number
}

/** A dot for each person. */
export const Markers = ({scrollX, pageWidth, total}: MarkersProps) => (
  <View aria-hidden style={styles.row}>
    {total > 1 &&
      Array.from({length: total}, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place.
        <Marker key={index} index={index} scrollX={scrollX} pageWidth={pageWidth} />
      ))}
  </View>
)

function Marker({index, scrollX, pageWidth}: Omit<MarkersProps, 'total'> & {index: number}) {
  const {colors} = useTheme()
  const {lightBlue, basedBlue} = colors
  // At scrollX 540 and pageWidth 360 the position is 1.5, so dots 1 and 2 are both halfway between
  // the colours and dot 0 stays lightBlue.
  const colorStyle = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(
      scrollX.get() / pageWidth,
      [index - 1, index, index + 1],
      [lightBlue, basedBlue, lightBlue],
    ),
  }))
  return <Animated.View style={[styles.dot, colorStyle]} />
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'center',
    minHeight: rem(6),
    marginBottom: rem(10),
  },
  dot: {width: rem(6), height: rem(6), marginHorizontal: rem(3), borderRadius: rem(3)},
})
