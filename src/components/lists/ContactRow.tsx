import type {ReactNode} from 'react'
import {type StyleProp, type TextStyle, View, type ViewStyle} from 'react-native'
import {AppText, type AppTextProps, createStylesHook, type IconName, rem, TavIcon} from '@/theme'
import {RectButton} from '../buttons/touchables'
import {Drawing} from '../signs/Drawing'

export interface ContactRowProps {
  text?: string | null
  /** Stands in place of an empty text. */
  children?: ReactNode
  icon?: IconName
  /** In place of the icon. */
  sign?: ReactNode
  /** An SVG drawing, in its own colours, where the icon font has no such sign. */
  xml?: string
  onPress?: () => void
  accessibilityLabel?: string
  style?: StyleProp<ViewStyle>
  iconStyle?: StyleProp<TextStyle>
  iconContainerStyle?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  /** More settings of the text, such as a limit of its lines. */
  textProps?: AppTextProps
}

/** An icon and a text beside it: an address, a time, a way to reach somebody. */
export function ContactRow({
  text,
  children,
  icon,
  sign,
  xml,
  onPress,
  accessibilityLabel,
  style,
  iconStyle,
  iconContainerStyle,
  textStyle,
  textProps,
}: ContactRowProps) {
  const styles = useStyles()

  const row = (
    <View style={[styles.row, style]}>
      <View style={[styles.iconContainer, iconContainerStyle]}>
        {sign ??
          (icon ? (
            <TavIcon name={icon} style={[styles.icon, iconStyle]} />
          ) : (
            !!xml && <Drawing xml={xml} />
          ))}
      </View>
      <AppText {...textProps} type="bodySecondary" style={[styles.text, textStyle]}>
        {text || children}
      </AppText>
    </View>
  )
  if (!onPress) return row
  return (
    <RectButton accessibilityLabel={accessibilityLabel} onPress={onPress}>
      {row}
    </RectButton>
  )
}

const useStyles = createStylesHook(colors => ({
  row: {flexDirection: 'row', alignItems: 'center', width: '100%', paddingVertical: rem(6)},
  iconContainer: {
    alignItems: 'center',
    justifyContent: 'center',
    width: rem(24),
    height: rem(16),
    marginRight: rem(10),
  },
  icon: {color: colors.basedBlue, fontSize: rem(16)},
  text: {flex: 1},
}))
