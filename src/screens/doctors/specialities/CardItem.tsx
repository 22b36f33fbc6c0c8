/*
 * Lays out a card as one pressable row: a round picture, a title with an optional description, and
 * an arrow on request. It keeps no state, and the list of specialities uses it for its entries
 * unless it is compact.
 */
import {View} from 'react-native'
import {Avatar, RectButton} from '@/components'
import {AppText, borderRadius, createStylesHook, getCardBackground, rem, TavIcon} from '@/theme'

/** The diameter of the picture. */
export const IMAGE_SIZE = rem(62)

interface CardItemProps {
  title: string
  /**
   * An empty string counts as none, so no blank line or gap is left under the title.
   */
  description?: string
  /** The picture's path on the server. */
  image?: string
  /**
   * Handed on to Avatar as it is. If left out it stays undefined, unlike withArrow, which falls
   * back to false.
   */
  withAppCode?: boolean
  withArrow?: boolean
  onPress?: () => void
}

/** One entry of a list whose entries need a picture and a few words. */
export function CardItem({
  title,
  description,
  image,
  withAppCode,
  withArrow = false,
  onPress,
}: CardItemProps) {
  const styles = useStyles()
  return (
    <View style={styles.card}>
      <RectButton onPress={onPress} style={styles.row}>
        <Avatar url={image} withAppCode={withAppCode} style={styles.image} />
        <View style={styles.texts}>
          <AppText type="h4" maxFontSizeMultiplier={1.3}>
            {title}
          </AppText>
          {!!description && (
            <AppText type="bodySecondary" maxFontSizeMultiplier={1.3}>
              {description}
            </AppText>
          )}
        </View>
        {withArrow && <TavIcon name="arrowRightSharp" style={styles.arrow} />}
      </RectButton>
    </View>
  )
}

/**
 * The texts take all the width between picture and arrow, which keeps the arrow at the end even
 * beside a short title. The row repeats the card's radius, so the pressable area has the same
 * corners.
 */
const useStyles = createStylesHook((colors, colorsLightTheme) => ({
  card: {
    ...getCardBackground(colors),
    borderRadius: borderRadius.card,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(12),
    padding: rem(12),
    borderRadius: borderRadius.card,
  },
  image: {width: IMAGE_SIZE, height: IMAGE_SIZE, borderRadius: IMAGE_SIZE / 2},
  texts: {flex: 1, gap: rem(4)},
  arrow: {fontSize: rem(14), color: colorsLightTheme.lightGrey},
}))
