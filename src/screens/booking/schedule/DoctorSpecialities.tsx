/*
 * Lets a patient book with one doctor through an accordion of the doctor's specialities, of which
 * at most one is open. Specialities keeps the chosen day and the open speciality, so the same day
 * holds in every schedule and survives a switch between rows. A single query for the open
 * speciality tells whether that day is free. Its first answer reveals the accordion, and later
 * ones decide whether a schedule ends with the button to other doctors.
 */
import dayjs from 'dayjs'
import {useState} from 'react'
import {View} from 'react-native'
import {useDoctorFreeDates} from '@/api'
import type {DoctorInfo} from '@/api/schema'
import {ContentState, GradientButton, Loader} from '@/components'
import {CONSULTATION_TYPES} from '@/config/constants'
import {useDoctorSpecs, useToday} from '@/hooks'
import {useTranslation} from '@/i18n'
import {useNavigation} from '@/scenes'
import {borderRadius, createStylesHook, rem, theme} from '@/theme'
import {toDay, toWireDay} from '@/utils/days'
import type {DoctorSpeciality} from '@/utils/doctorSpecialities'
import {VisitCalendar} from '../calendar/VisitCalendar'
import {DoctorsList} from '../doctors/DoctorsList'
import {AccordionItem} from './AccordionItem'
import {SpecialityHeader} from './SpecialityHeader'

/** A doctor's free time, to be booked, under each of the doctor's specialities. */
export function DoctorSpecialities({doctor}: {doctor: DoctorInfo}) {
  const {t} = useTranslation()
  const {specs, status, error, refetch, hasVisitKinds} = useDoctorSpecs({doctorId: doctor.id})

  if (specs.length === 0) {
    return (
      <ContentState
        isLoading={status === 'pending'}
        error={error}
        onRetry={refetch}
        isEmpty
        emptyText={t('Schedule.noTime.forDoctor')}
      />
    )
  }
  // Specialities mounts only once there is a speciality, because it picks the open one from the
  // list a single time. The key starts it afresh for another doctor or clinic; otherwise the old
  // day would stay and openId could name a speciality that the new doctor lacks.
  return (
    <Specialities
      key={`${doctor.id} ${doctor.clinicId}`}
      doctor={doctor}
      specs={specs}
      hasVisitKinds={hasVisitKinds}
    />
  )
}

interface SpecialitiesProps {
  doctor: DoctorInfo
  specs: DoctorSpeciality[]
  hasVisitKinds: (speciality: DoctorSpeciality) => boolean
}

function Specialities({doctor, specs, hasVisitKinds}: SpecialitiesProps) {
  const styles = useStyles()
  const today = useToday()
  const [chosenDay, setChosenDay] = useState(today)
  // The page may have stayed open past midnight.
  const hasPassed = chosenDay < today
  // A chosen day that has passed is replaced for this render only, and chosenDay itself stays as
  // it was. The comparison is between strings, so days must be written in a form whose text order
  // is also their order in time.
  const date = hasPassed ? today : chosenDay

  // Runs once, on mount. With the ids 4, 7 and 9, a doctor whose specializationId is 7 starts with
  // 7 open, and one whose specializationId is 5 starts with 4, the first.
  const [openId, setOpenId] = useState(() => {
    const ids = specs.map(getId)
    return ids.find(id => id === doctor.specializationId) ?? ids[0]
  })
  const isDayFree = useIsDayFree(doctor, openId, date)
  const isKnown = isDayFree !== undefined

  return (
    <>
      {!isKnown && <Loader small />}
      <View style={isKnown ? styles.specialities : styles.notYet}>
        {specs.map(speciality => {
          // Pressing the open row sets openId to undefined and so closes it. Pressing another row
          // moves openId there, which closes the former one in the same step.
          const id = getId(speciality)
          return (
            <View key={id}>
              <SpecialityHeader
                speciality={speciality}
                isExpanded={id === openId}
                onPress={() => setOpenId(id === openId ? undefined : id)}
              />
              <AccordionItem
                viewKey={id}
                expandedViewKey={openId}
                duration={300}
                startOpenAfterClose
              >
                <Schedule
                  doctor={doctor}
                  speciality={speciality}
                  withTimeSlotsOnly={hasVisitKinds(speciality)}
                  date={date}
                  onDateChange={setChosenDay}
                  isDayFree={!!isDayFree}
                />
              </AccordionItem>
            </View>
          )
        })}
      </View>
    </>
  )
}

/**
 * The row's key, the accordion and the schedule's filter all take the id from here, so they mean
 * the same speciality.
 */
const getId = ({specialityId}: DoctorSpeciality) => specialityId ?? 0

/**
 * Whether the doctor has time on the day for the speciality that is open. The last answer stays until
 * the next one comes, also while all specialities are closed.
 */
function useIsDayFree(
  {id: doctorId, clinicId}: DoctorInfo,
  openId: number | undefined,
  date: string,
) {
  // The range runs from today to six months ahead and does not depend on the chosen day. Another
  // day is therefore looked up in the same answer, while opening another speciality changes the
  // request.
  const today = useToday()
  const {data, isLoading} = useDoctorFreeDates(
    {
      clinicId,
      doctorId,
      specializationId: openId,
      dateFrom: toWireDay(today),
      dateTo: toWireDay(toDay(dayjs(today).add(6, 'month'))),
      cached: true,
    },
    {enabled: !!openId},
  )
  const [known, setKnown] = useState<boolean>()
  // A fresh answer counts only while a speciality is open and its dates have loaded; missing data
  // then means not free. In any other case the last answer is used, which is undefined until the
  // first one has come.
  const isFree = openId && !isLoading ? !!data?.includes(toWireDay(date)) : known
  // React lets a component set its own state while rendering and renders it again at once. The
  // comparison ends this after one extra pass, when known has caught up with isFree; setting it
  // unconditionally would loop.
  if (isFree !== known) setKnown(isFree)
  return isFree
}

interface ScheduleProps {
  doctor: DoctorInfo
  speciality: DoctorSpeciality
  /** Only days with free time can be chosen. */
  withTimeSlotsOnly: boolean
  date: string
  onDateChange: (date: string) => void
  /**
   * Concerns the open speciality, even in the schedule of a closed one, as all rows are given the
   * same answer.
   */
  isDayFree: boolean
}

/** The doctor's days and times for one speciality, and a way to the doctors who have time sooner. */
function Schedule({
  doctor: {id: doctorId, clinicId},
  speciality,
  withTimeSlotsOnly,
  date,
  onDateChange,
  isDayFree,
}: ScheduleProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const navigation = useNavigation()
  const filter = {
    clinicId,
    doctorId,
    specializationId: getId(speciality),
    withTimeSlotsOnly,
    consultationType: CONSULTATION_TYPES.OFFLINE,
  }
  // Only the speciality is passed on. The doctor, the clinic and the day are left out, so the next
  // screen is not narrowed to them.
  const openOtherDoctors = () =>
    navigation.navigate('Doctors', {
      specialization: speciality,
      title: speciality.specialityName ?? undefined,
    })

  return (
    <View style={styles.schedule}>
      <VisitCalendar {...filter} date={date} onDateChange={onDateChange} />
      <DoctorsList
        isPartOfPage
        date={date}
        filter={filter}
        loadingSkeletonCount={1}
        refreshable={false}
        itemStyle={styles.doctor}
      />
      {!isDayFree && (
        <GradientButton isSecondary withShadow={false} onPress={openOtherDoctors}>
          {t('Doctors.otherDoctors')}
        </GradientButton>
      )}
    </View>
  )
}

/**
 * The schedule has no top border and rounds only its lower corners, because the expanded header
 * sits directly on it and forms the upper edge.
 */
const useStyles = createStylesHook(colors => ({
  specialities: {gap: rem(12), paddingHorizontal: theme.screenHSpace},
  // Hidden, but its data is being read already.
  notYet: {display: 'none'},
  schedule: {
    gap: rem(12),
    padding: rem(12),
    borderWidth: 1,
    borderTopWidth: 0,
    borderColor: colors.extraLightGrey,
    borderBottomLeftRadius: borderRadius.card,
    borderBottomRightRadius: borderRadius.card,
  },
  doctor: {paddingVertical: rem(12)},
}))
