/*
 * Shows one promotion in full, with a button for its terms when it has an address for them. The
 * route's promoAction gives just its id; what is drawn and reported to analytics is the record
 * loaded by that id. Until there is one, ContentState stands in for the page.
 */
import {useEffect} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import {useMakeApiImageUri, usePromoActions} from '@/api'
import {ContentState, GradientButton} from '@/components'
import {useTranslation} from '@/i18n'
import {ImageFitWidth} from '@/primitives/imageFitWidth'
import {useRoute} from '@/scenes'
import {AppText, rem, theme, useTheme} from '@/theme'
import {AnalyticEventName, analytics} from '@/utils/analytics'
import {openAddress} from '@/utils/openAddress'

export function PromoActionDetailScreen() {
  const {t} = useTranslation()
  const {colors} = useTheme()
  const {id} = useRoute<'PromoAction'>().params.promoAction
  const {data, isLoading, error, refetch} = usePromoActions(id)
  // The answer is a list even for one id. An empty one leaves promoAction undefined, which leads
  // to the "not found" text.
  const promoAction = data?.[0]
  const uri = useMakeApiImageUri(promoAction?.imageUrl)

  // Stands above the early return, as hooks must run in the same order on each render, and so has
  // to wait for the promotion itself.
  useEffect(() => {
    if (!promoAction) return
    const attributes = {id: promoAction.id, title: promoAction.description}
    analytics.reportEvent({name: AnalyticEventName.Promo, attributes})
  }, [promoAction])

  if (!promoAction) {
    // An empty list still counts as data, so a refetch that fails after it keeps the "not found"
    // text and doesn't turn it into an error.
    return (
      <ContentState
        isEmpty
        isLoading={isLoading}
        error={data ? undefined : error}
        onRetry={refetch}
        emptyText={t('Promo.notFound')}
      />
    )
  }
  const {description, text, url} = promoAction

  return (
    <ScrollView contentContainerStyle={styles.page}>
      <ImageFitWidth uri={uri} />
      <View style={styles.content}>
        <AppText type="h1" role="heading" style={styles.title}>
          {description}
        </AppText>
        <AppText style={[styles.text, {color: colors.grey}]}>{text}</AppText>
      </View>
      {!!url && (
        <View style={styles.button}>
          <GradientButton onPress={() => openAddress(url)}>
            {t('Promo.showDetailTerms')}
          </GradientButton>
        </View>
      )}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  page: {flexGrow: 1, paddingBottom: rem(16)},
  content: {
    flexGrow: 1,
    paddingVertical: rem(8),
    paddingHorizontal: theme.screenHSpace,
    paddingBottom: rem(45),
  },
  title: {marginTop: rem(20), marginBottom: rem(16)},
  text: {lineHeight: rem(20)},
  button: {paddingVertical: rem(8), paddingHorizontal: theme.screenHSpace},
})
