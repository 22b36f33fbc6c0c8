/*
 * Lists the visit kinds of one clinic and speciality and leads from a kind to the doctors who
 * offer it. The kinds are read once for the route's clinic and speciality, and the search then
 * narrows them on the device without a new request. A press carries the route's speciality and
 * consultation type on, together with the kind's id.
 */
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {useVisitKinds} from '@/api'
import type {VisitKind} from '@/api/schema'
import {ContentList, ListItem, SearchInput} from '@/components'
import {useNavigation, useRoute} from '@/scenes'
import {rem, theme} from '@/theme'

/** What a clinic offers in a speciality. */
export function VisitKindsScreen() {
  const navigation = useNavigation()
  const {clinic, consultationType, spec} = useRoute<'VisitKinds'>().params ?? {}
  const [search, setSearch] = useState('')
  const kinds = useVisitKinds({clinicId: clinic?.id, specializationName: spec?.name})

  // The clinic given with the kind comes before the one the screen was opened for, which serves
  // only when the kind has no usable id of its own.
  const openDoctors = ({id: visitKindId, filialInfo}: VisitKind) =>
    navigation.push('Doctors', {
      clinicId: filialInfo?.id || clinic?.id,
      specialization: spec,
      title: spec?.name,
      consultationType,
      visitKindId,
    })

  // Loading shows only while there is nothing to show, so a repeated fetch leaves the present rows
  // in place.
  return (
    <View style={styles.screen}>
      <View style={styles.search}>
        <SearchInput debounced maxLength={50} value={search} onChangeText={setSearch} />
      </View>
      <ContentList
        items={kinds.data?.filter(kind => isFound(kind, search))}
        renderItem={({item}) => (
          <ListItem
            withArrow
            title={item.name ?? ''}
            description={item.filialInfo?.name}
            onPress={() => openDoctors(item)}
          />
        )}
        isLoading={kinds.isFetching && !kinds.data}
        error={kinds.error}
        onRetry={kinds.refetch}
        withSeparators={false}
        contentContainerStyle={styles.list}
      />
    </View>
  )
}

/**
 * Letter case is ignored and either name is enough: "card" finds a kind called "Cardiogram". A
 * kind without both names is never found, not even by an empty search.
 */
const isFound = ({name, filialInfo}: VisitKind, search: string) =>
  [name, filialInfo?.name].some(text => text?.toLowerCase().includes(search.toLowerCase()))

const styles = StyleSheet.create({
  screen: {flex: 1},
  search: {paddingHorizontal: theme.screenHSpace, paddingVertical: rem(12)},
  list: {paddingHorizontal: theme.screenHSpace, paddingBottom: rem(45)},
})
