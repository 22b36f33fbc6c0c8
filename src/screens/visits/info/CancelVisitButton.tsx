import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import type {Visit} from '@/api/schema'
import {Dialog, Row, TextButton} from '@/components'
import {useTranslation} from '@/i18n'
import {AppText, borderRadius, rem, TavIcon, useTheme} from '@/theme'
import {formatDoctorWithSpecialization} from '@/utils/doctors'
import {getClinicStart} from '@/utils/visitTime'

interface CancelVisitButtonProps {
  visit: Visit
  speciality?: string
  isBusy: boolean
  onConfirm: () => void
}

/** Asks before it cancels. */
export function CancelVisitButton({visit, speciality, isBusy, onConfirm}: CancelVisitButtonProps) {
  const {t, locale} = useTranslation()
  const {colors} = useTheme()
  const [isAsking, setIsAsking] = useState(false)

  return (
    <>
      <TextButton disabled={isBusy} isLoading={isBusy} onPress={() => setIsAsking(true)}>
        {t('VisitInfo.cancel')}
      </TextButton>
      <Dialog
        isVisible={isAsking}
        onClose={() => setIsAsking(false)}
        title={t('VisitInfo.cancelConfirmTitle')}
        actions={[
          {text: t('common.yes'), isDestructive: true, onPress: onConfirm},
          {text: t('common.no'), isBold: true},
        ]}
      >
        <View style={[styles.visit, {backgroundColor: colors.extraLightBlue}]}>
          {visit.doctor && (
            <AppText type="caption">
              {formatDoctorWithSpecialization(visit.doctor, speciality)}
            </AppText>
          )}
          <Row justifyContent="flex-start" style={styles.day}>
            <TavIcon name="clock" />
            <AppText type="caption">
              {getClinicStart(visit)?.locale(locale).format('DD MMMM YYYY')}
            </AppText>
          </Row>
        </View>
      </Dialog>
    </>
  )
}

const styles = StyleSheet.create({
  visit: {gap: rem(8), padding: rem(12), borderRadius: borderRadius.card},
  day: {gap: rem(8)},
})
