/*
 * Turns markdown into native views with the fonts and colours of the theme. The package parses the
 * text and draws most of it. This code supplies the styles, replaces the drawing of pictures, and
 * takes over link presses, which go to the caller's handler or else to `openAddress`. A picture
 * keeps its own state, because its size is known only once it has loaded and it may fail to load.
 */
import MarkdownView, {type RenderRules} from '@ronradtke/react-native-markdown-display'
import {type ComponentProps, useState} from 'react'
import {type StyleProp, type TextStyle, View, type ViewStyle} from 'react-native'
import {Image} from '@/primitives/image'
import {AppText, createStylesHookRaw, fonts, rem, textStyles} from '@/theme'
import {openAddress} from '@/utils/openAddress'

export interface MarkdownProps {
  text: string
  /** Told the address of a pressed link, which `openAddress` opens without it. */
  onLinkPress?: (address: string) => void
  style?: StyleProp<ViewStyle>
}

/** In a file of its own, so that its code is loaded with the first text. HTML in it stays text. */
export default function MarkdownText({text, onLinkPress = openAddress, style}: MarkdownProps) {
  const styles = useStyles()

  // Every pressed link passes through here, so a caller's `onLinkPress` replaces `openAddress` and
  // doesn't run in addition to it.
  const openLink = (address: string) => {
    onLinkPress(address)
    // Or the package would open whatever the text names.
    return false
  }

  return (
    <View style={style}>
      <MarkdownView style={styles} rules={rules} onLinkPress={openLink} textcomponent={AppText}>
        {text}
      </MarkdownView>
    </View>
  )
}

/**
 * Stands outside the component, so the package gets the same object on every render. Only pictures
 * are listed, as the other rules stay those of the package.
 */
const rules: RenderRules = {
  image: ({key, attributes}) => (
    <Picture key={key} address={attributes.src ?? ''} description={attributes.alt} />
  ),
}

/**
 * Takes its shape from the loaded file: 600 by 300 gives a ratio of 2 and a width of at most 600,
 * so a small picture isn't blown up. If the file reports 0 by 0, the division gives NaN, the ratio
 * stays 2 and the width has no limit.
 */
function Picture({address, description}: {address: string; description?: string}) {
  // Until the picture is there, its place is as wide as the text.
  const [size, setSize] = useState<{aspectRatio: number; maxWidth?: number}>({aspectRatio: 2})
  const [isMissing, setIsMissing] = useState(false)
  // A picture that failed leaves its description as a caption, or nothing at all if it has none.
  if (isMissing) return description ? <AppText type="caption">{description}</AppText> : null
  return (
    <Image
      source={{uri: address}}
      accessibilityLabel={description}
      contentFit="contain"
      onLoad={({source: {width, height}}) =>
        setSize({aspectRatio: width / height || 2, maxWidth: width || undefined})
      }
      onError={() => setIsMissing(true)}
      style={{width: '100%', ...size}}
    />
  )
}

/**
 * Takes over only the font fields of a theme style, so whatever else that style sets stays out of
 * the headings.
 */
const toHeading = ({fontSize, lineHeight, fontFamily}: TextStyle) => ({
  fontSize,
  lineHeight,
  fontFamily,
  marginTop: rem(4),
  marginBottom: rem(8),
})

/**
 * The keys are the package's names for the parts of a text. Headings from the third level down
 * look alike. Strong text gets its weight from the font family, which is why `fontWeight` is put
 * back to normal.
 */
const useStyles = createStylesHookRaw((colors): ComponentProps<typeof MarkdownView>['style'] => ({
  heading1: toHeading(textStyles.h2),
  heading2: toHeading(textStyles.h3),
  heading3: toHeading(textStyles.h4),
  heading4: toHeading(textStyles.h4),
  heading5: toHeading(textStyles.h4),
  heading6: toHeading(textStyles.h4),
  strong: {fontFamily: fonts.demiBold, fontWeight: 'normal'},
  link: {marginBottom: 0, color: colors.basedBlue, textDecorationLine: 'underline'},
  paragraph: {marginTop: 0, marginBottom: rem(12)},
  hr: {marginVertical: rem(12), backgroundColor: colors.lightGrey},
  list_item: {marginBottom: rem(6)},
  blockquote: {
    marginLeft: 0,
    marginBottom: rem(12),
    paddingTop: rem(12),
    backgroundColor: colors.extraLightGrey,
    borderColor: colors.lightGrey,
  },
  code_inline: {backgroundColor: colors.extraLightGrey, borderWidth: 0, padding: 0},
  table: {borderColor: colors.lightGrey},
  tr: {borderColor: colors.lightGrey},
}))
