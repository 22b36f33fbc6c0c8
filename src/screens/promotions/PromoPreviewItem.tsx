/*
 * Draws a promotion as a card with its picture, title and last day, for use both in a list and in
 * a side-by-side strip. A press opens the details and hands the whole promoAction to the route.
 * The place that shows the card sets its width and margins through style.
 */
import {type StyleProp, View, type ViewStyle} from 'react-native'
import {formatDisplayDate, useMakeApiImageUri} from '@/api'
import type {PromoActionItem} from '@/api/schema'
import {Row, TouchableOpacity} from '@/components'
import {useTranslation} from '@/i18n'
import {ImageFitWidth} from '@/primitives/imageFitWidth'
import {useNavigation} from '@/scenes'
import {AppText, brandStyles, createStylesHook, rem} from '@/theme'
import {parseDate} from '@/utils/parseDate'

interface PromoPreviewItemProps {
  promoAction: PromoActionItem
  /**
   * Put after the card's own style and before the brand's, so it overrides the first and yields to
   * the second.
   */
  style?: StyleProp<ViewStyle>
}

/** A promotion among others. */
export function PromoPreviewItem({promoAction, style}: PromoPreviewItemProps) {
  const {imageUrl, description, endDate} = promoAction
  const {t, locale} = useTranslation()
  const styles = useStyles()
  const navigation = useNavigation()
  const uri = useMakeApiImageUri(imageUrl)
  // The locale is set on the date itself, so that it is written in the app's language. When
  // parseDate gives nothing, lastDay is undefined and the badge is left out.
  const lastDay = parseDate(endDate)?.locale(locale)

  // Two layers with the same corners: the inner one clips the picture to them. Clipping on this
  // outer one would, on iOS, also cut off a shadow that comes in through style.
  return (
    <View style={[styles.card, style, brandStyles.home?.promo]}>
      <TouchableOpacity
        onPress={() => navigation.navigate('PromoAction', {promoAction})}
        style={styles.content}
      >
        <ImageFitWidth uri={uri} />
        <View style={styles.texts}>
          {!!description && (
            <AppText type="h4" style={styles.title}>
              {description}
            </AppText>
          )}
          <Row style={styles.foot}>
            <AppText style={styles.more}>{t('Promo.showMore')}</AppText>
            {lastDay && (
              <View style={styles.badge}>
                <AppText style={styles.date}>
                  {t('Promo.until')} {formatDisplayDate(lastDay)}
                </AppText>
              </View>
            )}
          </Row>
        </View>
      </TouchableOpacity>
    </View>
  )
}

/**
 * The dark theme is recognised by the identity of its colors object, so a copy with equal values
 * would get the light background. The least height of title gives a short title as much room as a
 * longer one, which helps neighbouring cards to match.
 */
const useStyles = createStylesHook((colors, _colorsLightTheme, colorsDarkTheme) => ({
  card: {
    borderRadius: rem(8),
    backgroundColor: colors === colorsDarkTheme ? colors.extraLightGrey : colors.extraLightBlue,
  },
  content: {flexGrow: 1, borderRadius: rem(8), overflow: 'hidden'},
  texts: {flexGrow: 1, justifyContent: 'space-between', gap: rem(8), padding: rem(10)},
  title: {minHeight: rem(54)},
  // In larger letters there isn't space for both on one line.
  foot: {flexWrap: 'wrap', gap: rem(4)},
  more: {fontSize: rem(14), color: colors.basedBlue},
  badge: {
    height: rem(22),
    justifyContent: 'center',
    paddingHorizontal: rem(5),
    borderRadius: rem(4),
    backgroundColor: colors.redBrick,
  },
  date: {fontSize: rem(12), lineHeight: rem(16), color: colors.staticWhite},
}))
