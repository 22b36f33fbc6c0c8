import {BlurView} from 'expo-blur'
import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {rem, useTheme, withOpacity} from '@/theme'

interface SubmitPanelProps {
  children: ReactNode
  /** What lies under it needs as much room at its end. */
  onMeasure: (height: number) => void
}

/** Keeps the form's buttons in sight, over the form. */
export function SubmitPanel({children, onMeasure}: SubmitPanelProps) {
  const {isDark, colors} = useTheme()
  return (
    <BlurView
      intensity={50}
      tint={isDark ? 'dark' : 'default'}
      onLayout={({nativeEvent}) => onMeasure(nativeEvent.layout.height)}
      style={styles.panel}
    >
      {/* The blur alone would leave large letters readable behind the buttons. */}
      <View style={[styles.content, {backgroundColor: withOpacity(colors.white, 75)}]}>
        {children}
      </View>
    </BlurView>
  )
}

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    borderTopLeftRadius: rem(16),
    borderTopRightRadius: rem(16),
    overflow: 'hidden',
  },
  content: {alignItems: 'center', gap: rem(13), padding: rem(16), paddingBottom: rem(20)},
})
