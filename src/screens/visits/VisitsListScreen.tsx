import type {ListRenderItem} from '@shopify/flash-list'
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {useChosenOwner, useVisitsInfinite} from '@/api'
import type {Visit} from '@/api/schema'
import {ContentList, SearchInput, Tabs, usePagedList} from '@/components'
import {useIsAuthorized, useSafeAreaInsets} from '@/hooks'
import {useTranslation} from '@/i18n'
import {rem, theme} from '@/theme'
import {VisitEventItem} from './card/VisitEventItem'
import {groupByDay} from './groupByDay'

type VisitsTab = 'future' | 'past'

/** The visits of the chosen patient, to come and past. */
export function VisitsListScreen() {
  const {t, locale} = useTranslation()
  const {bottom} = useSafeAreaInsets()
  const isAuthorized = !!useIsAuthorized()
  const owner = useChosenOwner()
  const [search, setSearch] = useState('')
  const [tab, setTab] = useState<VisitsTab>('future')
  const isFuture = tab === 'future'

  const visits = useVisitsInfinite(
    {
      futureVisits: isFuture,
      includeCancelled: !isFuture,
      filterString: search,
      mmkId: owner.data?.number || undefined,
      clinicId: owner.data?.clinicIds[0],
    },
    {enabled: isAuthorized && !!owner.data},
  )
  const {items, listProps} = usePagedList(visits, {
    isWaiting: isAuthorized && owner.isFetching,
    waitingError: owner.error,
    onRetryWaiting: owner.refetch,
  })

  return (
    <View style={styles.screen}>
      <View style={styles.top}>
        <SearchInput
          debounced
          maxLength={50}
          placeholder={t('Doctors.searchInputPlaceholder')}
          value={search}
          onChangeText={setSearch}
        />
        <Tabs
          tabs={[
            {key: 'future', title: t('VisitsList.tabs.future')},
            {key: 'past', title: t('VisitsList.tabs.past')},
          ]}
          selectedKey={tab}
          onChangeTab={setTab}
        />
      </View>
      <ContentList
        // Each list begins at its top.
        key={JSON.stringify([tab, search, owner.data?.number])}
        {...listProps}
        sections={groupByDay(items, locale)}
        renderItem={renderVisit}
        withSeparators={false}
        // Almost a screen ahead, or a flung list would outrun its rows.
        drawDistance={700}
        emptyListText={t('MMK.noRecords')}
        contentContainerStyle={{paddingBottom: bottom + rem(16)}}
      />
    </View>
  )
}

const renderVisit: ListRenderItem<Visit> = ({item}) => (
  <View style={styles.row}>
    <VisitEventItem item={item} />
  </View>
)

const styles = StyleSheet.create({
  screen: {flex: 1},
  top: {gap: rem(12), paddingHorizontal: theme.screenHSpace, paddingVertical: rem(12)},
  row: {paddingHorizontal: theme.screenHSpace, paddingBottom: rem(12)},
})
