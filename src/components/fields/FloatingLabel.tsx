import type {ReactNode} from 'react'
import {type StyleProp, StyleSheet, type TextStyle, View} from 'react-native'
import Animated, {type CSSTransitionProperties} from 'react-native-reanimated'
import {fonts, rem, useTheme} from '@/theme'

export interface FloatingLabelProps {
  children: ReactNode
  text?: string
  /** The label stands above the field's text, else in its place. */
  isActive: boolean
  hasError?: boolean
  textStyle?: StyleProp<TextStyle>
}

/** A label that moves up to leave space for the text of its field. */
export function FloatingLabel({
  children,
  text,
  isActive,
  hasError = false,
  textStyle,
}: FloatingLabelProps) {
  const {colors, colorsLightTheme} = useTheme()

  return (
    <View style={styles.area}>
      {children}
      <View style={styles.labelArea}>
        {/* Screen readers hear it as the field's own name. */}
        <Animated.Text
          numberOfLines={1}
          aria-hidden
          style={[
            styles.label,
            moving,
            isActive
              ? {transform: [{translateY: 0}], fontSize: rem(12), color: colorsLightTheme.lightGrey}
              : {transform: [{translateY: TEXT_LINE_TOP}], fontSize: rem(16), color: colors.grey},
            hasError && {color: colors.redBrick},
            textStyle,
          ]}
        >
          {text}
        </Animated.Text>
      </View>
    </View>
  )
}

const LABEL_HEIGHT = rem(20)
/** Where the first line of text begins in the fields under the label. */
const TEXT_LINE_TOP = LABEL_HEIGHT + rem(5)

const moving: CSSTransitionProperties<TextStyle> = {
  transitionProperty: ['transform', 'fontSize', 'color'],
  transitionDuration: 200,
  transitionTimingFunction: 'ease-in-out',
}

const styles = StyleSheet.create({
  area: {paddingTop: LABEL_HEIGHT},
  labelArea: {position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none'},
  label: {fontFamily: fonts.medium, lineHeight: LABEL_HEIGHT},
})
