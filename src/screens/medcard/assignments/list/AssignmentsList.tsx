import dayjs from 'dayjs'
import {View} from 'react-native'
import {usePrescribedDrugs} from '@/api'
import type {MmkPrescribedDrug} from '@/api/schema'
import {ContentList, RefreshControl, TouchableOpacity} from '@/components'
import {ASSIGNMENTS_LIST_GROUPS as GROUPS} from '@/config/constants'
import {useTranslation} from '@/i18n'
import {useNavigation} from '@/scenes'
import {AppText, createStylesHook, rem} from '@/theme'
import {toFullName} from '@/utils/text'
import {EmptyAssignmentsJournal} from '../EmptyAssignmentsJournal'
import {
  getCourse,
  getDoneDaysCount,
  getGroup,
  getProgress,
  groupAssignments,
} from './groupAssignments'

/** The patient's courses: those of now, to come and past. */
export function AssignmentsList() {
  const {t} = useTranslation()
  const styles = useStyles()
  const {data, isLoading, isFetching, error, refetch} = usePrescribedDrugs()
  return (
    <ContentList
      sections={groupAssignments(data ?? []).map(([group, items]) => ({
        title: t(`Assignments.listGroups.${group}`),
        data: items,
      }))}
      titleStyle={styles.band}
      keyExtractor={({patientDirectionId}) => String(patientDirectionId)}
      renderItem={({item}) => <AssignmentsListItem item={item} />}
      withSeparators={false}
      isLoading={isLoading}
      error={data ? undefined : error}
      onRetry={refetch}
      refreshControl={<RefreshControl refreshing={!!data && isFetching} onRefresh={refetch} />}
      // Prescriptions without any intake are in no section, but then the list isn't really empty.
      ListEmptyComponent={data?.length ? undefined : <EmptyAssignmentsJournal />}
      contentContainerStyle={{flexGrow: 1}}
    />
  )
}

function AssignmentsListItem({item}: {item: MmkPrescribedDrug}) {
  const {t, locale} = useTranslation()
  const styles = useStyles()
  const navigation = useNavigation()
  const {patientDirectionId, clinicId, drugFullName, drugReleaseForm, doctor} = item
  const group = getGroup(item)
  const isCurrent = group === GROUPS.CURRENT

  const {start, end} = getCourse(item) ?? {}
  const dates = [...new Set([start, end])].map(time => dayjs(time).locale(locale).format('D MMMM'))

  return (
    <View style={[styles.card, group === GROUPS.PAST && styles.past]}>
      {isCurrent && <View style={[styles.progress, {width: `${getProgress(item) * 100}%`}]} />}
      <TouchableOpacity
        onPress={() => navigation.navigate('AssignmentDetails', {patientDirectionId, clinicId})}
        style={styles.content}
      >
        <AppText type="h4">{drugFullName}</AppText>
        {doctor && (
          <AppText style={styles.small}>
            {`${t('Assignments.appointed')}: ${toFullName(doctor)}`}
          </AppText>
        )}
        <View style={styles.line}>
          <AppText style={styles.small}>
            {isCurrent
              ? `${getDoneDaysCount(item)}/${item.allDaysCount ?? 0} ${t('Assignments.days')}`
              : dates.join(' - ')}
          </AppText>
          <AppText align="right" style={[styles.small, styles.form]}>
            {drugReleaseForm}
          </AppText>
        </View>
      </TouchableOpacity>
    </View>
  )
}

const useStyles = createStylesHook(colors => ({
  band: {marginBottom: rem(16), backgroundColor: colors.extraLightBlue},
  card: {
    marginBottom: rem(16),
    borderRadius: rem(8),
    overflow: 'hidden',
    backgroundColor: colors.extraLightBlue,
  },
  past: {opacity: 0.6},
  progress: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    opacity: 0.2,
    backgroundColor: colors.blueWarm,
  },
  content: {gap: rem(6), padding: rem(12)},
  small: {fontSize: rem(13)},
  line: {flexDirection: 'row', flexWrap: 'wrap', columnGap: rem(12)},
  form: {flexGrow: 1},
}))
