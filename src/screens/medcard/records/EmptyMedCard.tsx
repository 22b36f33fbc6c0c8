/*
 * Tells a patient whose card has no records yet that it is ready, and leads to booking a visit.
 * The page scrolls even though it is short, so that it can still be pulled to refresh.
 */
import type {ReactElement} from 'react'
import {StyleSheet, View} from 'react-native'
import {successTickSvg} from '@/assets/illustrations'
import {
  Drawing,
  GradientButton,
  type RefreshControlProps,
  VirtualizedScrollView,
} from '@/components'
import {useTranslation} from '@/i18n'
import {useNavigation} from '@/scenes'
import {AppText, rem, theme} from '@/theme'

/** The card is there, and waits for its first record. */
export function EmptyMedCard({
  refreshControl,
}: {
  /**
   * Made by the caller, which owns the refreshing and its state; this page just hands it to the
   * scroll view.
   */
  refreshControl: ReactElement<RefreshControlProps>
}) {
  const {t} = useTranslation()
  const navigation = useNavigation()
  return (
    <VirtualizedScrollView refreshControl={refreshControl} contentContainerStyle={styles.page}>
      <View style={styles.message}>
        <Drawing xml={successTickSvg} width={rem(90)} height={rem(90)} />
        <AppText type="h2" align="center" role="heading">
          {t('MedCard.emptyScreen.title')}
        </AppText>
        <AppText align="center">{t('MedCard.emptyScreen.text')}</AppText>
      </View>
      <GradientButton onPress={() => navigation.navigate('NewVisitMenu')}>
        {t('MedCard.emptyScreen.makeAppointmentButton')}
      </GradientButton>
    </VirtualizedScrollView>
  )
}

/**
 * The page grows to at least the height of the screen, and the message takes what the button
 * leaves. So the text stands in the middle and the button at the bottom, while larger text makes
 * the page scroll.
 */
const styles = StyleSheet.create({
  page: {flexGrow: 1, padding: theme.screenHSpace},
  message: {flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: rem(16)},
})
