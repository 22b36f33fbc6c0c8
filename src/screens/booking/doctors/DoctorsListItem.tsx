import {useState} from 'react'
import type {StyleProp, ViewStyle} from 'react-native'
import {useClinicFilials} from '@/api'
import type {ClinicDoctor, VisitKind} from '@/api/schema'
import {type ConfirmVisitProps, useNavigation} from '@/scenes'
import {useIsAuthorized} from '@/store'
import {isCabinet} from '@/utils/doctors'
import type {useVisitCustomCheckDialog} from '../admission/useVisitCustomCheckDialog'
import {DoctorItem} from './DoctorItem'

interface DoctorsListItemProps {
  doctor: ClinicDoctor
  visitCustomCheck: ReturnType<typeof useVisitCustomCheckDialog>['visitCustomCheck']
  date: string
  directionId?: ConfirmVisitProps['directionId']
  hideDoctorInfo?: boolean
  /** There the doctor's name can't be pressed. */
  isOnDoctorPage?: boolean
  style?: StyleProp<ViewStyle>
}

/** A doctor to book: a free time leads to the confirmation, for a guest by way of the sign-in. */
export function DoctorsListItem({
  doctor: item,
  visitCustomCheck,
  date,
  directionId,
  hideDoctorInfo,
  isOnDoctorPage = false,
  style,
}: DoctorsListItemProps) {
  const {doctor} = item
  const navigation = useNavigation()
  const isAuthorized = useIsAuthorized()
  const clinic = useClinicFilials(doctor.clinicId).data?.[0]
  const [visitKindId, setVisitKindId] = useState<number>()

  const openDoctor = () =>
    navigation.push('Doctor', {doctorId: doctor.id, clinicId: doctor.clinicId})

  const book = (visitKind?: VisitKind, timeSlot?: string) =>
    visitCustomCheck({doctor, visitKind, timeSlot}, () => {
      // This was a second tap, or the patient has left before the answer came.
      if (!navigation.isFocused()) return
      const visit = {doctor, timeSlot, date, visitKind, directionId}
      if (isAuthorized) navigation.push('ConfirmVisit', visit)
      else navigation.navigate('SignInWithEmail', {confirmVisitProps: visit})
    })

  return (
    <DoctorItem
      doctor={item}
      date={date}
      clinic={clinic}
      selectedVisitKindId={visitKindId}
      onVisitKindChange={setVisitKindId}
      onTimeSlotPress={book}
      onPress={isOnDoctorPage || isCabinet(doctor) ? undefined : openDoctor}
      hideDoctorInfo={hideDoctorInfo}
      style={style}
    />
  )
}
