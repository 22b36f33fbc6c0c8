/*
 * Renders a checkbox with its text beside it. The component keeps no state: a press on the box or
 * the label reports the opposite of `value`, and the tick changes once the caller passes the new
 * value back. The label and the children share one text, but only the label part carries the press
 * handler.
 */
import {type ReactNode, type Ref, useId} from 'react'
import {type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle} from 'react-native'
import {reach} from '@/primitives/reach'
import {AppText, rem, TavIcon, useTheme} from '@/theme'
import {TouchableOpacity} from '../buttons/touchables'
import {Row} from '../pages/Row'

export interface CheckBoxProps {
  ref?: Ref<View>
  label?: string
  /** Follows the label in the same text. It may hold links, so a press on it doesn't tick the box. */
  children?: ReactNode
  value: boolean
  onValueChange: (isChecked: boolean) => void
  /** The colour of the box. */
  color?: string
  disabled?: boolean
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
}

export function CheckBox({
  ref,
  label,
  children,
  value,
  onValueChange,
  color,
  disabled = false,
  style,
  textStyle,
}: CheckBoxProps) {
  const {colors} = useTheme()
  // Ties the box to its text for screen readers. The id is unique to each instance, so several
  // checkboxes on a screen don't take each other's names.
  const textId = useId()
  const boxColor = color ?? colors.basedBlue
  const toggle = () => onValueChange(!value)

  return (
    <Row alignItems="flex-start" justifyContent="flex-start" style={style}>
      <TouchableOpacity
        ref={ref}
        accessibilityRole="checkbox"
        accessibilityState={{checked: value}}
        accessibilityLabelledBy={textId}
        disabled={disabled}
        onPress={toggle}
        style={styles.touchable}
      >
        <View style={[styles.box, {borderColor: boxColor}, value && {backgroundColor: boxColor}]}>
          {value && <TavIcon name="check" size={rem(10)} color={colors.white} />}
        </View>
      </TouchableOpacity>
      <View nativeID={textId} style={styles.text}>
        {label ? (
          <AppText style={textStyle}>
            <AppText style={textStyle} onPress={disabled ? undefined : toggle}>
              {label}
            </AppText>
            {children}
          </AppText>
        ) : (
          children
        )}
      </View>
    </Row>
  )
}

/**
 * Not scaled by `rem`, so the margins below must subtract this same plain number.
 */
const REACH = 24

/**
 * The negative margins take back the room that the reach adds around the box. If `rem(16)` is 16,
 * the right margin is 16 - 24 = -8. They follow the spread, so they win over margins of the same
 * name in it.
 */
const styles = StyleSheet.create({
  touchable: {...reach(REACH), marginTop: rem(2) - REACH, marginRight: rem(16) - REACH},
  box: {
    width: rem(16),
    height: rem(16),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: rem(3),
  },
  text: {flexShrink: 1},
})
