import dayjs from 'dayjs'
import {type StyleProp, View, type ViewStyle} from 'react-native'
import {DTO_DATE_FORMAT, useAppInfo, useDoctorTimeSlots} from '@/api'
import type {ClinicFilial, DoctorInfo, VisitKind} from '@/api/schema'
import {Loader} from '@/components'
import {useTranslation} from '@/i18n'
import {EmptySlots, type EmptySlotsProps} from './EmptySlots'
import {TimeSlotList} from './TimeSlotList'
import {useBookingItemStyles} from './useBookingItemStyles'
import {VisitKindSelector} from './VisitKindSelector'
import {VisitPlace} from './VisitPlace'

interface VisitKindsProps {
  doctor: DoctorInfo
  visitKinds: VisitKind[]
  /** Absent when the doctor offers none. */
  selected?: VisitKind
  onSelect: (visitKindId: number) => void
  onTimeSlotPress: (timeSlot?: string) => void | Promise<void>
  clinic?: ClinicFilial
  date: string
  style?: StyleProp<ViewStyle>
}

/** What a doctor can be visited for, and the free times of a day. */
export function VisitKinds({
  doctor,
  visitKinds,
  selected,
  onSelect,
  onTimeSlotPress,
  clinic,
  date,
  style,
}: VisitKindsProps) {
  const {t} = useTranslation()
  const styles = useBookingItemStyles()
  const {
    data: timeSlots,
    isLoading,
    refetch,
  } = useDoctorTimeSlots(
    {
      doctorId: doctor.id,
      clinicId: doctor.clinicId,
      plSubjId: doctor.plSubjId || undefined,
      visitKindId: selected?.id,
      cached: true,
      date: dayjs(date).format(DTO_DATE_FORMAT),
    },
    selected !== undefined,
  )

  if (!selected) {
    return <NoVisitKinds onPress={() => onTimeSlotPress()} style={[styles.visitKinds, style]} />
  }
  return (
    <View style={[styles.visitKinds, style]}>
      <VisitKindSelector visitKinds={visitKinds} selected={selected} onSelect={onSelect} />
      <VisitPlace visitKind={selected} clinic={clinic} />
      {timeSlots && timeSlots.length > 0 && (
        <TimeSlotList timeSlots={timeSlots} onTimeSlotPress={onTimeSlotPress} />
      )}
      {timeSlots?.length === 0 && <EmptySlots onPress={() => onTimeSlotPress()} />}
      {isLoading && <Loader small isWithMargin={false} style={styles.loadingSlots} />}
      {/* When the times couldn't be read, the day may still be free. */}
      {!timeSlots && !isLoading && (
        <EmptySlots
          text={t('errors.networkError')}
          buttonText={t('common.refresh')}
          onPress={() => refetch()}
        />
      )}
    </View>
  )
}

function NoVisitKinds(props: Pick<EmptySlotsProps, 'onPress' | 'style'>) {
  const {t} = useTranslation()
  const {appInfo} = useAppInfo()
  const text = appInfo?.noVisitKindsText || t('DoctorSchedule.emptySlots.noVisitKinds')
  return <EmptySlots {...props} text={text} />
}
