/*
 * Lists a clinic's doctors under a header with a name search and a speciality filter.
 * ClinicDoctors owns both conditions and puts them into the query, while ListHeader shows them and
 * reports changes. A speciality is chosen in a sheet, and can be cleared there or with the chip
 * below the search. Changing either condition changes the request as well as the keys of the rows.
 */
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {useClinicDoctorsInfinite, useClinicSpecializationsInfinite} from '@/api'
import type {DoctorSpecialization} from '@/api/schema'
import {
  ContentList,
  ModalSheet,
  Row,
  SearchInput,
  TouchableOpacity,
  useModal,
  usePagedList,
} from '@/components'
import {useUniqDoctors} from '@/hooks'
import {useTranslation} from '@/i18n'
import {reach} from '@/primitives/reach'
import {DoctorItem, getDoctorKey, useOpenDoctor} from '@/screens/booking'
import {rem, TavIcon, useTheme} from '@/theme'
import {type ClinicTabProps, useTabScroll} from '../page/useTabScroll'
import {Chip} from './Chip'
import {EmptySearch} from './EmptySearch'
import {SpecialityFilter} from './SpecialityFilter'

/** Who works at a clinic. */
export function ClinicDoctors({clinic, scrollY}: ClinicTabProps) {
  const scrollProps = useTabScroll(scrollY)
  const [searchValue, setSearchValue] = useState('')
  // Undefined stands for all specialities.
  const [speciality, setSpeciality] = useState<DoctorSpecialization>()

  // Both conditions belong to the request. Filtering the loaded rows instead would miss doctors on
  // pages that have not been read yet.
  const doctors = useClinicDoctorsInfinite({
    clinicId: clinic.id,
    searchValue,
    specializationId: speciality?.id,
    withVisitKinds: true,
    sortOrder: 'natural',
  })
  const {items, listProps} = usePagedList(doctors)
  const open = useOpenDoctor()

  // The order of the props matters: the tab's scroll props override the list's own, and
  // refreshControl has to follow both to stay off. The header is passed as an element, because an
  // inline component would be a new type on each render and its search input would be mounted anew
  // while someone types.
  return (
    <ContentList
      {...listProps}
      {...scrollProps}
      isAnimated
      // The list's own control would show above the header.
      refreshControl={undefined}
      items={useUniqDoctors(items).doctors}
      // With the same keys, the list would scroll along with a row from before the search.
      keyExtractor={item => [searchValue, speciality?.id, getDoctorKey(item)].join()}
      renderItem={({item}) => (
        <DoctorItem doctor={item} infoContainerStyle={styles.doctor} onPress={open} />
      )}
      ListHeaderComponent={
        <ListHeader
          clinicId={clinic.id}
          searchValue={searchValue}
          onSearch={setSearchValue}
          speciality={speciality}
          onFilter={setSpeciality}
        />
      }
      EmptyComponent={EmptySearch}
    />
  )
}

interface ListHeaderProps {
  clinicId: number
  searchValue: string
  onSearch: (text: string) => void
  speciality?: DoctorSpecialization
  /**
   * Called without a speciality, it removes the filter.
   */
  onFilter: (speciality?: DoctorSpecialization) => void
}

function ListHeader({clinicId, searchValue, onSearch, speciality, onFilter}: ListHeaderProps) {
  const {t} = useTranslation()
  const {colors} = useTheme()
  const {modalId, showModal, closeModal} = useModal()
  // Only the first page is used, and up to 100 specialities are asked for in it. Nothing here
  // reads further pages, so the picker offers what that one holds.
  const {data} = useClinicSpecializationsInfinite(
    {clinicId, sortOrder: 'natural'},
    {initialCount: 100},
  )
  // Empty until the data has come, and the filter button stays away as long as it is empty.
  const specialities = data?.pages[0] ?? []

  return (
    <>
      <Row>
        <SearchInput
          debounced
          maxLength={50}
          placeholder={t('Doctors.searchInputPlaceholder')}
          value={searchValue}
          onChangeText={onSearch}
          style={styles.search}
        />
        {specialities.length > 0 && (
          <TouchableOpacity
            accessibilityLabel={t('DoctorsFilter.title')}
            onPress={showModal}
            style={styles.filterButton}
          >
            <View>
              <TavIcon name="filter" size={rem(18)} />
              {speciality && <View style={[styles.dot, {backgroundColor: colors.redBrick}]} />}
            </View>
          </TouchableOpacity>
        )}
      </Row>
      {speciality && (
        <View style={styles.chip}>
          <Chip text={speciality.name ?? ''} onClose={() => onFilter()} />
        </View>
      )}
      <ModalSheet id={modalId}>
        <SpecialityFilter
          specialities={specialities}
          speciality={speciality}
          onFilter={chosen => {
            // Applying and resetting both arrive here, so the sheet closes in either case. A reset
            // passes undefined on, which also removes the dot and the chip.
            onFilter(chosen)
            closeModal()
          }}
        />
      </ModalSheet>
    </>
  )
}

/**
 * The dot is 5 wide and shifted by 5 beyond the top and the right, so it only touches the icon's
 * corner and covers none of it. The row direction of the chip's wrapper keeps the chip as wide as
 * its text, where a column would stretch it.
 */
const styles = StyleSheet.create({
  doctor: {marginVertical: rem(16)},
  search: {flex: 1},
  filterButton: {...reach(rem(12)), marginLeft: rem(4)},
  dot: {
    position: 'absolute',
    top: -rem(5),
    right: -rem(5),
    width: rem(5),
    height: rem(5),
    borderRadius: rem(2.5),
  },
  chip: {flexDirection: 'row', marginVertical: rem(20)},
})
