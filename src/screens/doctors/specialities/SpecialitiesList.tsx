import type {ListRenderItem} from '@shopify/flash-list'
import {useEffect, useEffectEvent} from 'react'
import {useClinicSpecializationsInfinite} from '@/api'
import type {DoctorSpecialization, DoctorSpecializationsQuery} from '@/api/schema'
import {ContentList, type ContentListProps, ListItem, usePagedList} from '@/components'
import {useTranslation} from '@/i18n'
import {rem} from '@/theme'
import {CardItem} from './CardItem'

type ListOptions = Pick<
  ContentListProps<DoctorSpecialization>,
  'isPartOfPage' | 'style' | 'contentContainerStyle' | 'ListHeaderComponent' | 'ListHeaderStyle'
>

interface SpecialitiesListProps
  extends ListOptions,
    Pick<DoctorSpecializationsQuery, 'clinicId' | 'sortOrder' | 'withOnlineSlots'> {
  onPress: (speciality: DoctorSpecialization) => void
  /** Small rows in place of cards. */
  compact?: boolean
  /** The size of a page. */
  count?: number
  /** No further page is read once so many are shown. */
  limit?: number
  /** Chooses among the specialities that were read already. */
  filter?: (speciality: DoctorSpecialization) => boolean
  /** The clinic's server searches for it. */
  searchQuery?: string
  withRefreshControl?: boolean
  /** For what the page shows beside the list. */
  onRefresh?: () => void
}

/** What the clinics' doctors are specialised in. */
export function SpecialitiesList({
  onPress,
  clinicId = 0,
  sortOrder,
  withOnlineSlots,
  searchQuery,
  compact = false,
  count = 20,
  limit,
  filter,
  withRefreshControl = false,
  onRefresh,
  ...listOptions
}: SpecialitiesListProps) {
  const {t} = useTranslation()
  const specialities = useClinicSpecializationsInfinite(
    {clinicId, searchValue: searchQuery || undefined, sortOrder, withOnlineSlots},
    {initialCount: Math.min(limit ?? count, count)},
  )
  const refetch = () => {
    onRefresh?.()
    return specialities.refetch()
  }
  const {items, listProps} = usePagedList({...specialities, refetch})
  const isComplete = limit !== undefined && items.length >= limit
  const shown = filter ? items.filter(filter) : items

  // What the filter looks for may be on a page that wasn't read yet.
  const isSearching = shown.length < items.length
  const readOn = useEffectEvent(listProps.onEndReached)
  useEffect(() => {
    if (isSearching) readOn()
  }, [isSearching, items.length])

  const renderItem: ListRenderItem<DoctorSpecialization> = ({item}) => {
    const {id, name = '', shortDescription, imageUrl} = item
    const open = () => onPress(item)
    return compact ? (
      <ListItem
        withArrow
        title={name}
        imageUrl={`/clinic/iconSpecializationImage?id=${id}`}
        withAppCode={false}
        onPress={open}
      />
    ) : (
      <CardItem
        withArrow
        title={name}
        description={shortDescription}
        image={imageUrl}
        withAppCode={false}
        onPress={open}
      />
    )
  }

  return (
    <ContentList
      {...listProps}
      {...listOptions}
      items={shown}
      renderItem={renderItem}
      onEndReached={isComplete ? undefined : listProps.onEndReached}
      refreshControl={withRefreshControl ? listProps.refreshControl : undefined}
      emptyListText={t('SpecsList.emptyText')}
      {...(compact ? {withSeparators: true} : {gap: rem(12)})}
    />
  )
}
