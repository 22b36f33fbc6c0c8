import dayjs from 'dayjs'
import {useState} from 'react'
import {View} from 'react-native'
import {qk, queryClient, useMmkPrescriptionsByDate} from '@/api'
import {ContentList, RefreshControl} from '@/components'
import {useTranslation} from '@/i18n'
import {AppText, createStylesHook, rem} from '@/theme'
import {toDay} from '@/utils/days'
import {Calendar} from '../calendar/Calendar'
import {EmptyAssignmentsJournal} from '../EmptyAssignmentsJournal'
import {AssignmentsJournalItem} from './AssignmentsJournalItem'
import type {CreationType} from './journalRules'

/** What is to be taken on a day. */
export function AssignmentsJournal({creationType}: {creationType: CreationType}) {
  const {locale} = useTranslation()
  const styles = useStyles()
  const [day, setDay] = useState(() => toDay(dayjs()))
  const date = dayjs(day).format('YYYYMMDD000000')
  const {data, readAt, isLoading, isFetching, error, refetch} = useMmkPrescriptionsByDate({date})

  // The rows have queries of their own, which are refreshed as well.
  const refresh = () =>
    error && !data
      ? refetch()
      : queryClient.invalidateQueries({queryKey: qk.mmkPrescriptionsByDate})

  return (
    <View style={styles.journal}>
      <Calendar type="week" selectedDays={[day]} onPressDay={setDay} />
      <ContentList
        key={date}
        items={data}
        keyExtractor={slot => slot.date}
        renderItem={({item}) => (
          <AssignmentsJournalItem slot={item} dayReadAt={readAt} creationType={creationType} />
        )}
        gap={rem(8)}
        isLoading={isLoading}
        error={data ? undefined : error}
        onRetry={refetch}
        refreshControl={<RefreshControl refreshing={!!data && isFetching} onRefresh={refresh} />}
        ListHeaderComponent={
          data?.length ? (
            <AppText type="h3" role="heading" style={styles.heading}>
              {dayjs(day).locale(locale).format('DD MMMM')}
            </AppText>
          ) : null
        }
        ListEmptyComponent={<EmptyAssignmentsJournal />}
        contentContainerStyle={styles.list}
      />
    </View>
  )
}

const useStyles = createStylesHook(colors => ({
  journal: {flex: 1},
  heading: {marginBottom: rem(8), padding: rem(8), backgroundColor: colors.extraLightBlue},
  list: {flexGrow: 1, paddingBottom: rem(24)},
}))
