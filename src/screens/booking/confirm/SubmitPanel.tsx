import type {ReactNode} from 'react'
import {View} from 'react-native'
import {borderRadius, createStylesHook, rem} from '@/theme'

interface SubmitPanelProps {
  children: ReactNode
  /** What lies under the panel needs as much space at its end. */
  onMeasure: (height: number) => void
}

/** Keeps the form's buttons in sight, over the form. */
export function SubmitPanel({children, onMeasure}: SubmitPanelProps) {
  const styles = useStyles()
  return (
    <View onLayout={({nativeEvent}) => onMeasure(nativeEvent.layout.height)} style={styles.panel}>
      {children}
    </View>
  )
}

const useStyles = createStylesHook(colors => ({
  // Most phones can't blur what lies beneath, and half a blur leaves it readable behind the buttons.
  panel: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: 'center',
    gap: rem(13),
    padding: rem(16),
    paddingBottom: rem(20),
    borderTopLeftRadius: borderRadius.modal,
    borderTopRightRadius: borderRadius.modal,
    backgroundColor: colors.white,
    boxShadow: '0 -2px 16px rgba(0, 0, 0, 0.12)',
  },
}))
