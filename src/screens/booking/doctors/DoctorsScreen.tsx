import {useEffect, useState} from 'react'
import {View} from 'react-native'
import {useAppInfo} from '@/api'
import {CONSULTATION_TYPES} from '@/config/constants'
import {useToday} from '@/hooks'
import {getShadow} from '@/primitives/shadow'
import {type DoctorsScreenParams, useNavigation, useRoute} from '@/scenes'
import {borderRadius, createStylesHook, rem, theme} from '@/theme'
import {VisitCalendar} from '../calendar/VisitCalendar'
import {DoctorsFilter, useSpecialities} from './DoctorsFilter'
import {DoctorsList} from './DoctorsList'
import {type DoctorsFilterState, getSpecializationId} from './doctorsFilter'
import {CARD_PADDING} from './useBookingItemStyles'

/** Who can be booked on a day, filtered by the scene's parameters. */
export function DoctorsScreen() {
  const params = useRoute<'Doctors'>().params ?? {}
  const {filter, setFilter} = useDoctorsFilter(params)
  const today = useToday()
  const [chosenDay, setChosenDay] = useState('')
  const styles = useStyles()
  useHeader(filter, setFilter, !params.doctorId)

  // The screen may have stayed open past midnight.
  const hasPassed = chosenDay < today
  const date = hasPassed ? today : chosenDay

  return (
    <View style={styles.screen}>
      <VisitCalendar {...filter} date={date} onDateChange={setChosenDay} style={styles.calendar} />
      <DoctorsList
        date={date}
        filter={filter}
        directionId={params.directionId}
        itemStyle={styles.doctor}
      />
    </View>
  )
}

/** The filter that the scene was opened with, until the patient applies another. */
function useDoctorsFilter(params: DoctorsScreenParams) {
  const {appInfo} = useAppInfo()
  const opening: DoctorsFilterState = {
    specializationId: getSpecializationId(params.specialization),
    withTimeSlotsOnly: appInfo?.filterWithTimeSlotsOnly ?? false,
    consultationType: params.consultationType ?? CONSULTATION_TYPES.OFFLINE,
    clinicId: params.clinicId,
    doctorId: params.doctorId,
    visitKindId: params.visitKindId,
  }
  // When the scene is opened with other parameters, the filter that was applied before goes.
  const openingKey = JSON.stringify(opening)
  const [applied, setApplied] = useState({openingKey, filter: opening})

  return {
    filter: applied.openingKey === openingKey ? applied.filter : opening,
    setFilter: (filter: DoctorsFilterState) => setApplied({openingKey, filter}),
  }
}

function useHeader(
  filter: DoctorsFilterState,
  setFilter: (filter: DoctorsFilterState) => void,
  hasFilter: boolean,
) {
  const navigation = useNavigation()
  const specialities = useSpecialities()
  const title = specialities.find(({id}) => id === filter.specializationId)?.name

  useEffect(() => {
    if (title) navigation.setOptions({title})
  }, [navigation, title])

  useEffect(() => {
    navigation.setOptions({
      headerRight: hasFilter
        ? () => <DoctorsFilter filter={filter} onFilterChange={setFilter} />
        : undefined,
    })
  }, [navigation, hasFilter, filter, setFilter])
}

const useStyles = createStylesHook((colors, colorsLightTheme) => ({
  screen: {
    flex: 1,
    // In the dark theme the pale blue is the cards' own colour.
    backgroundColor: colors === colorsLightTheme ? colors.extraLightBlue : colors.staticBlack,
  },
  calendar: {
    zIndex: 1,
    paddingBottom: rem(8),
    borderBottomLeftRadius: borderRadius.modal,
    borderBottomRightRadius: borderRadius.modal,
    backgroundColor: colors.white,
    ...getShadow(2),
  },
  doctor: {
    marginTop: rem(12),
    marginHorizontal: theme.screenHSpace,
    padding: CARD_PADDING,
    borderRadius: borderRadius.card,
    backgroundColor: colors.white,
  },
}))
