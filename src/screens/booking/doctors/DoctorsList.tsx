import MaterialIcons from '@expo/vector-icons/MaterialIcons'
import dayjs from 'dayjs'
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import {
  DTO_DATE_FORMAT,
  invalidate,
  QueryKeys,
  showApiError,
  useAppInfo,
  useClinicDoctorsInfinite,
  useClinicFilials,
} from '@/api'
import type {ClinicDoctor} from '@/api/schema'
import {ContentList, RefreshControl} from '@/components'
import {useToday} from '@/hooks'
import {useTranslation} from '@/i18n'
import {device} from '@/platform/device'
import type {ConfirmVisitProps} from '@/scenes'
import {AppText, rem, theme, useTheme} from '@/theme'
import {CheckTypeEnum, CustomCheckDialog} from '../admission/CustomCheckDialog'
import {useVisitCustomCheckDialog} from '../admission/useVisitCustomCheckDialog'
import {DoctorsListItem} from './DoctorsListItem'
import {type DoctorsFilterState, initialDoctorsFilterState} from './doctorsFilter'
import {SchedulePlaceholder} from './SchedulePlaceholder'

export const DOCTORS_GET_COUNT = device.isTablet ? 20 : 10

/** A doctor has a row for each clinic and schedule. */
export const getDoctorKey = ({doctor}: ClinicDoctor) =>
  [doctor.id, doctor.clinicId, doctor.plSubjId, doctor.plParamsId].map(id => id ?? '').join('-')

/** When the clinic's list changes while it is read page by page, some rows come twice. */
export function dropRepeated(items: ClinicDoctor[]) {
  const seen = new Set<string>()
  return items.filter(item => seen.size < seen.add(getDoctorKey(item)).size)
}

/** Notices of the clinic, which are shown when the visit is confirmed. */
const shownLater = [CheckTypeEnum.NOTIFICATION, CheckTypeEnum.READ_AND_ACCEPT]

interface DoctorsListProps {
  /** "YYYY-MM-DD", today without it */
  date?: string
  filter?: DoctorsFilterState
  directionId?: ConfirmVisitProps['directionId']
  hideDoctorInfo?: boolean
  /** Rows to render while the first page loads. */
  loadingSkeletonCount?: number
  refreshable?: boolean
  /** As high as its rows, for the doctor's own page, which scrolls. */
  isPartOfPage?: boolean
  style?: StyleProp<ViewStyle>
  itemStyle?: StyleProp<ViewStyle>
}

/** Who can be visited on a day, each with the free times. */
export function DoctorsList({
  date: givenDate,
  filter = initialDoctorsFilterState,
  directionId,
  hideDoctorInfo = false,
  loadingSkeletonCount,
  refreshable = true,
  isPartOfPage = false,
  style,
  itemStyle,
}: DoctorsListProps) {
  const {t} = useTranslation()
  const today = useToday()
  const date = givenDate ?? today
  const {dialogProps, visitCustomCheck} = useVisitCustomCheckDialog(shownLater)
  const doctors = useDoctorsOfDay(date, filter)
  // Read together with the doctors, since their cards show the clinic.
  useClinicFilials()
  const {items, isFetching, isFetchingNextPage, hasFailed, refresh} = doctors

  const content = () => {
    if (isFetching && items.length === 0) {
      return (
        <SchedulePlaceholder
          count={loadingSkeletonCount}
          hideDoctorInfo={hideDoctorInfo}
          itemStyle={itemStyle}
        />
      )
    }
    return (
      <ContentList
        // Each day's list begins at its top.
        key={JSON.stringify([date, filter])}
        items={items}
        keyExtractor={getDoctorKey}
        renderItem={({item}) => (
          <DoctorsListItem
            doctor={item}
            visitCustomCheck={visitCustomCheck}
            date={date}
            directionId={directionId}
            hideDoctorInfo={hideDoctorInfo}
            isOnDoctorPage={isPartOfPage}
            style={itemStyle}
          />
        )}
        isPartOfPage={isPartOfPage}
        withSeparators={false}
        showsVerticalScrollIndicator={false}
        isLoading={isFetchingNextPage}
        hasError={hasFailed}
        errorText={t('errors.networkError')}
        onRetry={items.length ? doctors.readNextPage : refresh}
        onEndReached={doctors.readNextPage}
        onEndReachedThreshold={0.2}
        // Renders rows almost a screen ahead, or a fast scroll would show blank space.
        drawDistance={700}
        EmptyComponent={NobodyHasTime}
        refreshControl={
          refreshable ? (
            // The next page is announced under the rows, not over them.
            <RefreshControl refreshing={isFetching && !isFetchingNextPage} onRefresh={refresh} />
          ) : undefined
        }
      />
    )
  }

  return (
    <View style={[!isPartOfPage && styles.list, style]}>
      {content()}
      <CustomCheckDialog {...dialogProps} />
    </View>
  )
}

function useDoctorsOfDay(date: string, filter: DoctorsFilterState) {
  const {appInfo} = useAppInfo()
  const read = useClinicDoctorsInfinite(
    {
      doctorId: filter.doctorId,
      specializationId: filter.specializationId,
      clinicId: filter.clinicId,
      visitKindId: filter.visitKindId,
      timeSlotsDate: dayjs(date).format(DTO_DATE_FORMAT),
      timeSlotsConsultationType: filter.consultationType,
      withVisitKinds: true,
      withTimeSlotsOnly: filter.withTimeSlotsOnly,
      withPlanningOnly: appInfo?.filterWithPlanningOnly ?? true,
      favoriteOnly: false,
      cachedTimeSlots: appInfo?.useTimeSlotsCache,
      sortOrder: 'withSlotsFirst',
    },
    {initialCount: DOCTORS_GET_COUNT, enabled: !!date},
  )
  const {data, isFetching, isFetchingNextPage, hasNextPage, isFetchNextPageError} = read

  return {
    items: dropRepeated(data?.pages.flat() ?? []),
    isFetching,
    isFetchingNextPage,
    // After a failed refresh the list that was read before stays.
    hasFailed: (!data && !isFetching) || isFetchNextPageError,
    readNextPage: async () => {
      if (hasNextPage && !isFetching) await read.fetchNextPage()
    },
    refresh: async () => {
      // Pulling the list down also refreshes the free times.
      invalidate(QueryKeys.schedule)
      const {error, data: shown} = await read.refetch()
      if (error && shown) showApiError(error)
    },
  }
}

function NobodyHasTime() {
  const {t} = useTranslation()
  const {colors} = useTheme()
  return (
    <View style={styles.notice}>
      <MaterialIcons name="perm-contact-calendar" size={rem(64)} color={colors.lightBlue} />
      <AppText type="h4" align="center">
        {t('Schedule.noTime.forDate')}
      </AppText>
    </View>
  )
}

const styles = StyleSheet.create({
  list: {flex: 1},
  notice: {alignItems: 'center', gap: rem(20), padding: theme.screenHSpace},
})
