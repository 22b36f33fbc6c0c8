/*
 * Fills its parent and keeps padding on each side, as a plain view or, with `scrollable`, as a
 * scroll view that takes the same props.
 */
import {ScrollView, type ScrollViewProps, StyleSheet, View} from 'react-native'
import {rem} from '@/theme'

export interface ScreenContainerProps extends ScrollViewProps {
  scrollable?: boolean
}

/** The padded body of a screen. */
export function ScreenContainer({scrollable = false, style, ...viewProps}: ScreenContainerProps) {
  const Container = scrollable ? ScrollView : View
  return <Container {...viewProps} style={[styles.container, style]} />
}

const styles = StyleSheet.create({
  container: {flex: 1, padding: rem(16)},
})
