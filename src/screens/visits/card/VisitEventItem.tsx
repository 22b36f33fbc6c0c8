import {StyleSheet} from 'react-native'
import {useClinicTitle} from '@/api'
import type {DoctorInfo, Visit} from '@/api/schema'
import {EventItem, TextButton} from '@/components'
import {useTranslation} from '@/i18n'
import {useNavigation} from '@/scenes'
import {BeforeExamDescription} from '@/screens/booking'
import {brandStyles, rem, useTheme} from '@/theme'
import {getClinicStart, getVisitTime, readOtherClock} from '@/utils/visitTime'
import {ICameButton} from '../arrival/ICameButton'
import {useICameFlag} from '../arrival/useICameFlag'
import {PayButton} from '../payment/PayButton'
import {useOpenChat} from '../useOpenChat'
import {useIsArrivalOffered, useIsPaymentOffered} from '../visitOffers'
import {ElapsedTime} from './ElapsedTime'
import {useVisitProgress} from './useVisitProgress'

/** A visit wherever visits are listed. */
export const VisitEventItem = ({item}: {item: Visit}) =>
  // Whether a visit can be paid takes several requests to find out, and most visits are paid already.
  item.isPaid || item.isCancelled ? <VisitCard visit={item} /> : <UnpaidVisitCard visit={item} />

const UnpaidVisitCard = ({visit}: {visit: Visit}) => (
  <VisitCard visit={visit} isPayable={useIsPaymentOffered()(visit)} />
)

function VisitCard({visit, isPayable = false}: {visit: Visit; isPayable?: boolean}) {
  const {t, locale} = useTranslation()
  const {colors} = useTheme()
  const navigation = useNavigation()
  const {isOnline, wasSeenRunning, elapsedSeconds, share} = useVisitProgress(visit)
  const isPayOffered = isPayable && !wasSeenRunning
  const notice = visit.exam?.beforeExamDescription
  // At most one button. The arrival is the most urgent.
  const action =
    (useIsArrivalOffered(visit) && 'arrival') || (isPayOffered && 'payment') || (isOnline && 'chat')
  const paint = {color: colors.redBrick}
  // Patients from another time zone also see the clinic's local time.
  const isAttended = !isOnline && !visit.isCancelled
  const timeAtClinic =
    isAttended && readOtherClock(getVisitTime(visit).start, getClinicStart(visit), locale)

  return (
    <EventItem
      title={visit.doctor ? formatDoctorString(visit.doctor) : visit.description}
      description={visit.specialization?.specializationName}
      place={useClinicTitle(visit.clinicId)}
      date={visit.startDateTimeUTCZ || visit.startDateTime}
      isCancelled={visit.isCancelled}
      isOnline={isOnline}
      inverted={wasSeenRunning}
      onPress={() => navigation.push('VisitInfo', {visitId: visit.id, clinicId: visit.clinicId})}
      time={elapsedSeconds === undefined ? undefined : <ElapsedTime seconds={elapsedSeconds} />}
      action={
        (action || notice) && (
          <>
            {!!notice && (
              <BeforeExamDescription
                description={notice}
                textType="caption"
                style={styles.notice}
              />
            )}
            {action === 'arrival' && <ArrivalAction visit={visit} />}
            {action === 'payment' && (
              <PayButton small visitId={visit.id} clinicId={visit.clinicId} />
            )}
            {action === 'chat' && <ChatAction visit={visit} />}
          </>
        )
      }
      style={
        isPayOffered && [
          {backgroundColor: colors.redLight},
          brandStyles.visitEventItem?.notPaidContainer,
        ]
      }
      indicatorStyle={
        isOnline && isPayOffered
          ? {backgroundColor: colors.redBrick}
          : share !== undefined && [styles.progress, {height: `${share * 100}%`}]
      }
    >
      {timeAtClinic && <EventItem.Row text={t('VisitsList.timeAtClinic', {time: timeAtClinic})} />}
      {isPayOffered && (
        <EventItem.Row
          icon="exclamation-circle"
          text={t('VisitsList.orderNotPaid')}
          iconStyle={paint}
          textStyle={paint}
        />
      )}
    </EventItem>
  )
}

const formatDoctorString = ({plSubjName = ''}: DoctorInfo) => plSubjName

function ArrivalAction({visit}: {visit: Visit}) {
  const {isSendingICameFlag, sendICameFlag} = useICameFlag(visit.id, visit.clinicId)
  return <ICameButton small disabled={isSendingICameFlag} onReleaseOnDelay={sendICameFlag} />
}

function ChatAction({visit}: {visit: Visit}) {
  const {t} = useTranslation()
  const {colors, isDark} = useTheme()
  return (
    <TextButton
      onPress={useOpenChat(visit)}
      // In the accent colour, the text would look disabled on the dark button.
      textStyle={isDark && {color: colors.black}}
      style={[
        styles.chat,
        {backgroundColor: colors.extraLightGrey},
        brandStyles.gradientButton?.container,
      ]}
    >
      {t('VisitInfo.openChat')}
    </TextButton>
  )
}

const styles = StyleSheet.create({
  notice: {alignSelf: 'stretch'},
  // Absolute, or a phone would make the card higher for it.
  progress: {position: 'absolute', top: 0},
  chat: {paddingVertical: rem(6), borderRadius: rem(4)},
})
