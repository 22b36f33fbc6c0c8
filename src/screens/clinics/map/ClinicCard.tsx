/*
 * Shows a clinic chosen on the map, with a button to its specialities and another that opens links
 * for the route. The first action is left to the owner, which has to close its own sheet before it
 * moves on. The route links open in a second sheet that belongs to the card.
 */
import {StyleSheet, View} from 'react-native'
import type {ClinicFilial} from '@/api/schema'
import {GradientButton, ModalSheet, TextButton, useModal} from '@/components'
import {useTranslation} from '@/i18n'
import {rem, theme} from '@/theme'
import {ClinicRow} from '../ClinicRow'
import {extractClinicCoordinates} from './coordinates'
import {RouteLinks} from './RouteLinks'

/** What a marker stands for, and where to go from there. */
export function ClinicCard({
  clinic,
  onSpecsPress,
}: {
  clinic: ClinicFilial
  onSpecsPress: () => void
}) {
  const {t} = useTranslation()
  const {modalId, showModal} = useModal()
  // Without coordinates the route sheet stays empty. On the map this does not arise, because
  // ClinicsMap makes markers only for clinics that have a point.
  const point = extractClinicCoordinates(clinic)
  return (
    <View style={styles.card}>
      <ClinicRow clinic={clinic} addressType="caption" />
      <GradientButton onPress={onSpecsPress}>{t('ClinicsMap.specsText')}</GradientButton>
      <TextButton onPress={showModal}>{t('ClinicsMap.routeText')}</TextButton>
      <ModalSheet id={modalId}>
        {point && <RouteLinks title={clinic.title ?? ''} {...point} />}
      </ModalSheet>
    </View>
  )
}

const styles = StyleSheet.create({
  card: {gap: rem(12), padding: theme.screenHSpace},
})
