import {brandTheme} from '@brand/styles/theme'
import type {ComponentProps, ReactNode} from 'react'
import {type StyleProp, StyleSheet, Text, type TextStyle} from 'react-native'
import type {AnimatedStyle} from 'react-native-reanimated'
import {AnimatedText} from './AnimatedText'
import {fonts} from './fonts'
import {PhoneLinks} from './PhoneLinks'
import {rem} from './scale'
import {createStylesHook} from './stylesHooks'
import {MAX_LETTER_SCALE} from './useLetterScale'

export type TextType = 'h1' | 'h2' | 'h3' | 'h4' | 'body' | 'bodySecondary' | 'caption'

export interface AppTextProps extends Omit<ComponentProps<typeof Text>, 'style'> {
  children?: ReactNode
  style?: StyleProp<TextStyle> | AnimatedStyle<TextStyle>
  /** Takes animated styles. */
  isAnimated?: boolean
  type?: TextType
  /** A lighter h4. */
  isSoft?: boolean
  align?: 'left' | 'center' | 'right'
  /** Its letters grow only so far with the phone's, or words would be broken or cut off. */
  hasLittleSpace?: boolean
  /** Phone numbers in the text call when pressed. The text must be plain then. */
  autoLinkPhone?: boolean
}

const {textTypes} = brandTheme

/** What the text types measure, also for what stands in a text's place. */
export const textStyles = StyleSheet.create({
  h1: {fontSize: rem(24), lineHeight: rem(28), fontFamily: fonts.demiBold, ...textTypes?.h1},
  h2: {fontSize: rem(20), lineHeight: rem(24), fontFamily: fonts.medium, ...textTypes?.h2},
  h3: {fontSize: rem(18), lineHeight: rem(20), fontFamily: fonts.medium, ...textTypes?.h3},
  h4: {fontSize: rem(16), lineHeight: rem(20), fontFamily: fonts.demiBold, ...textTypes?.h4},
  h4_soft: {fontFamily: fonts.regular, ...textTypes?.h4_soft},
  body: {fontSize: rem(16), lineHeight: rem(20), fontFamily: fonts.body, ...textTypes?.body},
  bodySecondary: {
    fontSize: rem(14),
    lineHeight: rem(20),
    fontFamily: fonts.bodySecondary,
    ...textTypes?.bodySecondary,
  },
  caption: {
    fontSize: rem(12),
    lineHeight: rem(18),
    fontFamily: fonts.caption,
    ...textTypes?.caption,
  },
  left: {textAlign: 'left'},
  center: {textAlign: 'center'},
  right: {textAlign: 'right'},
})

export function AppText({
  children,
  type = 'body',
  isSoft = false,
  align = 'left',
  autoLinkPhone = false,
  isAnimated = false,
  hasLittleSpace = false,
  style,
  ...textProps
}: AppTextProps) {
  const colorStyles = useColorStyles()
  const TextElement = isAnimated ? AnimatedText : Text
  const isSecondary = type === 'bodySecondary' || type === 'caption'

  return (
    <TextElement
      maxFontSizeMultiplier={hasLittleSpace ? MAX_LETTER_SCALE : undefined}
      {...textProps}
      style={[
        textStyles[type],
        isSoft && type === 'h4' && textStyles.h4_soft,
        textStyles[align],
        isSecondary ? colorStyles.secondary : colorStyles.primary,
        style as StyleProp<TextStyle>,
      ]}
    >
      {autoLinkPhone ? <PhoneLinks text={String(children ?? '')} /> : children}
    </TextElement>
  )
}

const useColorStyles = createStylesHook(colors => ({
  primary: {color: colors.black},
  secondary: {color: colors.grey},
}))
