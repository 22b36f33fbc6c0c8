import {useState} from 'react'
import {type StyleProp, StyleSheet, type TextStyle, View} from 'react-native'
import {AppText, type AppTextProps} from '@/theme'

export interface ClippedTextProps extends Omit<AppTextProps, 'style'> {
  style?: StyleProp<TextStyle>
  /** Shows the whole text. */
  isOpen: boolean
  /** Told whether there is more than `numberOfLines` show. */
  onMeasure: (isClipped: boolean) => void
}

/** A text that tells whether it was cut. A browser doesn't count lines, so a hidden copy is measured. */
export function ClippedText({isOpen, onMeasure, numberOfLines, ...textProps}: ClippedTextProps) {
  const [visibleHeight, setVisibleHeight] = useState(0)

  return (
    <View>
      <AppText
        {...textProps}
        numberOfLines={isOpen ? undefined : numberOfLines}
        ellipsizeMode="tail"
        onLayout={({nativeEvent}) => setVisibleHeight(nativeEvent.layout.height)}
      />
      {!isOpen && visibleHeight > 0 && (
        <AppText
          {...textProps}
          aria-hidden
          onLayout={({nativeEvent}) => onMeasure(nativeEvent.layout.height > visibleHeight + 1)}
          style={[textProps.style, styles.copy]}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  copy: {position: 'absolute', top: 0, right: 0, left: 0, opacity: 0, pointerEvents: 'none'},
})
