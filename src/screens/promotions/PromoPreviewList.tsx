/*
 * Shows the promotions as a strip that snaps from card to card, under a head that opens the full
 * list. While they load, or when loading fails, data falls back to an empty list and nothing is
 * drawn, just as when there are none.
 */
import {useWindowDimensions, View} from 'react-native'
import {usePromoActions} from '@/api'
import {CardStrip, ContentHead} from '@/components'
import {useTranslation} from '@/i18n'
import {useNavigation} from '@/scenes'
import {createStylesHook, getCardBackground, rem, theme} from '@/theme'
import {PromoPreviewItem} from './PromoPreviewItem'

/** The clinic's promotions side by side; nothing while there are none. */
export function PromoPreviewList() {
  const {t} = useTranslation()
  const styles = useStyles()
  const navigation = useNavigation()
  const {width} = useWindowDimensions()
  // Less than the screen, so that the next card peeks in: a window 400 wide gives cards of 320.
  const cardWidth = width * 0.8
  const {data: promoActions = []} = usePromoActions()
  if (!promoActions.length) return null

  return (
    <View>
      <View style={styles.head}>
        <ContentHead
          title={t('Promo.title')}
          onPressAll={() => navigation.navigate('PromoActions')}
        />
      </View>
      <CardStrip snapTo={cardWidth} contentContainerStyle={styles.content}>
        {promoActions.map((promoAction, index) => (
          <PromoPreviewItem
            key={promoAction.id}
            promoAction={promoAction}
            style={[styles.card, {width: cardWidth}, index > 0 && styles.next]}
          />
        ))}
      </CardStrip>
    </View>
  )
}

/**
 * A card's side margin of 4 makes up for the 4 taken from the content's padding, so the first card
 * lines up with the head. From the second card on, next replaces the left margin, and the gap
 * becomes 4 + 10 = 14.
 */
const useStyles = createStylesHook(colors => ({
  head: {paddingTop: rem(8), paddingHorizontal: theme.screenHSpace},
  content: {paddingVertical: rem(8), paddingHorizontal: theme.screenHSpace - rem(4)},
  card: {
    marginHorizontal: rem(4),
    marginBottom: rem(10),
    ...getCardBackground(colors, 4),
  },
  next: {marginLeft: rem(10)},
}))
