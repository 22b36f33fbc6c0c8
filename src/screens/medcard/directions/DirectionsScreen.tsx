/*
 * Lists directions under a search field and a switch, which work at different levels. The switch
 * is an argument of the query, so it changes what useDirections returns; the search narrows the
 * returned data here, on each render. The counter and the list both use the narrowed result.
 */
import type {ListRenderItem} from '@shopify/flash-list'
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {useDirections} from '@/api'
import type {Direction} from '@/api/schema'
import {ContentList, Row, ScreenContainer, SearchInput, SwitchInput} from '@/components'
import {useSafeAreaInsets} from '@/hooks'
import {useTranslation} from '@/i18n'
import {AppText, rem, theme} from '@/theme'
import {DirectionItem} from './DirectionItem'

/** All referrals of the chosen owner, the booked ones too unless they are switched off. */
export function DirectionsScreen() {
  const {t} = useTranslation()
  const {bottom} = useSafeAreaInsets()
  const [search, setSearch] = useState('')
  const [withAnswered, setWithAnswered] = useState(true)
  const {data, isLoading, error, refetch} = useDirections({filterAnswered: withAnswered})
  // Lowercased here because isFoundBy lowercases only the names. Until data arrives the list is
  // empty, and the loading and error states are left to ContentList.
  const found = data?.filter(direction => isFoundBy(direction, search.toLowerCase())) ?? []

  return (
    <ScreenContainer style={styles.screen}>
      <View style={styles.top}>
        <SearchInput debounced value={search} onChangeText={setSearch} />
        <Row>
          <AppText style={styles.switchText}>{t('Directions.filterAnswered')}</AppText>
          <SwitchInput
            checked={withAnswered}
            onChange={setWithAnswered}
            accessibilityLabel={t('Directions.filterAnswered')}
          />
        </Row>
        {!!data?.length && (
          <AppText type="bodySecondary">{t('recordsSize', {count: found.length})}</AppText>
        )}
      </View>
      <ContentList
        items={found}
        renderItem={renderDirection}
        isLoading={isLoading}
        error={error}
        onRetry={refetch}
        gap={rem(12)}
        contentContainerStyle={[styles.list, {paddingBottom: bottom + rem(16)}]}
      />
    </ScreenContainer>
  )
}

/**
 * One matching name is enough, and a missing name simply doesn't match. An empty search is
 * contained in any text, so it keeps every direction that has a name.
 */
const isFoundBy = ({doctorName, visitKindName}: Direction, search: string) =>
  [doctorName, visitKindName].some(name => name?.toLowerCase().includes(search))

/**
 * Kept outside the component so that the list gets the same function on each render.
 */
const renderDirection: ListRenderItem<Direction> = ({item}) => <DirectionItem direction={item} />

/**
 * The screen gives up its side padding, and the top part and the list content each bring their
 * own, so the scrolling area spans the full width.
 */
const styles = StyleSheet.create({
  screen: {paddingHorizontal: 0, paddingBottom: 0},
  top: {gap: rem(12), paddingHorizontal: theme.screenHSpace, paddingBottom: rem(12)},
  switchText: {flex: 1, marginRight: rem(16)},
  list: {paddingHorizontal: theme.screenHSpace},
})
