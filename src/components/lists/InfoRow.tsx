import type {ReactNode} from 'react'
import {type StyleProp, type TextStyle, View} from 'react-native'
import {AppText, createStylesHook, rem, type TextType, withOpacity} from '@/theme'
import {TouchableOpacity} from '../buttons/touchables'
import {Row} from '../pages/Row'

export interface InfoRowProps {
  label?: string
  /** Without it nothing is drawn. */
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
  if (!text) return null

  const content = (
    <>
      <Row style={styles.row}>
        <AppText style={[styles.label, labelStyle]}>{label}</AppText>
        <View style={styles.valueColumn}>
          <AppText type={textType} align="right" style={textStyle}>
            {text}
          </AppText>
        </View>
        {icon && <View style={styles.icon}>{icon}</View>}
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
  row: {marginVertical: rem(16)},
  // Else a long one would push the text out. The longest word just fits on a small phone in large letters.
  label: {maxWidth: '55%', color: colors.grey},
  valueColumn: {flex: 1, alignItems: 'flex-end', marginLeft: rem(16)},
  icon: {marginLeft: rem(12)},
  separator: {height: rem(1), backgroundColor: withOpacity(colors.grey, 60)},
}))
