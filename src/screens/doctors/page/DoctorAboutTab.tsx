/*
 * Fills the doctor page's first tab: the biography texts that exist, the places where the doctor
 * sees patients, and reviews if the app's settings allow them. The biography comes from the doctor
 * passed in, while ConsultationPlaces loads its clinics by the doctor's id and handles its own
 * waiting, failure and retry.
 */
import {Fragment} from 'react'
import {StyleSheet, View} from 'react-native'
import {useAppInfo, useClinicFilials} from '@/api'
import type {DoctorInfo} from '@/api/schema'
import {CollapsibleText, ContactRow, DataLoadingError, Loader} from '@/components'
import {useDoctorSpecs} from '@/hooks'
import {useTranslation} from '@/i18n'
import {useNavigation} from '@/scenes'
import {rem, theme} from '@/theme'
import {ReviewsWidget} from '../reviews/ReviewsWidget'
import {SectionTitle} from './SectionTitle'

/** What a clinic may tell of a doctor, in the order in which it is read. */
const BIOGRAPHY = [
  'description',
  'experience',
  'education',
  'category',
  'conferences',
  'graduate',
  'hobbies',
  'position',
  'professionalSkillImprovement',
  'publication',
  'seminarParticipation',
  'traineeship',
  'degree',
] as const

/**
 * An empty field is filtered out before mapping, so its heading disappears with it. Until appInfo
 * has come, the reviews stay hidden as well.
 */
export function DoctorAboutTab({doctor}: {doctor: DoctorInfo}) {
  const {t} = useTranslation()
  const {appInfo} = useAppInfo()
  return (
    <>
      <View style={styles.texts}>
        {BIOGRAPHY.filter(field => doctor[field]).map(field => (
          <Fragment key={field}>
            <SectionTitle>{t(`Doctor.${field}`)}</SectionTitle>
            <CollapsibleText type="bodySecondary">{doctor[field]}</CollapsibleText>
          </Fragment>
        ))}
        <ConsultationPlaces doctorId={doctor.id} />
      </View>
      {appInfo?.showDoctorsRating && <ReviewsWidget doctor={doctor} />}
    </>
  )
}

function ConsultationPlaces({doctorId}: {doctorId: number}) {
  const {t} = useTranslation()
  const navigation = useNavigation()
  // Read for its loading state, error and refetch alone; the rows below come from useDoctorSpecs.
  const filials = useClinicFilials()
  const {clinics, status, error, refetch} = useDoctorSpecs({doctorId})
  // Repeats just the requests that failed. If only the filials failed, the first entry is a falsy
  // value instead of a promise, which Promise.all accepts, and the result settles with the second.
  const retry = () => Promise.all([error && refetch(), filials.error && filials.refetch()])

  // Clinics that are already known win: both the loader and the error require an empty list, so a
  // failure doesn't hide places that can be shown.
  return (
    <>
      <SectionTitle link={t('onMap')} onPressLink={() => navigation.push('ClinicsMap', {clinics})}>
        {t('consultationPlace')}
      </SectionTitle>
      {clinics.map(({id, address, nearbyTransportHubs}) => (
        <View key={id} style={styles.place}>
          {!!address && <ContactRow icon="pin" text={address} />}
          {!!nearbyTransportHubs && <ContactRow icon="metro" text={nearbyTransportHubs} />}
        </View>
      ))}
      {clinics.length === 0 && (status === 'pending' || filials.isLoading) && <Loader small />}
      {clinics.length === 0 && (error || filials.error) && <DataLoadingError onRetry={retry} />}
    </>
  )
}

const styles = StyleSheet.create({
  texts: {paddingHorizontal: theme.screenHSpace},
  place: {marginBottom: rem(16)},
})
