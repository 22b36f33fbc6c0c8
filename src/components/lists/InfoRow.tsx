import type {ReactNode} from 'react'
import {type StyleProp, type TextStyle, View} from 'react-native'
import {useLayout} from '@/hooks/useLayout'
import {AppText, createStylesHook, rem, type TextType, withOpacity} from '@/theme'
import {findLongestWord} from '@/utils/text'
import {TouchableOpacity} from '../buttons/touchables'
import {Row} from '../pages/Row'

/** Keeps the place of a row until its text is known: what lies below must not slip from under a finger. */
export const UNKNOWN_TEXT = '—'

export interface InfoRowProps {
  label?: string
  /** Without it nothing is rendered. */
  text?: string | number | null
  textType?: TextType
  /** Stands right of the text. */
  icon?: ReactNode
  onPress?: () => void
  separator?: boolean
  textStyle?: StyleProp<TextStyle>
  labelStyle?: StyleProp<TextStyle>
}

/** One labelled value of a details screen. */
export function InfoRow({
  label,
  text,
  textType = 'h3',
  icon,
  onPress,
  separator = true,
  textStyle,
  labelStyle,
}: InfoRowProps) {
  const styles = useInfoRowStyles()
  // Where there is no space beside the label, the value stands below.
  const {layout: longestWord, onLayout: onLongestWordLayout} = useLayout()
  if (!text) return null

  const content = (
    <>
      <Row style={styles.row}>
        <AppText style={[styles.label, labelStyle]}>{label}</AppText>
        <AppText
          aria-hidden
          type={textType}
          onLayout={onLongestWordLayout}
          style={[textStyle, styles.longestWord, !!icon && styles.besideIcon]}
        >
          {findLongestWord(String(text))}
        </AppText>
        <View style={[styles.value, {minWidth: longestWord.width}]}>
          <AppText type={textType} align="right" style={[textStyle, styles.text]}>
            {text}
          </AppText>
          {icon && <View style={styles.icon}>{icon}</View>}
        </View>
      </Row>
      {separator && <View style={styles.separator} />}
    </>
  )

  return onPress ? (
    <TouchableOpacity onPress={onPress} style={styles.container}>
      {content}
    </TouchableOpacity>
  ) : (
    <View style={styles.container}>{content}</View>
  )
}

export const useInfoRowStyles = createStylesHook(colors => ({
  container: {width: '100%'},
  row: {flexWrap: 'wrap', columnGap: rem(16), marginVertical: rem(16)},
  label: {maxWidth: '100%', color: colors.grey},
  value: {flex: 1, flexDirection: 'row', alignItems: 'center'},
  longestWord: {position: 'absolute', maxWidth: '100%', opacity: 0},
  // An avatar and its distance.
  besideIcon: {paddingRight: rem(44)},
  text: {flex: 1},
  icon: {marginLeft: rem(12)},
  separator: {height: rem(1), backgroundColor: colors.line ?? withOpacity(colors.grey, 60)},
}))
