import {StyleSheet} from 'react-native'
import {useClinicFilials} from '@/api'
import type {DoctorInfo, Visit} from '@/api/schema'
import {EventItem, TextButton} from '@/components'
import brandConfig from '@/config/brandConfig'
import {useTranslation} from '@/i18n'
import {useNavigation} from '@/scenes'
import {BeforeExamDescription, isVisitFinished} from '@/screens/booking'
import {setChatsState, useAppDispatch} from '@/store'
import {brandStyles, rem, useTheme} from '@/theme'
import {ICameButton} from '../arrival/ICameButton'
import {useICameFlag} from '../arrival/useICameFlag'
import {PayButton} from '../payment/PayButton'
import {useIsPaymentOffered} from '../payOffer'
import {ElapsedTime} from './ElapsedTime'
import {useVisitProgress} from './useVisitProgress'

/** A visit wherever visits are listed. */
export function VisitEventItem({item: visit}: {item: Visit}) {
  const {t} = useTranslation()
  const {colors} = useTheme()
  const navigation = useNavigation()
  const isPaymentOffered = useIsPaymentOffered()
  const {isOnline, wasSeenRunning, elapsedSeconds, share} = useVisitProgress(visit)
  const isPayOffered = isPaymentOffered(visit) && !wasSeenRunning
  const notice = visit.exam?.beforeExamDescription
  const action = chooseAction(visit, {isOnline, isPayOffered})
  const paint = {color: colors.redBrick}

  return (
    <EventItem
      title={visit.doctor ? formatDoctorString(visit.doctor) : visit.description}
      description={visit.specialization?.specializationName}
      place={usePlace(visit.clinicId)}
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
            {action === 'chat' && <ChatAction doctorUserId={visit.chatInfo?.doctorUserId} />}
          </>
        )
      }
      style={
        isPayOffered && [
          {backgroundColor: colors.redLight},
          brandStyles.visitEventItem?.notPaidContainer,
        ]
      }
      indicatorContainerStyle={wasSeenRunning && styles.fromTop}
      indicatorStyle={
        isOnline && isPayOffered
          ? {backgroundColor: colors.redBrick}
          : share !== undefined && {height: `${share * 100}%`}
      }
    >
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

/** A visit without a clinic has no place: the clinic would answer with all its branches. */
function usePlace(clinicId?: number) {
  const {data, isPlaceholderData} = useClinicFilials(clinicId)
  const filial = data?.find(({id}) => id === clinicId)
  return clinicId === undefined || (isPlaceholderData && !filial) ? undefined : filial?.title
}

/** One at most: the patient at the clinic's door first. */
function chooseAction(
  visit: Visit,
  {isOnline, isPayOffered}: {isOnline: boolean; isPayOffered: boolean},
) {
  if (isArrivalOffered(visit, isOnline)) return 'arrival'
  if (isPayOffered) return 'payment'
  return isOnline && 'chat'
}

export const isArrivalOffered = (visit: Visit, isOnline: boolean) =>
  brandConfig.abilities.is_visit_came_enabled &&
  !!visit.canAcceptICameMessage &&
  !isOnline &&
  !isVisitFinished(visit)

function ArrivalAction({visit}: {visit: Visit}) {
  const {isSendingICameFlag, sendICameFlag} = useICameFlag(visit.id, visit.clinicId)
  return <ICameButton small disabled={isSendingICameFlag} onReleaseOnDelay={sendICameFlag} />
}

function ChatAction({doctorUserId}: {doctorUserId?: number}) {
  const {t} = useTranslation()
  const {colors} = useTheme()
  const dispatch = useAppDispatch()
  return (
    <TextButton
      onPress={() =>
        dispatch(setChatsState({isActive: true, isVisible: true, activeChatUserId: doctorUserId}))
      }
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
  fromTop: {justifyContent: 'flex-start'},
  chat: {paddingVertical: rem(6)},
})
