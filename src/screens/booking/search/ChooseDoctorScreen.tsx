/*
 * Searches doctors by name, page by page, and opens the one that is pressed. The request waits for
 * the chosen owner, whose number is part of it, and the list is told about that wait separately.
 * Loaded pages go through usePagedList and then useUniqDoctors before they are shown. The choice
 * of the next screen lies in useOpenDoctor, which the list of a clinic's doctors uses too.
 */
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {useChosenOwner, useClinicDoctorsInfinite} from '@/api'
import type {ClinicDoctor} from '@/api/schema'
import {ContentList, SearchInput, usePagedList} from '@/components'
import {useUniqDoctors} from '@/hooks'
import {useTranslation} from '@/i18n'
import {useNavigation, useRoute} from '@/scenes'
import {rem, theme} from '@/theme'
import {isCabinet} from '@/utils/doctors'
import {DoctorItem} from '../doctors/DoctorItem'
import {getDoctorKey} from '../doctors/DoctorsList'
import {DoctorPlaceholder} from '../doctors/SchedulePlaceholder'

/** Everybody who can be visited, or the patient's favourites, found by name. */
export function ChooseDoctorScreen() {
  const {t} = useTranslation()
  const {favoriteOnly = false} = useRoute<'ChooseDoctor'>().params ?? {}
  const [searchValue, setSearchValue] = useState('')
  const owner = useChosenOwner()
  // An owner without a number, or with an empty one, is sent as undefined. Favourites ask for
  // records of the type Doctor only, and the full search asks for All.
  const doctors = useClinicDoctorsInfinite(
    {
      favoriteOnly,
      searchValue,
      mmkId: owner.data?.number || undefined,
      withVisitKinds: true,
      recordType: favoriteOnly ? 'Doctor' : 'All',
    },
    {initialCount: 20, enabled: !owner.isFetching},
  )
  // While the owner is being fetched the query is not enabled, so isWaiting has to tell the list
  // that rows are still to come.
  const {items, listProps} = usePagedList(doctors, {isWaiting: owner.isFetching})
  const open = useOpenDoctor()

  // The key joins the favourites flag and the search text, so a new search mounts a new list that
  // starts at the top. useUniqDoctors is a hook called inside the JSX, so this return must stay
  // unconditional.
  return (
    <View style={styles.screen}>
      <View style={styles.search}>
        <SearchInput
          debounced
          delay={300}
          maxLength={50}
          isLoading={listProps.isLoading && items.length === 0}
          value={searchValue}
          onChangeText={setSearchValue}
        />
      </View>
      <ContentList
        key={JSON.stringify([favoriteOnly, searchValue])}
        {...listProps}
        items={useUniqDoctors(items).doctors}
        keyExtractor={getDoctorKey}
        renderItem={({item}) => <DoctorItem doctor={item} onPress={open} style={styles.row} />}
        LoadingComponent={<Placeholder />}
        onEndReachedThreshold={0.2}
        withSeparators={false}
        emptyListText={t('emptySearch')}
        contentContainerStyle={styles.list}
      />
    </View>
  )
}

/** Cabinets have no page of their own, but days with free times. */
export function useOpenDoctor() {
  const navigation = useNavigation()
  // A doctor opens on the schedule tab. A cabinet leads to the Doctors screen instead, narrowed to
  // its speciality and its clinic.
  return ({doctor}: ClinicDoctor) => {
    if (!isCabinet(doctor)) {
      navigation.push('Doctor', {doctorId: doctor.id, initialTab: 'schedule'})
      return
    }
    // The defaults replace undefined only: a missing id becomes 0. The name serves both as the
    // speciality's name and as the title of the screen.
    const {specializationId: id = 0, specializationInfo: name = '', clinicId} = doctor
    navigation.push('Doctors', {specialization: {id, name}, clinicId, title: name})
  }
}

/**
 * Ten rows in the same list and row styles as the real ones, so that the spacing stays the same
 * when the doctors arrive.
 */
const Placeholder = () => (
  <View style={styles.list}>
    {Array.from({length: 10}, (_, index) => `row ${index}`).map(row => (
      <View key={row} style={styles.row}>
        <DoctorPlaceholder />
      </View>
    ))}
  </View>
)

const styles = StyleSheet.create({
  screen: {flex: 1},
  search: {paddingHorizontal: theme.screenHSpace, paddingVertical: rem(12)},
  list: {paddingHorizontal: theme.screenHSpace, paddingBottom: rem(45)},
  row: {paddingVertical: rem(12)},
})
