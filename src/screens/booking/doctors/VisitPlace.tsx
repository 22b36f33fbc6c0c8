import {View} from 'react-native'
import {useAppInfo} from '@/api'
import type {ClinicFilial, VisitKind} from '@/api/schema'
import {Row, TouchableOpacity} from '@/components'
import {useTranslation} from '@/i18n'
import {useNavigation} from '@/scenes'
import {AppText, rem, TavIcon, useWordWidth} from '@/theme'
import {useBookingItemStyles} from './useBookingItemStyles'

interface VisitPlaceProps {
  visitKind: VisitKind
  clinic?: ClinicFilial
}

/** Where a visit takes place, and what it costs. */
export function VisitPlace({visitKind, clinic}: VisitPlaceProps) {
  const styles = useBookingItemStyles()
  const minWidth = useWordWidth()
  return (
    <View style={styles.place}>
      <Row style={styles.nameRow}>
        <AppText type="h4" style={[styles.name, {minWidth}]}>
          {clinic?.title}
        </AppText>
        <Price visitKind={visitKind} />
      </Row>
      {clinic?.title && clinic.address && <Address clinic={clinic} />}
    </View>
  )
}

function Price({visitKind: {price}}: {visitKind: VisitKind}) {
  const {t, toCurrency} = useTranslation()
  const {appInfo} = useAppInfo()
  const styles = useBookingItemStyles()
  if (!appInfo?.showVisitPrice || !price) return null

  const value = `${toCurrency(price, {precision: 0})} ₽`
  return (
    <AppText style={styles.price}>
      {appInfo.showFieldCost ? t('DoctorSchedule.selectVisitKinds.price', {value}) : value}
    </AppText>
  )
}

/** Opens the map, if the clinic's coordinates are known. */
function Address({clinic}: {clinic: ClinicFilial}) {
  const navigation = useNavigation()
  const styles = useBookingItemStyles()
  const hasPlace = !!clinic.coordinates
  const clinics = [clinic]

  const address = (
    <>
      <TavIcon name="pin" size={rem(14)} />
      <AppText type="bodySecondary" style={{flexShrink: 1}}>
        {clinic.address}
      </AppText>
    </>
  )
  if (!hasPlace) return <View style={styles.address}>{address}</View>
  return (
    <TouchableOpacity
      hitSlop={8}
      onPress={() => navigation.push('ClinicsMap', {clinics})}
      style={styles.address}
    >
      {address}
    </TouchableOpacity>
  )
}
