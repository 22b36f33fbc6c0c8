import {useEffect, useEffectEvent} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import {useAppInfo, useChosenOwner, usePlExam, useUserInfo, useVisit} from '@/api'
import type {Visit} from '@/api/schema'
import {ContentState, Drawing, FlatButton, RecordNotFound, UNKNOWN_TEXT} from '@/components'
import {appColors} from '@/config/colors'
import {useTranslation} from '@/i18n'
import {useNavigation, useRoute, type VisitInfoParams} from '@/scenes'
import {VisitInfoHeader} from '@/screens/booking'
import {AppText, rem, theme} from '@/theme'
import {toFullName, toShortName} from '@/utils/text'
import {getClinicStart, getVisitTime} from '@/utils/visitTime'
import {ICameButton} from '../arrival/ICameButton'
import {useICameFlag} from '../arrival/useICameFlag'
import {PayButton} from '../payment/PayButton'
import {useOpenChat} from '../useOpenChat'
import {useIsArrivalOffered, useIsPaymentOffered} from '../visitOffers'
import {isVisitOnline} from '../visitRules'
import {AddToCalendar} from './AddToCalendar'
import {CancelVisitButton} from './CancelVisitButton'
import {useCancellation} from './useCancellation'

/** One visit, and all that can be done about it. */
export function VisitInfoScreen() {
  const {params} = useRoute<'VisitInfo'>()
  const {visitId, clinicId} = params
  const owner = useChosenOwner()
  const {visit, isLoading, error, refetch} = useVisit(
    {specificRecordId: visitId, clinicId, mmkId: owner.number || undefined},
    {enabled: !owner.isFetching},
  )

  if (!visit) {
    return (
      <ContentState
        isLoading={isLoading || owner.isFetching}
        error={error}
        onRetry={refetch}
        isEmpty
        EmptyComponent={RecordNotFound}
      />
    )
  }
  // The key keeps the state of one visit from showing for another.
  return <VisitInfo key={`${visitId} ${clinicId}`} visit={visit} params={params} />
}

function VisitInfo({visit, params}: {visit: Visit; params: VisitInfoParams}) {
  // A push message may come without the clinic's id.
  const clinicId = params.clinicId ?? visit.clinicId
  const {t} = useTranslation()
  const navigation = useNavigation()
  const {appInfo} = useAppInfo()
  const {userInfo: patient} = useUserInfo()
  const {visitKind} = usePlExam({plExamId: visit.plExamId, clinicId})
  const isPaymentOffered = useIsPaymentOffered()
  const isArrivalOffered = useIsArrivalOffered(visit)
  const {isSendingICameFlag, sendICameFlag} = useICameFlag(visit.id, clinicId)
  const {isCancelling, isCancelOffered, cancelVisit} = useCancellation(visit, clinicId)
  const openChat = useOpenChat(visit)

  // Opens the chat once for each message that asks for it, not whenever the visit is read again. Each message
  // brings a new object of parameters, even if they are the same.
  const openAskedChat = useEffectEvent(openChat)
  useEffect(() => {
    if (params.shouldOpenChatAndJoinConference) openAskedChat()
  }, [params])

  const {doctor, isCancelled} = visit
  const isOnline = isVisitOnline(visit)
  const time = getVisitTime(visit)
  const speciality = doctor?.specializationInfo || visit.doctorSpecialization
  const kindName = visitKind?.webName ?? visitKind?.name ?? UNKNOWN_TEXT

  return (
    <ScrollView contentContainerStyle={styles.content}>
      {isCancelled && <CancelledMark />}
      <VisitInfoHeader
        doctor={doctor}
        clientName={patient && toFullName(patient)}
        clientPhotoUrl={patient?.photoUrl}
        specialization={speciality}
        date={getClinicStart(visit)}
        start={time.start}
        clinicId={clinicId}
        cabinetNumber={visit.cabinet}
        onDoctorPress={
          doctor &&
          (() => navigation.push('Doctor', {doctorId: doctor.id, clinicId: doctor.clinicId}))
        }
        isVisitOnline={isOnline}
        price={appInfo?.showVisitPrice ? visit.price : undefined}
        visitKindName={visit.plExamId ? kindName : undefined}
        style={isCancelled && styles.cancelled}
      />
      {!isCancelled && (
        <View style={styles.actions}>
          {isPaymentOffered(visit, clinicId) && (
            <PayButton visitId={visit.id} clinicId={clinicId} disabled={isCancelling} />
          )}
          {isArrivalOffered && (
            <>
              <ArrivalHint />
              <ICameButton
                disabled={isCancelling || isSendingICameFlag}
                onReleaseOnDelay={sendICameFlag}
              />
            </>
          )}
          {isOnline && (
            <FlatButton disabled={isCancelling} onPress={openChat}>
              {t('VisitInfo.openChat')}
            </FlatButton>
          )}
          <AddToCalendar
            visitId={visit.id}
            time={time}
            doctor={
              doctor
                ? toShortName(doctor.firstName, doctor.lastName, doctor.middleName)
                : visit.description
            }
            speciality={speciality}
          />
          {isCancelOffered && (
            <CancelVisitButton
              visit={visit}
              speciality={speciality}
              isBusy={isCancelling || isSendingICameFlag}
              onConfirm={cancelVisit}
            />
          )}
        </View>
      )}
    </ScrollView>
  )
}

const visitCancelIconSvg = `<svg width="54" height="54" viewBox="0 0 54 54" fill="none" xmlns="http://www.w3.org/2000/svg">
<path fill="${appColors.lightGrey}" fill-rule="evenodd" clip-rule="evenodd" d="M27 54a27 27 0 1 0 0-54 27 27 0 0 0 0 54Zm-7.4-37.9a2.5 2.5 0 0 0-3.5 3.5l7.4 7.4-7.4 7.4a2.5 2.5 0 0 0 3.5 3.5l7.4-7.4 7.4 7.4a2.5 2.5 0 0 0 3.5-3.5L30.500 27l7.400-7.400a2.500 2.500 0 0 0-3.500-3.500L27 23.500l-7.400-7.400Z"/>
</svg>`

function CancelledMark() {
  const {t} = useTranslation()
  return (
    <View style={styles.mark}>
      <Drawing xml={visitCancelIconSvg} width={53} height={53} />
      <AppText type="h2" role="heading">
        {t('VisitInfo.cancelledVisit')}
      </AppText>
    </View>
  )
}

function ArrivalHint() {
  const {t} = useTranslation()
  return (
    <AppText align="center">
      {t('VisitInfo.tellDoctor.text1')}{' '}
      <AppText type="h4">{t('VisitInfo.tellDoctor.text2')}</AppText>{' '}
      {t('VisitInfo.tellDoctor.text3')}
    </AppText>
  )
}

const styles = StyleSheet.create({
  content: {padding: theme.screenHSpace, paddingBottom: rem(45)},
  mark: {alignItems: 'center', gap: rem(12), paddingVertical: rem(16)},
  cancelled: {opacity: 0.5},
  actions: {gap: rem(12), marginTop: rem(24)},
})
